import { SentryTracker } from '@/config/reporting/crashReports';
import { appReview } from '@/platform/app-review';
import { launchInAppReview } from './launchInAppReview';

it.each([
  ['java.lang.Error: GOOGLE_SERVICES_NOT_AVAILABLE', ['GOOGLE_SERVICES_NOT_AVAILABLE']],
  ['The store is busy', []],
])('reports of a review that fails only what the phone lacks: %s', async (failure, expected) => {
  const report = jest.spyOn(SentryTracker, 'error').mockReturnValue();
  jest.spyOn(appReview, 'isAvailable').mockResolvedValue(true);
  jest.spyOn(appReview, 'open').mockRejectedValue(new Error(failure));
  await launchInAppReview();
  expect(report.mock.calls.map(([, error]) => (error as Error).message)).toEqual(expected);
  jest.restoreAllMocks();
});
