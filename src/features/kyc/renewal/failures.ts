import { KYC_VENDORS } from '@/config/constants/compliance';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import type { Declaration } from './useDetailsFormData';

/** What the failure screen offers: another selfie, with the same declaration, or the whole check. */
export type FailureParams =
  { flag: 'try_full_verification' } | ({ flag: 'selfie_failed' } & Declaration);

export const trackOfVendor = (eventName: string, params?: object) =>
  trackEventOfUser(eventName, { ...params, vendor: KYC_VENDORS.HYPERVERGE });

export const trackFaceAuthFailure = (params: { status: string; error?: string }) =>
  trackOfVendor(MixPanelEventNames.REKYC_FACE_AUTH_FAIL, params);
