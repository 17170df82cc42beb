import type { ReactNode } from 'react';
import { NOTIFICATION_TYPE, type NotificationType } from '@/config/environment/appConstants';
import { dismissToast, plainToast } from './plainToast';
import { showGlobalToast } from './showGlobalToast';

const ERROR_DURATION_MS = 8000;
const PLAIN_DURATION_MS = 4000;

type ShowToast = (
  title?: string,
  message?: ReactNode,
  duration?: number,
  showDimissButton?: boolean,
  id?: string,
) => void;

export interface Toasts {
  error: ShowToast;
  info: ShowToast;
  success: ShowToast;
  warning: ShowToast;
  /** Takes down every toast, whoever showed it. */
  dismiss: () => void;
}

/** Cards at the top of the screen, for code outside components too. */
export const toastCards: Toasts = {
  error: (title, message, duration = ERROR_DURATION_MS, ...rest) =>
    showGlobalToast(message, title, NOTIFICATION_TYPE.ERROR, duration, ...rest),
  info: cardOf(NOTIFICATION_TYPE.INFO),
  success: cardOf(NOTIFICATION_TYPE.SUCCESS),
  warning: cardOf(NOTIFICATION_TYPE.WARNING),
  dismiss: () => dismissToast(),
};

function cardOf(type: NotificationType): ShowToast {
  return (title, message, ...rest) => showGlobalToast(message, title, type, ...rest);
}

const showLine: ShowToast = (_title, message) => {
  plainToast.show(String(message ?? ''), { duration: PLAIN_DURATION_MS });
};
const lines: Toasts = {
  error: showLine,
  info: showLine,
  success: showLine,
  warning: showLine,
  dismiss: toastCards.dismiss,
};

/** Cards or, when not global, plain lines that show the message alone. */
export const useToast = (isGlobal = true) => (isGlobal ? toastCards : lines);
