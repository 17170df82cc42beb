import { log } from '@/config/reporting/log';

/** A card at the top of the screen. The toast kit chooses what is left out. */
export interface Toast {
  title?: string;
  message?: string;
  durationMs?: number;
  /** A toast replaces the one on show with the same id. */
  id?: string;
  hasDismissButton?: boolean;
  position?: 'top' | 'bottom';
}

export interface ToastPort {
  info(toast: Toast): void;
  success(toast: Toast): void;
  warning(toast: Toast): void;
  error(toast: Toast): void;
  /** The common notice for an error code of the server; many codes have none. */
  handleErrorToast(code: string | undefined, mutationKey?: string): void;
  /** Takes down one toast, or every toast on show. */
  dismiss(id?: string): void;
}

export interface NavigationPort {
  /** Back to the first screen of the stack. */
  popToTop(): void;
}

export interface SignOutPort {
  /** Forgets the user at the engagement service, and keeps push messages for them from this device. */
  signOutOfServices(): void;
}

/** What the data layer makes happen in rooms that come later. */
export interface ApiPorts {
  toast: ToastPort;
  navigation: NavigationPort;
  signOut: SignOutPort;
}

const missing = (call: string) => () => log.debug(`api: nobody answers ${call} yet`);

export const ports: ApiPorts = {
  toast: {
    info: missing('toast.info'),
    success: missing('toast.success'),
    warning: missing('toast.warning'),
    error: missing('toast.error'),
    handleErrorToast: missing('toast.handleErrorToast'),
    dismiss: missing('toast.dismiss'),
  },
  navigation: { popToTop: missing('navigation.popToTop') },
  signOut: { signOutOfServices: missing('signOut.signOutOfServices') },
};

/** Each later room registers its own part at start-up, before the first screen. */
export function registerApiPorts(registered: Partial<ApiPorts>) {
  Object.assign(ports, registered);
}
