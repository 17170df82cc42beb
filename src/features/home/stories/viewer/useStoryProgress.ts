import { onlineManager } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import {
  type Story,
  type StorySlide,
  useStoriesMutation,
  useStoriesQuery,
} from '@/data/api/content/stories';
import { useStoryStore } from '../storyStore';

/** A slide that is left earlier was not looked at. */
const LOOK_MS = 2000;

/**
 * Tells the exchange how far the reader has come: at the start of each slide, and at the end. Without a
 * network it does not try: each slide would come with a notice of its failure.
 */
export function useStoryProgress() {
  const { mutateAsync } = useStoriesMutation();
  const { refetch } = useStoriesQuery({ enabled: false });
  const look = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(look.current), []);

  const report = (story: Story, slide: StorySlide) =>
    mutateAsync({
      completed: story.slides.at(-1) === slide,
      last_viewed_slide_id: slide.slide_id,
      story_id: story.story_id,
    });
  const isKnown = ({ slide_id }: StorySlide) =>
    useStoryStore.getState().viewedSlides.has(String(slide_id));

  const slideStarted = useLatestCallback(async (story: Story, slide: StorySlide) => {
    clearTimeout(look.current);
    look.current = setTimeout(() => {
      const { slide_id } = slide;
      trackEventOfUser(MixPanelEventNames.STORY_SLIDE_VIEWED, {
        slide_id: String(slide_id),
        story_id: String(story.story_id),
      });
    }, LOOK_MS);

    if (isKnown(slide) || !onlineManager.isOnline()) return;
    // A slide that the exchange has not heard of is told again when it comes the next time.
    const { result } = await report(story, slide).catch(() => ({ result: undefined }));
    if (!result?.story_id || !result.last_viewed_slide_id) return;
    useStoryStore.getState().markSlideAsViewed(String(result.last_viewed_slide_id));
    useStoryStore.getState().markStoryAsViewed(String(result.story_id));
  });

  /** Without a slide when the last one had not come yet. */
  const closed = useLatestCallback(async (story: Story, slide: StorySlide | undefined) => {
    try {
      if (slide && !isKnown(slide) && onlineManager.isOnline()) await report(story, slide);
      await refetch();
    } catch {
      // The exchange's own list will show the slide as unread.
    }
  });

  return { slideStarted, closed };
}
