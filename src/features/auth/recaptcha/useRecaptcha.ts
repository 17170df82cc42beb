import { useCallback } from 'react';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { tFunc } from '@/config/texts/i18n';
import { toastCards } from '@/design-system/toasts/useToast';

/** For whom a token was wanted, and by which screen. */
export interface RecaptchaPurpose {
  email?: string;
  source: string;
}

const NOTICES: Readonly<Record<string, readonly [message: string, tracked: string]>> = {
  'network-error': ['notifications:recaptcha.networkError', 'Recaptcha Network Error'],
  empty: ['notifications:recaptcha.empty', 'Recaptcha Empty'],
  expired: ['notifications:body.genericError', 'Recaptcha Expired'],
};
const OTHER = ['notifications:body.genericError', 'Recaptcha Error'] as const;

export function useRecaptcha() {
  const track = useTrackMixPanelEvent(MixPanelEventNames.RECAPTCHA_FAILED);

  const handleRecaptchaError = useCallback(
    (failure: unknown, { email = '', source }: RecaptchaPurpose) => {
      const status = String((failure as { status?: unknown } | undefined)?.status);
      const [message, error] = (Object.hasOwn(NOTICES, status) && NOTICES[status]) || OTHER;
      toastCards.error(tFunc('notifications:recaptcha.error'), tFunc(message));
      track({ email, error, source });
    },
    [track],
  );
  return { handleRecaptchaError };
}
