import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import { log } from '@/config/reporting/log';
import { appleSignIn } from '@/platform/apple-sign-in';
import { APPLE_ERRORS } from '@/platform/apple-sign-in/contract';

export interface AppleUserCredentials {
  authorizationCode: string | null;
  identityToken: string | null;
  email: string | null;
  /** Why there are no others. */
  error: string | null;
}

const NOTHING: AppleUserCredentials = {
  authorizationCode: null,
  identityToken: null,
  email: null,
  error: null,
};

const MESSAGES: Readonly<Record<string, string>> = {
  [APPLE_ERRORS.CANCELLED]: 'The user canceled the authorization attempt',
  [APPLE_ERRORS.FAILED]: 'The authorization attempt failed.',
  [APPLE_ERRORS.INVALID_RESPONSE]: 'The authorization request received an invalid response.',
  [APPLE_ERRORS.NOT_HANDLED]: 'The authorization request wasn’t handled.',
  [APPLE_ERRORS.UNKNOWN]: 'The authorization request failed with an unknown error.',
};

/** Lets the user sign in with Apple. Never fails. */
export async function getAppleUserCredentials(): Promise<AppleUserCredentials> {
  try {
    const { authorizationCode, identityToken, email } = await appleSignIn.signIn();
    return {
      ...NOTHING,
      authorizationCode,
      identityToken,
      email: email?.trim() || !identityToken ? email : emailIn(identityToken),
    };
  } catch (failure) {
    const { code, message } = failure as { code?: string; message?: string };
    log.error('Error in getAppleUserCredentials:', code, message);
    return { ...NOTHING, error: code ?? APPLE_ERRORS.UNKNOWN };
  }
}

/** The exchange checks the token's signature; here it only helps to fill in a form. */
function emailIn(identityToken: string): string | null {
  try {
    const payload = identityToken.split('.')[1] ?? '';
    const { email } = JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/')));
    return typeof email === 'string' ? email : null;
  } catch {
    return null;
  }
}

export function handleAppleSentryError(code: string) {
  const key = SENTRY_EVENTS.OAUTH_SIGN_IN_FAILED;
  if (!Object.hasOwn(MESSAGES, code)) {
    SentryTracker.error(key, new Error('Apple Auth Error'));
    return;
  }
  const message = MESSAGES[code];
  log.error(`Apple Auth Error: ${message}`);
  SentryTracker.error(key, Object.assign(new Error(message), { name: code }));
}
