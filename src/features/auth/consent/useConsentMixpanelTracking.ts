/*
 * Names the analytics events about consent and builds their details. The trackers are made once,
 * when the module loads, and the hook hands out that same object on each render.
 */
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { trackerOf } from '../useAuthMixPanelTracking';
import type { Consents } from './consents';

/**
 * Assumes that at least one consent is missing: with residency given, it names the terms without
 * looking at them. With neither given, it reaches the last line and returns "both".
 */
const missingConsent = ({ termsAndPrivacy, indianResident }: Consents) => {
  if (indianResident) return 'terms_&_privacy';
  return termsAndPrivacy ? 'residency' : 'both';
};

const consentTracking = {
  trackConsentCheckboxSelected: trackerOf(MixPanelEventNames.CONSENT_CHECKBOX_SELECTED),
  trackConsentCheckboxUnSelected: trackerOf(MixPanelEventNames.CONSENT_CHECKBOX_UNSELECTED),
  trackConsentPopupClosed: trackerOf(MixPanelEventNames.CONSENT_POP_UP_CLOSED),
  trackOAuthDoneConsentPending: trackerOf(MixPanelEventNames.OAUTH_DONE_CONSENT_PENDING),
  /** `type`: "email", "google" or "apple". */
  trackSignupButtonPressWithoutConsent: (terms: Consents, type: string) =>
    trackEventOfUser(MixPanelEventNames.SIGNUP_BUTTON_CLICKED_CONSENT_MISSING, {
      consent_type: missingConsent(terms),
      type,
    }),
};

export const useConsentMixpanelTracking = () => consentTracking;
