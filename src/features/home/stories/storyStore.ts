/*
 * Holds the stories, what has been read, the reader's place and the flags that open the viewer and
 * the share sheet. useStories fills it through initializeStories while the viewer is closed, and
 * openStories then sets the place and showStory in one update. The place is a pair of indexes into
 * the current list, so a stored one may not fit a newer list; startPosition works out a fitting
 * one before the viewer opens.
 */
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { createKeyValuePersistor } from '@/config/storage/keyValueStorage';
import type { Story } from '@/data/api/content/stories';
import type { StoryPosition } from './storyPosition';

interface StoryState extends StoryPosition {
  stories: readonly Story[];
  /** Ids as texts, those of the stories too. */
  viewedSlides: ReadonlySet<string>;
  viewedStories: ReadonlySet<string>;
  /** The viewer is open. */
  showStory: boolean;
  isShareBottomSheetOpen: boolean;
  showStoryIndicator: boolean;

  initializeStories(
    stories: readonly Story[],
    viewedSlideIds: readonly string[],
    viewedStoryIds: readonly string[],
  ): void;
  markSlideAsViewed(slideId: string): void;
  markStoryAsViewed(storyId: string): void;
  setCurrentStoryIndex(index: number): void;
  setCurrentSlideIndex(index: number): void;
  setShowStory(isShown: boolean): void;
  setIsShareBottomSheetOpen(isOpen: boolean): void;
  setShowStoryIndicator(isShown: boolean): void;
  setStories(stories: readonly Story[]): void;
  resetStoryState(): void;
}

/**
 * Leaves out stories and showStory, so a reset touches neither. Its sets are used again at each
 * reset and must not be changed in place.
 */
const START = {
  currentStoryIndex: 0,
  currentSlideIndex: 0,
  isShareBottomSheetOpen: false,
  showStoryIndicator: false,
  viewedSlides: new Set<string>(),
  viewedStories: new Set<string>(),
};

/** The stories and the reader's place in them. Only the place outlives the process. */
export const useStoryStore = create<StoryState>()(
  persist(
    (set) => ({
      ...START,
      stories: [],
      showStory: false,

      initializeStories: (stories, viewedSlideIds, viewedStoryIds) =>
        set({
          stories,
          viewedSlides: new Set(viewedSlideIds),
          viewedStories: new Set(viewedStoryIds),
        }),
      // Copies the set before adding, since subscribers are told of a change by a new reference.
      // Marking an id twice does no harm.
      markSlideAsViewed: (id) =>
        set(({ viewedSlides }) => ({ viewedSlides: new Set(viewedSlides).add(id) })),
      markStoryAsViewed: (id) =>
        set(({ viewedStories }) => ({ viewedStories: new Set(viewedStories).add(id) })),
      setCurrentStoryIndex: (currentStoryIndex) => set({ currentStoryIndex }),
      setCurrentSlideIndex: (currentSlideIndex) => set({ currentSlideIndex }),
      setShowStory: (showStory) => set({ showStory }),
      setIsShareBottomSheetOpen: (isShareBottomSheetOpen) => set({ isShareBottomSheetOpen }),
      setShowStoryIndicator: (showStoryIndicator) => set({ showStoryIndicator }),
      setStories: (stories) => set({ stories }),
      // Merged into the state, and the place at 0, 0 is stored as well, so the old place doesn't
      // come back after a restart.
      resetStoryState: () => set(START),
    }),
    {
      name: STORAGE_KEYS.STORY,
      storage: createJSONStorage(createKeyValuePersistor),
      // Sets would not survive JSON, and what was read comes anew with the fetched stories.
      partialize: ({ currentSlideIndex, currentStoryIndex }) => ({
        currentSlideIndex,
        currentStoryIndex,
      }),
      // Takes the stored place only if both indexes are valid; a slide index of 2 with a story
      // index of -1 leaves the initial 0, 0. Spreading null or undefined gives an empty object, so
      // absent data ends the same way.
      merge(stored, state) {
        const { currentSlideIndex, currentStoryIndex } = { ...(stored as Partial<StoryPosition>) };
        return isPlace(currentSlideIndex) && isPlace(currentStoryIndex)
          ? { ...state, currentSlideIndex, currentStoryIndex }
          : state;
      },
    },
  ),
);

/**
 * Sets no upper limit, because the list isn't loaded when the stored place is read.
 */
const isPlace = (index: unknown): index is number => Number.isInteger(index) && Number(index) >= 0;
