import { type RefObject, useCallback } from 'react';
import { useIsMounted } from '@/calculations/hooks/useIsMounted';
import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import type { RecaptchaFailure, RecaptchaHandle } from './recaptcha/InvisibleRecaptcha';
import { type RecaptchaPurpose, useRecaptcha } from './recaptcha/useRecaptcha';

export type { RecaptchaHandle } from './recaptcha/InvisibleRecaptcha';
export type RecaptchaRef = RefObject<RecaptchaHandle | null>;

interface Purpose extends RecaptchaPurpose {
  /** Sends a crash report with these details when there is no token. */
  report?: Record<string, unknown>;
}

/**
 * A token for one request: each is good for one check only. Ask for it after the form was found
 * valid, and within the screen's one attempt: a check answers only its latest call. Without a token
 * nothing must be sent: the user has been told why, or has left the screen.
 */
export function useFreshRecaptchaToken(recaptchaRef: RecaptchaRef) {
  const { handleRecaptchaError } = useRecaptcha();
  const isScreenOpen = useIsMounted();

  return useCallback(
    async function getFreshRecaptchaToken({ report, ...purpose }: Purpose) {
      try {
        const token = await recaptchaRef.current?.getToken();
        if (!isScreenOpen()) return undefined;
        if (token) return token;
        throw { type: 'recaptcha-error', status: 'token empty' } satisfies RecaptchaFailure;
      } catch (failure) {
        if (!isScreenOpen()) return undefined;
        handleRecaptchaError(failure, purpose);
        if (report) {
          const key = SENTRY_EVENTS.RECAPTCHA_TOKEN_NOT_FOUND;
          SentryTracker.error(key, new Error(key), { ...report, key });
        }
        return undefined;
      }
    },
    [recaptchaRef, handleRecaptchaError, isScreenOpen],
  );
}
