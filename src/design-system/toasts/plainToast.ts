import { toast } from 'sonner-native';
import { toastMotion } from './toastMotion';

export interface PlainToastOptions {
  /** Milliseconds on screen. */
  duration?: number;
  position?: 'top' | 'bottom';
  id?: string;
}

const POSITIONS = { top: 'top-center', bottom: 'bottom-center' } as const;

const optionsOf = ({ position = 'top', ...rest }: PlainToastOptions) => ({
  ...rest,
  position: POSITIONS[position],
  animation: toastMotion[position],
});

/** One line in the plain look of the toast host. Each returns the id of its toast. */
export const plainToast = {
  show: (text: string, options: PlainToastOptions = {}) => toast(text, optionsOf(options)),
  error: (text: string, options: PlainToastOptions = {}) => toast.error(text, optionsOf(options)),
  success: (text: string, options: PlainToastOptions = {}) =>
    toast.success(text, optionsOf(options)),
};

/** Takes down one toast, card or line, or all of them. */
export function dismissToast(id?: string | number) {
  toast.dismiss(id);
}
