import { MixPanelEventNames, SENTRY_EVENTS } from '@/config/constants/eventNames';
import { GOOGLE_OAUTH_CLIENT_ID_IOS } from '@/config/environment/appConstants';
import { isIOS } from '@/config/layout/platformValues';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { log } from '@/config/reporting/log';
import { GOOGLE_OAUTH_CLIENT_ID } from '@/config/shell/constants';
import { googleSignIn } from '@/platform/google-sign-in';
import type { GoogleAccount } from '@/platform/google-sign-in/contract';

export interface OAuthSignInResult {
  provider: string;
  status: 'success' | 'failed' | 'pending';
  data?: GoogleAccount;
  /** The code of the failure, if it has one. */
  error?: string;
}

const clients = { web: GOOGLE_OAUTH_CLIENT_ID, ios: GOOGLE_OAUTH_CLIENT_ID_IOS };
export const isGoogleOffered = googleSignIn.isOffered(clients);

/** Lets the user sign in with Google, and tells how it ended. Never fails. */
export async function initOAuthSignIn({
  provider,
}: {
  provider: string;
}): Promise<OAuthSignInResult> {
  if (provider !== 'google') return { provider, status: 'pending' };
  if (!isGoogleOffered) return { provider, status: 'failed' };
  try {
    const answer = await googleSignIn.signIn(clients);
    if (!('cancelCode' in answer)) return { provider, status: 'success', data: answer };
    trackEventOfUser(MixPanelEventNames.GOOGLE_LOGIN_FAIL, { error: answer.cancelCode });
    return { provider, status: 'failed', error: answer.cancelCode };
  } catch (failure) {
    const { code, message } = failure as { code?: string; message?: string };
    log.error('initOAuthSignIn', code, message);
    SentryTracker.error(SENTRY_EVENTS.GOOGLE_LOGIN_FAIL, failure);
    trackEventOfUser(MixPanelEventNames.GOOGLE_LOGIN_FAIL, { error: code, message });
    const status = googleSignIn.isStillOpen(failure) ? 'pending' : 'failed';
    return { provider, status, error: code };
  }
}

/** Lets the user choose an account anew next time. */
export async function oAuthLogout() {
  if (!isIOS) await googleSignIn.signOut();
}

export const useOAuth = () => ({ initOAuthSignIn, oAuthLogout });
