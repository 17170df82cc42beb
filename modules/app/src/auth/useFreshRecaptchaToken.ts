import { SENTRY_EVENTS } from '@app/config/constants/eventNames';
import { SentryTracker } from '@app/config/reporting/crashReports';
import { type RefObject, useCallback } from 'react';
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
 * valid. Without a token the user has been told why, and nothing must be sent.
 */
export function useFreshRecaptchaToken(recaptchaRef: RecaptchaRef) {
  const { handleRecaptchaError } = useRecaptcha();

  return useCallback(
    async function getFreshRecaptchaToken({ report, ...purpose }: Purpose) {
      try {
        const token = await recaptchaRef.current?.getToken();
        if (token) return token;
        throw { type: 'recaptcha-error', status: 'token empty' } satisfies RecaptchaFailure;
      } catch (failure) {
        handleRecaptchaError(failure, purpose);
        if (report) {
          const key = SENTRY_EVENTS.RECAPTCHA_TOKEN_NOT_FOUND;
          SentryTracker.error(key, new Error(key), { ...report, key });
        }
        return undefined;
      }
    },
    [recaptchaRef, handleRecaptchaError],
  );
}
