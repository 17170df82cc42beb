import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { appReview } from '@/platform/app-review';

const REPORTED = [
  'ERROR_DEVICE_VERSION',
  'GOOGLE_SERVICES_NOT_AVAILABLE',
  "ACTIVITY_DOESN'T_EXIST",
  "SCENE_DOESN'T_EXIST",
];

/** Asks the user to rate the client, where the store offers that. */
export async function launchInAppReview() {
  try {
    if (await appReview.isAvailable()) await appReview.open();
  } catch (failure) {
    const text = failure instanceof Error ? failure.message : String(failure);
    const error = REPORTED.find((code) => text.includes(code));
    if (!error) return;
    const eventName = SENTRY_EVENTS.IN_APP_REVIEW_LAUNCH_FAIL;
    trackMixPanelEvent({ eventName, params: { error } });
    SentryTracker.error(eventName, new Error(error));
  }
}
