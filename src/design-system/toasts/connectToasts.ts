import { registerApiPorts, type Toast } from '@/data/api/ports';
import { handleErrorToast } from './handleErrorToast';
import { dismissToast, plainToast } from './plainToast';
import { toastCards } from './useToast';

type Kind = 'info' | 'success' | 'warning' | 'error';

/** Lets the data layer tell the user what happens. */
export function connectToasts() {
  registerApiPorts({
    toast: {
      info: cardOf('info'),
      success: cardOf('success'),
      warning: cardOf('warning'),
      error: cardOf('error'),
      handleErrorToast,
      dismiss: dismissToast,
    },
  });
}

const cardOf = (kind: Kind) => (toast: Toast) => {
  const { title = '', message, durationMs, id, hasDismissButton, position } = toast;
  // Cards belong to the top. What developers are told at the bottom needs none.
  if (position === 'bottom') plainToast.error(title, { duration: durationMs, position, id });
  else toastCards[kind](title, message, durationMs, hasDismissButton, id);
};
