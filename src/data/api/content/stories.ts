/*
 * Loads the stories, keeps those that are running and have slides, and reports the user's reading
 * progress. The filter runs when a reply arrives, not when the cache is read, so a story that ends
 * later stays until the next load. Readers share one cache entry, which is reloaded through
 * `refetchIfStale` once it is older than half an hour.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { toUTC } from '@/calculations/dates/dateTime';
import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import type { HttpClient } from '../http/httpClient';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';
import { useApiQuery } from '../requests/useApiQuery';
import { rowsOf, rowWith } from '../requests/withRows';

export interface StorySlide {
  slide_id: number;
  image_url: string;
  /** Seconds; 0 or absent means the viewer's own choice. */
  duration?: number;
}

export interface Story {
  story_id: number;
  title?: string;
  caption?: string;
  completed?: boolean;
  last_viewed_slide_id?: number | null;
  start_time: string;
  end_time: string;
  cta_label?: string;
  cta_logo_url?: string;
  cta_url?: string;
  slides: StorySlide[];
}

interface StoryProgress {
  story_id: number;
  last_viewed_slide_id: number;
  completed: boolean;
}

/**
 * Used both by the query and by the look at its age; the two must name the same entry.
 */
const QUERY_KEY = [CACHE_KEYS.PERSONALISED_STORIES];
const FRESH_MS = 1_800_000;

/** The stories that run now. A new reader takes what is cached; `refetchIfStale` looks for news. */
export function useStoriesQuery({ enabled = true }: { enabled?: boolean } = {}) {
  const queryClient = useQueryClient();
  const query = useApiQuery({
    queryKey: QUERY_KEY,
    enabled,
    staleTime: FRESH_MS,
    refetchOnMount: false,
    request: fetchStoriesFromAPI,
  });

  const { refetch } = query;
  const refetchIfStale = useCallback(async () => {
    // Reads the age at the time of the call, not of the last render. Without an entry it counts as
    // 0, which is long stale, so a fetch follows.
    const state = queryClient.getQueryState(QUERY_KEY);
    if (Date.now() - (state?.dataUpdatedAt ?? 0) > FRESH_MS) await refetch();
  }, [queryClient, refetch]);

  return { ...query, refetchIfStale };
}

async function fetchStoriesFromAPI(http: HttpClient) {
  const { data } = await http.get<Reply<Story[]>>(USER_API.stories);
  const stories = rowsOf(data?.result, isStory);
  // Taken after the reply has come, so that the time spent waiting counts. Both ends of the period
  // are inclusive.
  const now = Date.now();
  const isRunning = ({ start_time: start, end_time: end }: Story) =>
    toUTC(start).valueOf() <= now && now <= toUTC(end).valueOf();
  return { data: stories.filter((story) => isRunning(story) && story.slides.length > 0) };
}

/**
 * An empty list of slides passes here, since `every` is true for it; such a story is dropped by
 * the length check after loading.
 */
const isStory = (value: Partial<Story> | null) =>
  Array.isArray(value?.slides) && value.slides.every(rowWith('slide_id', 'image_url'));

/** Remembers how far the user has read. */
export const useStoriesMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.UPDATE_STORIES],
    request: (http, progress: StoryProgress) =>
      http.post<Reply<Omit<StoryProgress, 'completed'>>>(USER_API.updateStories, progress),
  });
