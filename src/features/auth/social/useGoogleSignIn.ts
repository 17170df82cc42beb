import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import { log } from '@/config/reporting/log';
import { GOOGLE_OAUTH_CLIENT_ID } from '@/config/shell/constants';
import { tFunc } from '@/config/texts/i18n';
import { useGoogleUserInfo } from '@/data/api/sign-in/socialSignIn';
import { credentialManager } from '@/platform/credential-manager';
import { CREDENTIAL_TYPES, type CredentialResponse } from '@/platform/credential-manager/contract';
import { googleSignIn } from '@/platform/google-sign-in';
import { useAttempt } from '../useAttempt';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { useOAuth } from '../useOAuth';
import {
  CREDENTIAL_ERROR_MIXPANEL_IGNORE_LIST,
  CREDENTIAL_ERROR_SENTRY_IGNORE_LIST,
  isErrorResponse,
  isGoogleCredential,
} from './credentials';
import { reportCredentialFailure } from './reportCredentialFailure';
import { type SocialFlow, useSocialSignIn } from './useSocialSignIn';

const TRACKED_FLOWS = { login: 'sign-in', register: 'sign-up' } as const;

interface GoogleSignInRequest {
  /** When the user has chosen an account already. */
  credentialResponse?: CredentialResponse;
  flow: SocialFlow;
  referralCode: string | null;
  userConsent?: boolean;
}

interface GoogleAccess {
  token: string;
  findEmail: () => Promise<string>;
}
const NO_ACCESS: GoogleAccess = { token: '', findEmail: async () => '' };

/** The login with a Google account, chosen in Android's credential manager or in Google's own window. */
export function useGoogleSignIn() {
  const { signIn, error, setError, ...social } = useSocialSignIn({
    provider: 'google',
    properties: { is_credential_manager: credentialManager.isOffered },
    tracksEveryRefusal: true,
  });
  const { run, isRunning: isPending } = useAttempt();
  const { initOAuthSignIn, oAuthLogout } = useOAuth();
  const { mutateAsync: askForUser } = useGoogleUserInfo();
  const { trackCMButtonPress, trackCMFailed } = useAuthMixPanelTracking();

  const oAuthRegisterHandler = ({ credentialResponse, ...request }: GoogleSignInRequest) =>
    run(async () => {
      social.forgetDeletedAccount();
      const access = await (credentialManager.isOffered
        ? askCredentialManager(request.flow, credentialResponse)
        : askGoogle()
      ).catch(reportLostAccess);
      if (!access) return;
      if (!access.token) return setError(tFunc('errors:user.defaultMessage'));
      await signIn({ ...access, ...request });
    });

  /** Gives nothing when the user has closed the dialog. A phone may have no account, or no connection. */
  async function askCredentialManager(
    flow: SocialFlow,
    chosen?: CredentialResponse,
  ): Promise<GoogleAccess | undefined> {
    const reply =
      chosen ??
      (await credentialManager.getCredentials({
        clientId: GOOGLE_OAUTH_CLIENT_ID,
        types: [CREDENTIAL_TYPES.GOOGLE],
      }));
    if (isErrorResponse(reply)) {
      const { code, error: message } = reply;
      if (!CREDENTIAL_ERROR_MIXPANEL_IGNORE_LIST.includes(code)) {
        trackCMFailed({
          error_code: code,
          error_message: message,
          flow: TRACKED_FLOWS[flow],
          type: 'google',
        });
      }
      if (!CREDENTIAL_ERROR_SENTRY_IGNORE_LIST.includes(code)) {
        reportCredentialFailure(code, message, flow);
      }
      return code === 'cancelled' ? undefined : NO_ACCESS;
    }
    if (!isGoogleCredential(reply)) return NO_ACCESS;
    trackCMButtonPress({ flow: TRACKED_FLOWS[flow], type: 'google' });
    return { token: reply.idToken, findEmail: async () => reply.id };
  }

  async function askGoogle(): Promise<GoogleAccess | undefined> {
    await oAuthLogout();
    const { data, error: code } = await initOAuthSignIn({ provider: 'google' });
    if (googleSignIn.isCancelCode(code)) return undefined;
    if (!data?.accessToken) return NO_ACCESS;
    const { accessToken, email } = data;
    // Without an address the account could not be linked.
    return { token: accessToken, findEmail: async () => email || findEmail(accessToken) };
  }

  async function findEmail(accessToken: string) {
    try {
      return (await askForUser({ accessToken })).email ?? '';
    } catch (failure) {
      report('getGoogleUserInfo', 'Failed to get google user info', failure);
      return '';
    }
  }

  return { oAuthRegisterHandler, isPending, error, ...social };
}

function reportLostAccess(failure: unknown) {
  report('initOAuthSignIn', 'Failed to init OAuth sign in', failure);
  return NO_ACCESS;
}

function report(step: string, text: string, failure: unknown) {
  log.error(step, failure);
  const key = SENTRY_EVENTS.OAUTH_SIGN_IN_FAILED;
  SentryTracker.error(key, failure, { data: `${key}: ${text} (${step})` });
}
