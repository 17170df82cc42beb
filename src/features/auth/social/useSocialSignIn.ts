/*
 * Takes the token that a service gave and logs the user in at the exchange with it. signIn sends
 * the request and hands the answer to finish, which runs the shared sign-in steps and leaves the
 * screen, unless a second step has to open first. A refusal goes to handleFailure, where the
 * server's code decides: wait for consent, open the link screen, show a text, or also send a crash
 * report. The attempt travels along as an argument, so both outcomes know the pressed screen and
 * its referral code.
 */
import { useState } from 'react';
import type { OAuthProvider } from '@/config/constants/compliance';
import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { LOGIN_ERRORS } from '@/config/constants/serverErrors';
import { DEFAULT_REFERRAL_CODE } from '@/config/environment/appConstants';
import { PLATFORM } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { SentryTracker } from '@/config/reporting/crashReports';
import { serverErrorOf } from '@/data/api/http/ApiError';
import { useUserStore } from '@/data/api/session/userStore';
import type { LoginResult } from '@/data/api/sign-in/loginResult';
import { useSocialAuthentication } from '@/data/api/sign-in/socialSignIn';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useAuthErrorMessage } from '../authErrorTexts';
import { useConsentMixpanelTracking } from '../consent/useConsentMixpanelTracking';
import { DELETED_ACCOUNT_INIT_STATE, deletedAccountOf } from '../deletedAccount';
import { deviceId } from '../deviceId';
import { checkRefCodeValidForSendingAttributionData } from '../referralCode';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { useCompleteSignIn } from '../useCompleteSignIn';
import { useLeaveAfterSignIn } from '../useLeaveAfterSignIn';
import type { LinkAccountParams } from './linkAccountParams';

/** The screen whose button was pressed. The exchange decides which of the two it becomes. */
export type SocialFlow = 'login' | 'register';

interface SocialAttempt {
  flow: SocialFlow;
  /** What the service gave for the exchange. */
  token: string;
  redirectUri?: string;
  /** The user's address at the service; empty when nobody knows it. */
  findEmail: () => Promise<string>;
  /**
   * Null or empty sends DEFAULT_REFERRAL_CODE to the exchange, while the attribution check gets
   * the value as it is.
   */
  referralCode: string | null;
  /** Only sign-ups ask for it. */
  userConsent?: boolean;
}

interface Service {
  provider: OAuthProvider;
  /** Goes with its analytics events. */
  properties?: { is_credential_manager: boolean };
  /** Whether refusals that lead on to another screen count as failures in analytics. */
  tracksEveryRefusal?: boolean;
}

/** What all services have in common once the user has signed in there: the login at the exchange. */
export function useSocialSignIn({ provider, properties, tracksEveryRefusal }: Service) {
  const [error, setError] = useState('');
  const [deletedAccountDetails, setDeletedAccount] = useState(DELETED_ACCOUNT_INIT_STATE);

  const { mutateAsync, isError } = useSocialAuthentication();
  const { pushNext } = useAppNavigation();
  const completeSignIn = useCompleteSignIn();
  const leaveAfterSignIn = useLeaveAfterSignIn();
  const { socialSignInErrorMessage } = useAuthErrorMessage();
  const { trackLoginFailed, trackSignupFailed } = useAuthMixPanelTracking();
  const { trackOAuthDoneConsentPending } = useConsentMixpanelTracking();

  /** What the exchange said of one account is not true of the next. */
  const forgetDeletedAccount = () => setDeletedAccount(DELETED_ACCOUNT_INIT_STATE);

  async function signIn(attempt: SocialAttempt) {
    const { token, redirectUri, referralCode, userConsent } = attempt;
    let user: LoginResult;
    try {
      const reply = await mutateAsync({
        deviceOSType: PLATFORM,
        oAuthProvider: provider,
        oAuthToken: token,
        redirectUri,
        referralCode: referralCode || DEFAULT_REFERRAL_CODE,
        userConsent,
      });
      user = reply.result;
    } catch (failure) {
      return handleFailure(failure, attempt);
    }
    // Stands outside the try, so that an error thrown while finishing is not taken for a refusal
    // by the exchange.
    finish(user, attempt);
  }

  function finish(user: LoginResult, { flow, referralCode }: SocialAttempt) {
    // The answer picks the steps, the pressed button the page name: a new user who pressed on the
    // login screen gets successType 'signup' with pageName 'Sign-in'.
    const isFinished = completeSignIn('social', {
      user,
      successType: user.new_registration ? 'signup' : 'login',
      pageName: flow === 'login' ? 'Sign-in' : 'Sign-up',
      properties: { email: user.email ?? '', type: provider, ...properties },
      sendsAttribution: checkRefCodeValidForSendingAttributionData(referralCode),
      openSecondStep: (step) =>
        pushNext(MAIN_STACK.SECURITY, {
          ...step,
          cm_used: properties?.is_credential_manager,
          deviceId: deviceId(),
          email: user.email,
          flow: 'login',
          type: provider,
        }),
    });
    // False means that the second step's screen has just been asked for, and leaving now would
    // lead the user away from it.
    if (isFinished) leaveAfterSignIn({ returnsToPage: true, end: 'top' });
  }

  async function handleFailure(failure: unknown, { flow, findEmail }: SocialAttempt) {
    const refusal = serverErrorOf(failure);
    const { code = '', message = '', context = {} } = refusal;
    // Returns before the failure handling, since a missing consent is not a failure here: no error
    // text, no failure event and no call of findEmail. The store keeps the provider and the token
    // for the consent that is still to come.
    if (code === LOGIN_ERRORS.PENDING_USER_CONSENT) {
      const token = String(context.pre_2fa_token ?? '');
      useUserStore.getState().setConsent({ isPending: true, provider, token });
      trackOAuthDoneConsentPending({ type: provider });
      return;
    }

    const email = await findEmail();
    const text = socialSignInErrorMessage(failure);
    // The pressed screen picks the event, not the state of the account: a refusal on the sign-up
    // screen counts as a failed sign-up.
    const trackFailure = (address: string) =>
      (flow === 'login' ? trackLoginFailed : trackSignupFailed)({
        email: address,
        error_code: code,
        error_message: message,
        type: provider,
        ...properties,
      });
    if (tracksEveryRefusal) trackFailure(String(context.email || email));

    // The three codes below return from the switch, so they send no crash report. Without
    // tracksEveryRefusal they send no failure event either.
    switch (code) {
      case LOGIN_ERRORS.LOGIN_BLOCKED:
        return setError(text);
      case LOGIN_ERRORS.OAUTH_NOT_ACTIVE: {
        const jwtToken = String(refusal.jwt_token ?? '');
        // With shouldUpdateUserData false, a successful link emits no USER_DATA_UPDATE and leaves
        // the user data as it is.
        const link = { email, flow, jwtToken, provider, shouldUpdateUserData: false };
        pushNext(MAIN_STACK.LINK_ACCOUNT, link satisfies LinkAccountParams);
        // Empties the text of an earlier refusal, so that it is not there when the user comes back
        // from the link screen.
        return setError('');
      }
      case LOGIN_ERRORS.DELETED_ACCOUNT_EXISTS:
        setDeletedAccount(deletedAccountOf(context));
        return setError(text);
    }

    const key = SENTRY_EVENTS.OAUTH_SIGN_IN_FAILED;
    const service = provider === 'google' ? 'Google' : 'Apple';
    SentryTracker.error(key, new Error(text), {
      email: context.email,
      error: refusal,
      key,
      message: `${key}: Unhandled Error (${service} Auth)`,
      name: code,
      type: provider,
    });
    trackFailure(String((tracksEveryRefusal ? context.email : email) ?? ''));
    setError(text);
  }

  // A successful signIn resets neither the error nor the deleted account's details. Callers clear
  // them with setError and forgetDeletedAccount.
  return { signIn, error, setError, deletedAccountDetails, forgetDeletedAccount, isError };
}
