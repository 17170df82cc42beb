import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { Image } from 'react-native';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { type Story, useStoriesQuery } from '@/data/api/content/stories';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { presentLogin } from '@/data/api/session/presentLogin';
import { runAfterInteractions } from '@/platform/interactions';
import { getViewedSlidesAndStories, startPosition } from './storyPosition';
import { useStoryStore } from './storyStore';

/** The stories of the user, kept ready for the viewer. Empty for visitors. */
export function useStories(): { stories: readonly Story[]; isLoading: boolean } {
  const { isAuthenticated } = useAuthToken();
  const { data, isLoading, refetchIfStale } = useStoriesQuery({ enabled: isAuthenticated });
  const stories: readonly Story[] = (isAuthenticated && data) || EMPTY_ARRAY;
  const isReading = useStoryStore(({ showStory }) => showStory);

  useEffect(() => {
    // A reader's place is known by its numbers, so the list must not change under it.
    if (stories.length === 0 || isReading) return;
    const { viewedSlidesArray, viewedStoriesArray } = getViewedSlidesAndStories(stories);
    useStoryStore.getState().initializeStories(stories, viewedSlidesArray, viewedStoriesArray);
  }, [stories, isReading]);

  // The next user has read something else.
  useEffect(() => presentLogin.subscribe(useStoryStore.getState().resetStoryState), []);

  useEffect(() => runAfterInteractions(() => loadPicturesOf(stories)), [stories]);

  const hasVisited = useRef(false);
  const revisit = useLatestCallback(() => {
    if (hasVisited.current && isAuthenticated) void refetchIfStale();
    hasVisited.current = true;
  });
  useFocusEffect(useCallback(() => revisit(), [revisit]));

  return { stories, isLoading };
}

function loadPicturesOf(stories: readonly Story[]) {
  for (const { slides } of stories) {
    // What fails now is loaded when its slide comes.
    for (const { image_url: address } of slides) Image.prefetch(address).catch(() => {});
  }
}

export function openStories(stories: readonly Story[]) {
  const lastSeen = useStoryStore.getState();
  useStoryStore.setState({ ...startPosition(stories, lastSeen), showStory: true });
}
