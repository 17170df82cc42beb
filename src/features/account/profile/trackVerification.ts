/*
 * Reports a press on identity verification, always with the same source.
 */
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';

export const trackVerification = () =>
  trackEventOfUser(MixPanelEventNames.IDENTITY_VERIFICATION_CLICKED, { source: 'User Profile' });
