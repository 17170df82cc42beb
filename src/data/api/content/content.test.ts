/*
 * Checks the day given to market events, the choice and reloading of stories, and the choice of
 * banners. Stories and banners run through their hooks against a scripted server, whose list of
 * requests shows when the cache was enough.
 */
import { act, waitFor } from '@testing-library/react-native';
import { renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { useStoriesQuery } from './stories';
import { useBannersQuery } from './useBannersQuery';
import { getEventFormatedDate } from './useEventSummary';

// India is 5:30 ahead: 12:00Z is 17:30 there, minute 1050 of the day, and moves to the next
// midnight. 18:30Z is already 00:00 of the 31st, minute 0, and stays on that day.
it.each([
  ['the last second before expiry', '2026-01-30T11:59:59Z', '2026-01-30T17:29:59'],
  ['expiry', '2026-01-30T12:00:00Z', '2026-01-31T00:00:00'],
  ['already the next day in India', '2026-01-30T18:30:00Z', '2026-01-31T00:00:00'],
  ['a text without a zone', '2026-01-31T12:30:00', '2026-02-01T00:00:00'],
])('puts an event on its day of trading: %s', (_name, date, day) => {
  expect(getEventFormatedDate(date)).toBe(day);
});

describe('stories', () => {
  const START = Date.parse('2026-01-15T10:00:00Z');
  const HALF_AN_HOUR = 1_800_000;
  const SLIDES = [{ slide_id: 1, image_url: 'a.png' }];
  const story = (story_id: number, start_time: string, end_time: string, slides = SLIDES) => ({
    story_id,
    start_time,
    end_time,
    slides,
  });

  beforeEach(() => jest.useFakeTimers({ now: START, doNotFake: ['queueMicrotask'] }));
  afterEach(() => jest.useRealTimers());

  // Only the first is shown: it ends exactly now, and the end is inclusive. The others start a
  // second later, ended a second ago, or have no slides.
  const stories = [
    story(1, '2026-01-12T00:00:00Z', '2026-01-15T10:00:00Z'),
    story(2, '2026-01-15T10:00:01Z', '2026-01-19T00:00:00Z'),
    story(3, '2026-01-12T00:00:00Z', '2026-01-15T09:59:59Z'),
    story(4, '2026-01-12T00:00:00Z', '2026-01-19T00:00:00Z', []),
  ];
  const serve = () =>
    scriptedServer({
      'GET /v2/stories/user_progress': () => {
        // Waiting under fake timers moves the clock on. It is set back here, as the first story
        // would otherwise be over when the reply is filtered.
        jest.setSystemTime(START);
        return { result: stories };
      },
    });

  it('are those that run now and have something to show', async () => {
    serve();
    const { result } = renderWithApi(useStoriesQuery, {});
    await waitFor(() => expect(result.current.data?.map((shown) => shown.story_id)).toEqual([1]));
  });

  it('are asked for again only when told to and older than half an hour', async () => {
    const server = serve();
    const first = renderWithApi(useStoriesQuery, {});
    await waitFor(() => expect(first.result.current.isSuccess).toBe(true));
    const loadedAt = first.result.current.dataUpdatedAt;

    // Exactly half an hour is still fresh; one millisecond more is not.
    jest.setSystemTime(loadedAt + HALF_AN_HOUR);
    await act(() => first.result.current.refetchIfStale());
    expect(server.requests).toHaveLength(1);

    jest.setSystemTime(loadedAt + HALF_AN_HOUR + 1);
    // A new reader of stale data sends nothing by itself; only `refetchIfStale` does.
    const second = renderWithApi(useStoriesQuery, {});
    await act(async () => jest.advanceTimersByTime(0));
    expect(server.requests).toHaveLength(1);
    await act(() => second.result.current.refetchIfStale());
    expect(server.requests).toHaveLength(2);
  });
});

it('shows each banner to whom it is meant, without another request after a login', async () => {
  const banner = (id: number, show_when: string, platforms = ['android']) => ({
    id,
    meta_data: { platforms, show_when },
  });
  const server = scriptedServer({
    'GET /v2/banners': {
      banners: [
        banner(1, 'both'),
        banner(2, 'login'),
        banner(3, 'logout'),
        banner(4, 'both', ['web']),
      ],
    },
  });
  const { result, rerender } = renderWithApi<ReturnType<typeof useBannersQuery>, boolean>(
    useBannersQuery,
    false,
  );
  const shown = () => result.current.data?.banners.map(({ id }) => id);
  await waitFor(() => expect(shown()).toEqual([1, 3]));

  rerender(true);
  // No waiting is needed: the login state only changes the selection from the cached reply.
  expect(shown()).toEqual([1, 2]);
  expect(server.requests).toHaveLength(1);
});
