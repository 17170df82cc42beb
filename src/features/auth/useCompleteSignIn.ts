import { useCallback } from 'react';
import { APPSFLYER_EVENTS } from '@/config/constants/eventNames';
import { DEFAULT_REFERRAL_CODE } from '@/config/environment/appConstants';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { setSentryUser } from '@/config/reporting/crashReports';
import { useUpdateUserProfile } from '@/data/api/profile/profileWrites';
import { endLoginOfOther, handleUserDataUpdate } from '@/data/api/session/useUserDetails';
import type { LoginResult } from '@/data/api/sign-in/loginResult';
import {
  selectAppsFlyerId,
  selectAppsFlyerInstallConversionData,
  useAppsFlyerActions,
} from '@/shell/services/attribution/attributionStore';
import { trackMoengageLogin, trackMoengageSignup } from '@/shell/services/engagement/engagement';
import { getReferralCode } from './referralCode';
import { needsSecondStep, secondStepParams } from './secondStep';
import { type AuthTracking, useAuthMixPanelTracking } from './useAuthMixPanelTracking';
import type { VerificationParams } from './verification/verificationParams';

export interface SignIn {
  /** What the server answered. */
  user: LoginResult;
  successType: 'login' | 'signup';
  pageName: 'Sign-in' | 'Sign-up';
  /** Go with every analytics event: the kind of login, and what else its way tells. */
  properties: { type: string; email: string; is_credential_manager?: boolean };
  /** Whether the server may learn which campaign brought a new user. */
  sendsAttribution?: boolean;
  /** Opens the screen for the codes that the server still wants. */
  openSecondStep(step: VerificationParams): void;
}

interface Services extends AuthTracking {
  updateProfile: ReturnType<typeof useUpdateUserProfile>['mutate'];
  setAppsFlyerEvent: ReturnType<typeof useAppsFlyerActions>['setAppsFlyerEvent'];
}
type Step = (signIn: SignIn, services: Services) => void;

/** A page that has lost its login asks for one here, while another user may still be logged in. */
const installSession: Step = ({ user }) => {
  endLoginOfOther(user);
  handleUserDataUpdate(user);
};

/** The web application takes over the login from this event. */
const announce: Step = ({ user, successType }) =>
  appEventBus.emit(EVENT_NAMES.USER_DATA_UPDATE, { successType, user });

const trackLogin: Step = ({ properties, pageName }, { trackLoginSuccess }) =>
  trackLoginSuccess({ ...properties, page_name: pageName });

const trackRegistration: Step = ({ properties, pageName }, { trackSignupSuccess }) =>
  trackSignupSuccess({
    ...properties,
    page_name: pageName,
    referral_code: getReferralCode() ?? DEFAULT_REFERRAL_CODE,
  });

const trackVerifiedEmail: Step = ({ properties }, { trackSignupEmailVerifySuccess }) =>
  trackSignupEmailVerifySuccess({
    ...properties,
    email_verification_time: new Date().toString(),
  });

const sendAttribution: Step = ({ user, sendsAttribution }, services) => {
  const id = selectAppsFlyerId();
  if (!sendsAttribution || !id) return;
  const installation = selectAppsFlyerInstallConversionData();
  services.updateProfile({
    appsflyer_id: id,
    appsflyer_media_source: textOf(installation?.media_source),
    appsflyer_status: textOf(installation?.af_status),
  });
  services.setAppsFlyerEvent({
    eventName: APPSFLYER_EVENTS.SIGNUP_SUCCESS,
    eventData: {
      country: user.country,
      referral_code: getReferralCode() ?? DEFAULT_REFERRAL_CODE,
      user_id: user.id,
    },
  });
};

const engageLogin: Step = ({ user }) => {
  if (user.id === undefined) return;
  trackMoengageLogin({
    country: textOf(user.country),
    email: textOf(user.email),
    firstName: textOf(user.first_name),
    isMfaEnabled: user.is_mfa_enabled === true,
    phoneNumber: textOf(user.phone_number),
    registrationDate: textOf(user.registration_date),
    userId: user.id,
  });
};

const engageSignup: Step = ({ user }) => {
  if (user.id === undefined) return;
  trackMoengageSignup({
    country: textOf(user.country),
    email: textOf(user.email),
    registrationDate: textOf(user.registration_date),
    userId: user.id,
  });
};

const nameInCrashReports: Step = ({ user }) => {
  if (user.id !== undefined) setSentryUser(String(user.id), user.email);
};

const knownUserLogin = [installSession, announce, trackLogin, engageLogin, nameInCrashReports];

/** What each way to sign in does when it has succeeded, in its order. */
const WAYS = {
  email: { login: [installSession, announce, trackLogin] },
  consent: {
    signup: [
      installSession,
      announce,
      engageSignup,
      sendAttribution,
      trackRegistration,
      trackVerifiedEmail,
    ],
  },
  social: {
    login: knownUserLogin,
    signup: [
      installSession,
      announce,
      trackRegistration,
      engageSignup,
      sendAttribution,
      trackVerifiedEmail,
      nameInCrashReports,
    ],
  },
  secondStep: {
    login: knownUserLogin,
    signup: [
      installSession,
      announce,
      trackRegistration,
      trackVerifiedEmail,
      sendAttribution,
      engageSignup,
      nameInCrashReports,
    ],
  },
} satisfies Record<string, Way>;
export type SignInWay = keyof typeof WAYS;
type Way = Partial<Record<SignIn['successType'], readonly Step[]>>;

/**
 * Starts the session of a finished login and tells everybody who must know of it, once; or goes on to
 * the second step. Gives whether the login is finished.
 *
 * Every way in ends here. Whoever closes its screen has given the attempt up, and no way in has to look
 * after that: requests in `data/api/sign-in` are made with `useSignInMutation`, whose `mutateAsync` stays
 * silent from then on, `useFreshRecaptchaToken` gives no token any more, and `useLeaveAfterSignIn` leads
 * nowhere. So call them in the screen itself, not in a sheet that closes before the answer comes. After
 * any other wait (a vendor's dialog, a timer) ask `useIsMounted` before going on.
 */
export function useCompleteSignIn() {
  const tracking = useAuthMixPanelTracking();
  const { mutate: updateProfile } = useUpdateUserProfile();
  const { setAppsFlyerEvent } = useAppsFlyerActions();

  return useCallback(
    function completeSignIn(way: SignInWay, signIn: SignIn): boolean {
      if (needsSecondStep(signIn.user)) {
        signIn.openSecondStep(secondStepParams(signIn.user));
        return false;
      }
      const services = { ...tracking, updateProfile, setAppsFlyerEvent };
      const steps: Way = WAYS[way];
      for (const step of steps[signIn.successType] ?? []) step(signIn, services);
      return true;
    },
    [tracking, updateProfile, setAppsFlyerEvent],
  );
}

const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));
