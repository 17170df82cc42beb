/*
 * Sends a slide out, either through the system's dialog or straight to a chosen app. Both ways
 * first build the same request, which waits for the picture, and both run inside reportingFailure.
 * A failure that launchShareSingle returns gives a toast and leaves the sheet open for another
 * choice; an error that is thrown is reported and closes it.
 */
import { MixPanelEventNames, SENTRY_EVENTS } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { tFunc } from '@/config/texts/i18n';
import type { Story, StorySlide } from '@/data/api/content/stories';
import { plainToast } from '@/design-system/toasts/plainToast';
import { useStoryStore } from '../storyStore';
import {
  convertImageToBase64,
  launchShareOpen,
  launchShareSingle,
  ShareErrorType,
  type ShareTarget,
} from './nativeStoryShare';

const warn = (text: string) => plainToast.error(tFunc(text), { duration: 2000, position: 'top' });

/** With the system's dialog, until the user has closed it. */
export const shareAnywhere = (story: Story, slide: StorySlide) =>
  reportingFailure(async () => launchShareOpen(await requestFor(story, slide)));

/** From the sheet, which stays open until the picture has gone. */
export const shareToApp = (social: ShareTarget, story: Story, slide: StorySlide) =>
  reportingFailure(async () => {
    const request = await requestFor(story, slide);
    // The picture may have taken its time, and the reader has gone on.
    if (!useStoryStore.getState().isShareBottomSheetOpen) return;

    // Comes back with a result instead of throwing, so the cases below tell a missing app from
    // other failures.
    const result = await launchShareSingle({ ...request, social });
    if (result.success) {
      useStoryStore.getState().setIsShareBottomSheetOpen(false);
      trackEventOfUser(MixPanelEventNames.STORY_SHARED, {
        channel: social,
        slide_id: slide.slide_id,
        story_id: story.story_id,
      });
    } else if (result.error === ShareErrorType.APP_NOT_INSTALLED) warn('errors:appUnavailable');
    else warn('errors:generalErrorMessage');
  });

/**
 * Slide 12 at time 1700000000000 gets the name story_12_1700000000000.jpg. If the picture can't be
 * loaded, url is empty and the caption is still sent.
 */
const requestFor = async ({ caption, title }: Story, { image_url, slide_id }: StorySlide) => ({
  failOnCancel: false,
  filename: `story_${slide_id}_${Date.now()}.jpg`,
  forceDialog: true,
  isNewTask: true,
  message: caption,
  title,
  type: 'image/jpeg',
  url: await convertImageToBase64(image_url),
});

/**
 * Catches what the steps throw, so callers such as the sheet's buttons can await them without a
 * catch of their own.
 */
async function reportingFailure(steps: () => Promise<void>) {
  try {
    await steps();
  } catch (error) {
    SentryTracker.error(SENTRY_EVENTS.STORY_SHARE_FAILED, error);
    warn('errors:story.shareError');
    useStoryStore.getState().setIsShareBottomSheetOpen(false);
  }
}
