/*
 * Sends the token of a waiting login together with the device's details, and signs the user in
 * with the answer. `handleSubmit` takes the token from the user store and runs inside
 * `useAttempt`, whose running state is the loading state given to the caller. A good answer goes
 * to `finish`, a failure to a message. The store is the shared state: its token is compared again
 * after the request, since the user may have withdrawn meanwhile.
 */
import { LOGIN_ERRORS } from '@/config/constants/serverErrors';
import { PLATFORM } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { SentryTracker } from '@/config/reporting/crashReports';
import { serverErrorCodeOf } from '@/data/api/http/ApiError';
import { NO_CONSENT, useUserStore } from '@/data/api/session/userStore';
import { useConsentLoginMutate } from '@/data/api/sign-in/login';
import type { LoginResult } from '@/data/api/sign-in/loginResult';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { deviceId } from '../deviceId';
import { checkRefCodeValidForSendingAttributionData, getReferralCode } from '../referralCode';
import { showUntoldFailure } from '../showFailure';
import { useAttempt } from '../useAttempt';
import { type SignIn, useCompleteSignIn } from '../useCompleteSignIn';
import { useLeaveAfterSignIn } from '../useLeaveAfterSignIn';

/** Finishes a login that waits for the user's consent. For the exchange that completes a sign-up. */
export function useConsentLoginUtils() {
  const { mutateAsync, error: apiError } = useConsentLoginMutate();
  const { run, isRunning: isApiLoading } = useAttempt();
  const { navigate } = useAppNavigation();
  const completeSignIn = useCompleteSignIn();
  const leaveAfterSignIn = useLeaveAfterSignIn();

  const handleSubmit = (pageName: SignIn['pageName']) =>
    run(async () => {
      // Read when the button is pressed rather than subscribed to, so the request uses the store's
      // current login. `provider` is kept in a local variable because `finish` needs it after the
      // wait.
      const { token, provider = '' } = useUserStore.getState().consent;
      if (!token) {
        SentryTracker.captureMessage('Consent token empty');
        return showUntoldFailure(undefined, MUTATION_KEYS.LOGIN);
      }
      const consent = { device_id: deviceId(), device_os_type: PLATFORM, jwt_token: token };
      // True once the token was cleared or replaced by another login. Without this check, an
      // answer arriving after the sheet was closed would still sign the user in.
      const isWithdrawn = () => useUserStore.getState().consent.token !== token;
      try {
        const { result } = await mutateAsync(consent);
        if (!isWithdrawn()) finish(result, pageName, provider);
      } catch (failure) {
        if (isWithdrawn()) return;
        showUntoldFailure(failure, MUTATION_KEYS.LOGIN);
        // It never passes again, but a new login leads on.
        const isSpent = serverErrorCodeOf(failure) === LOGIN_ERRORS.INVALID_PRE2FA;
        // Other failures keep the token, so the sheet stays open and the user can submit again.
        if (isSpent) useUserStore.getState().setConsent(NO_CONSENT);
      }
    });

  function finish(user: LoginResult, pageName: SignIn['pageName'], type: string) {
    const email = user.email ?? '';
    const isFinished = completeSignIn('consent', {
      user,
      successType: 'signup',
      pageName,
      properties: { email, type },
      sendsAttribution: checkRefCodeValidForSendingAttributionData(getReferralCode()),
      openSecondStep: (step) =>
        navigate(MAIN_STACK.SECURITY, { ...step, flow: 'login', email, type }),
    });
    // Clears the waiting login whatever `completeSignIn` returned, so the sheet also closes when
    // the second step opens. Only a finished sign-in goes on to leave the screen.
    useUserStore.getState().setConsent(NO_CONSENT);
    if (isFinished) leaveAfterSignIn({ returnsToPage: false, end: 'home' });
  }

  return { handleSubmit, isApiLoading, apiError };
}
