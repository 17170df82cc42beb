/*
 * Binds the names of the sign-in events to functions that take only the properties, so that
 * callers never handle event names. The functions are built once, when the module loads, and keep
 * no state.
 */
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';

export const trackerOf = (eventName: string) => (properties?: Record<string, unknown>) =>
  trackEventOfUser(eventName, properties);

/** The analytics events that all ways to sign in share. */
const authTracking = {
  trackLoginButtonPress: trackerOf(MixPanelEventNames.LOGIN_BUTTON),
  trackLoginButtonPressSuccess: trackerOf(MixPanelEventNames.LOGIN_BUTTON_SUCCESS),
  trackLoginSuccess: trackerOf(MixPanelEventNames.LOGIN_SUCCESS),
  trackLoginFailed: trackerOf(MixPanelEventNames.LOGIN_FAILED),
  trackSignUpButtonPress: trackerOf(MixPanelEventNames.SIGNUP_BUTTON),
  trackSignupSuccess: trackerOf(MixPanelEventNames.SIGNUP_SUCCESS),
  trackSignupFailed: trackerOf(MixPanelEventNames.SIGNUP_FAILED),
  trackSignupEmailVerifySuccess: trackerOf(MixPanelEventNames.SIGNUP_EMAIL_VERIFICATION_COMPLETE),
  trackCMButtonPress: trackerOf(MixPanelEventNames.CM_BUTTON_CLICKED),
  trackCMFailed: trackerOf(MixPanelEventNames.CM_FAILED),
  trackCMPasswordSaved: trackerOf(MixPanelEventNames.CM_PASSWORD_SAVED),
};
export type AuthTracking = typeof authTracking;

/**
 * Gives the same object on each render, so the callback of useCompleteSignIn, which has it among
 * its dependencies, is not rebuilt because of it.
 */
export const useAuthMixPanelTracking = () => authTracking;
