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

/** How to end the call that each check is working for. */
const currentCalls = new WeakMap<RecaptchaRef, () => void>();

/**
 * A token for one request: each is good for one check only. Ask for it after the form was found
 * valid. Without a token nothing must be sent: the user has been told why, has left the screen, or has
 * gone on to something else that needs one, which a check gives to its latest call alone.
 */
export function useFreshRecaptchaToken(recaptchaRef: RecaptchaRef) {
  const { handleRecaptchaError } = useRecaptcha();
  const isScreenOpen = useIsMounted();

  return useCallback(
    async function getFreshRecaptchaToken({ report, ...purpose }: Purpose) {
      currentCalls.get(recaptchaRef)?.();
      let isReplaced = false;
      const replacement = new Promise<undefined>((resolve) => {
        currentCalls.set(recaptchaRef, () => {
          isReplaced = true;
          resolve(undefined);
        });
      });
      try {
        const token = await Promise.race([recaptchaRef.current?.getToken(), replacement]);
        if (!isScreenOpen()) return undefined;
        if (token || isReplaced) return token;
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
