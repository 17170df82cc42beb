/*
 * Checks which reports of progress reach the server, what the story store remembers of them, and
 * when a slide counts as viewed. Each test starts the hook against a scripted server whose answer
 * to a report it chooses, then calls slideStarted and closed as the viewer would.
 */
import { act, waitFor } from '@testing-library/react-native';
import { trackEventOfUser } from '@/config/reporting/analytics';
import type { Story } from '@/data/api/content/stories';
import { logIn, refusal, renderWithApi, scriptedServer } from '@/data/api/testing/scriptedServer';
import { useStoryStore } from '../storyStore';
import { useStoryProgress } from './useStoryProgress';

// Only the tracking call is replaced; the rest of the module stays real.
jest.mock('@/config/reporting/analytics', () => ({
  ...jest.requireActual('@/config/reporting/analytics'),
  trackEventOfUser: jest.fn(),
}));

const slides = [7, 8].map((slide_id) => ({ image_url: '', slide_id }));
const [first, last] = slides as [(typeof slides)[0], (typeof slides)[0]];
const story: Story = { end_time: '', slides, start_time: '', story_id: 3 };
const REPORT = 'POST /v2/stories/update_user_progress';
const LIST = 'GET /v2/stories/user_progress';

function start(answer: NonNullable<Parameters<typeof scriptedServer>[0]>[string]) {
  const server = scriptedServer({ [LIST]: { result: [] }, [REPORT]: answer });
  logIn();
  const { result, unmount } = renderWithApi(useStoryProgress);
  return { server, unmount, ...result.current };
}
const knownSlides = () => [...useStoryStore.getState().viewedSlides];

// The store outlives a test, and a slide marked as viewed in one would not be reported in the
// next.
beforeEach(() => useStoryStore.setState(useStoryStore.getInitialState()));

it('tells each slide once, and the end of a story with its last slide', async () => {
  // The server sends the report back as its result, because a slide is marked only when the answer
  // names both story and slide.
  const { server, slideStarted, closed } = start(({ body }) => ({ result: body as object }));
  await act(() => slideStarted(story, first));
  await act(() => slideStarted(story, last));
  await act(() => slideStarted(story, first));
  const reports = server.requestsTo(REPORT).map(({ body }) => body);
  expect(reports).toEqual([
    expect.objectContaining({ completed: false, last_viewed_slide_id: 7, story_id: 3 }),
    expect.objectContaining({ completed: true, last_viewed_slide_id: 8, story_id: 3 }),
  ]);
  expect(knownSlides()).toEqual(['7', '8']);

  await act(() => closed(story, last));
  // Still two: the last slide is already known, so closing only fetches the list.
  expect(server.requestsTo(REPORT)).toHaveLength(2);
  expect(server.requestsTo(LIST)).toHaveLength(1);
});

it('tells a slide again that the exchange has not heard of, also after the viewer has gone', async () => {
  const { server, slideStarted, closed, unmount } = start(refusal('internal_server_error', 500));
  await act(() => slideStarted(story, first));
  expect(knownSlides()).toEqual([]);

  unmount();
  await act(() => closed(story, first));
  // The failed report ends closed before it fetches the list. It also shows that the hook does not
  // ask for the list on its own.
  expect(server.requestsTo(LIST)).toHaveLength(0);
  server.answer(REPORT, { result: {} });
  await act(() => closed(story, first));
  // One from the start of the slide, one from the refused close and one from the close that was
  // answered.
  expect(server.requestsTo(REPORT)).toHaveLength(3);
  await waitFor(() => expect(server.requestsTo(LIST)).toHaveLength(1));
});

it('counts a slide as looked at after two seconds', async () => {
  jest.useFakeTimers();
  const { slideStarted } = start({ result: {} });
  void slideStarted(story, first);
  // One millisecond short of the limit. The next slide then clears this timer, so only slide 8 is
  // tracked after its own 2000 ms.
  await act(() => jest.advanceTimersByTimeAsync(1999));
  void slideStarted(story, last);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(jest.mocked(trackEventOfUser).mock.calls).toEqual([
    ['Slide Viewed', { slide_id: '8', story_id: '3' }],
  ]);
  jest.useRealTimers();
});
