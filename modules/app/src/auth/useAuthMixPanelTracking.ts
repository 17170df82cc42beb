/*
 * Prepares one tracking function for each analytics event of signing in and signing up, and hands
 * them out as a single object. The object is memoized on all of these functions, so it stays the
 * same until one of them changes. That lets callers pass it on or name it in dependency lists
 * without needless reruns.
 */
import { useTrackMixPanelEvent } from '@app/bindings/hooks';
import { MixPanelEventNames } from '@app/config/constants/eventNames';
import { useMemo } from 'react';

/**
 * Derived from the hook, so a function added to its result appears here by itself.
 */
export type AuthTracking = ReturnType<typeof useAuthMixPanelTracking>;

/** The analytics events that all ways to sign in share. */
export function useAuthMixPanelTracking() {
  // These are hooks, so none of them may move behind a condition or an early return.
  const trackLoginButtonPress = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_BUTTON);
  const trackLoginButtonPressSuccess = useTrackMixPanelEvent(
    MixPanelEventNames.LOGIN_BUTTON_SUCCESS,
  );
  const trackLoginSuccess = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_SUCCESS);
  const trackLoginFailed = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_FAILED);
  const trackSignUpButtonPress = useTrackMixPanelEvent(MixPanelEventNames.SIGNUP_BUTTON);
  const trackSignupSuccess = useTrackMixPanelEvent(MixPanelEventNames.SIGNUP_SUCCESS);
  const trackSignupFailed = useTrackMixPanelEvent(MixPanelEventNames.SIGNUP_FAILED);
  const trackSignupEmailVerifySuccess = useTrackMixPanelEvent(
    MixPanelEventNames.SIGNUP_EMAIL_VERIFICATION_COMPLETE,
  );
  const trackCMButtonPress = useTrackMixPanelEvent(MixPanelEventNames.CM_BUTTON_CLICKED);
  const trackCMFailed = useTrackMixPanelEvent(MixPanelEventNames.CM_FAILED);
  const trackCMPasswordSaved = useTrackMixPanelEvent(MixPanelEventNames.CM_PASSWORD_SAVED);

  // A new event belongs both in the object and in the list. Left out of the list, a changed
  // function would stay hidden behind its old version.
  return useMemo(
    () => ({
      trackLoginButtonPress,
      trackLoginButtonPressSuccess,
      trackLoginSuccess,
      trackLoginFailed,
      trackSignUpButtonPress,
      trackSignupSuccess,
      trackSignupFailed,
      trackSignupEmailVerifySuccess,
      trackCMButtonPress,
      trackCMFailed,
      trackCMPasswordSaved,
    }),
    [
      trackLoginButtonPress,
      trackLoginButtonPressSuccess,
      trackLoginSuccess,
      trackLoginFailed,
      trackSignUpButtonPress,
      trackSignupSuccess,
      trackSignupFailed,
      trackSignupEmailVerifySuccess,
      trackCMButtonPress,
      trackCMFailed,
      trackCMPasswordSaved,
    ],
  );
}
