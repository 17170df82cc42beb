import type { Story, StorySlide } from '@/data/api/content/stories';

export interface StoryPosition {
  currentStoryIndex: number;
  currentSlideIndex: number;
}

const START: StoryPosition = { currentStoryIndex: 0, currentSlideIndex: 0 };

/**
 * Where the viewer opens: after the last slide that the exchange knows as read. A reader who has read
 * everything goes on from the slide seen last on this phone, round and round.
 */
export function startPosition(stories: readonly Story[], lastSeen: StoryPosition): StoryPosition {
  const index = findFirstNonCompletedStoryIndex(stories);
  const story = stories[index];
  if (!story) return positionAfter(stories, lastSeen) ?? START;
  const { slides, last_viewed_slide_id: lastId } = story;
  return {
    currentStoryIndex: index,
    currentSlideIndex: findSlideIndexByLastViewedId(slides, lastId ?? 0),
  };
}

/** Absent after the last slide of all, and in a list that has become too short. */
export function positionAfter(
  stories: readonly Story[],
  { currentStoryIndex, currentSlideIndex }: StoryPosition,
): StoryPosition | undefined {
  const story = stories[currentStoryIndex];
  if (!story) return undefined;
  if (currentSlideIndex + 1 < story.slides.length) {
    return { currentStoryIndex, currentSlideIndex: currentSlideIndex + 1 };
  }
  return storyAt(stories, currentStoryIndex + 1);
}

/** Absent before the first slide of all. */
export function positionBefore(
  stories: readonly Story[],
  { currentStoryIndex, currentSlideIndex }: StoryPosition,
): StoryPosition | undefined {
  if (currentSlideIndex > 0) return { currentStoryIndex, currentSlideIndex: currentSlideIndex - 1 };
  const story = stories[currentStoryIndex - 1];
  return (
    story && {
      currentStoryIndex: currentStoryIndex - 1,
      currentSlideIndex: story.slides.length - 1,
    }
  );
}

/** The beginning of a story, where there is one. */
export const storyAt = (stories: readonly Story[], index: number): StoryPosition | undefined =>
  stories[index] && { currentStoryIndex: index, currentSlideIndex: 0 };

/** The exchange lists completed stories first. -1 when there is no other. */
export function findFirstNonCompletedStoryIndex(stories: readonly Story[]): number {
  const index = firstIndexWhere(stories, ({ completed }) => !completed);
  return index < stories.length ? index : -1;
}

/** The slide after the last one read. Ids grow within a story; the last slide has none after it. */
export function findSlideIndexByLastViewedId(slides: readonly StorySlide[], lastId: number) {
  const index = firstIndexWhere(slides, ({ slide_id: id }) => id > lastId);
  return Math.max(0, Math.min(index, slides.length - 1));
}

/** By halves: the test must hold for all after the first one for which it holds. */
function firstIndexWhere<Item>(items: readonly Item[], holds: (item: Item) => boolean): number {
  let low = 0;
  let high = items.length - 1;
  while (low <= high) {
    const middle = Math.floor((low + high) / 2);
    if (holds(items[middle] as Item)) high = middle - 1;
    else low = middle + 1;
  }
  return low;
}

/** What the exchange knows as read, as texts. */
export function getViewedSlidesAndStories(stories: readonly Story[]) {
  const opened = stories.filter(({ last_viewed_slide_id: lastId }) => lastId != null);
  return {
    viewedSlidesArray: opened.flatMap((story) =>
      getAllViewedSlides(story, String(story.last_viewed_slide_id)),
    ),
    viewedStoriesArray: opened.map(({ story_id: id }) => String(id)),
  };
}

/** The ids of a story's slides up to one of them. */
export function getAllViewedSlides({ slides }: Story, slideId: string): string[] {
  const ids = slides.map(({ slide_id: id }) => String(id));
  return ids.slice(0, ids.indexOf(slideId) + 1);
}
