/*
 * Runs the watchlist hook against a scripted exchange whose stored list can be read and changed
 * from outside the hook. The cases share one pattern: script the server, log in, render, tap, then
 * compare what the server holds with what the hook shows. Most waits for favoritesIds matter,
 * because a tap takes its direction, add or remove, from the list on show at that moment. The taps
 * are queued at module level, so hooks rendered side by side share one queue.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import {
  late,
  logIn,
  noConnection,
  type RecordedRequest,
  refusal,
  renderWithApi,
  scriptedServer,
} from '../testing/scriptedServer';
import { useFavorite } from './useFavorite';

/** An exchange that keeps the watchlist it is sent, as the real one does. */
function serveWatchlist(favorites?: number[]) {
  // One object stands for the server's state: reads return it as it is, and a write or
  // changeElsewhere swaps its preferences, so a later read sees the change.
  const profile = { id: 4711, preferences: { favorites } };
  const server = scriptedServer({
    'GET /v2/profile': () => ({ result: profile }),
    'GET /v2/users/trading_preferences': { result: {} },
    'POST /v2/profile/update_preferences': ({ body }: RecordedRequest) => {
      const { preferences } = body as { preferences: { favorites: number[] } };
      // The list is replaced whole before the delayed reply, never merged. Two writes built on the
      // same old list would therefore lose one of the taps.
      profile.preferences = preferences;
      return late(10, { result: { ...profile } })();
    },
  });
  return {
    ...server,
    watchlist: () => profile.preferences.favorites,
    changeElsewhere(favorites: number[]) {
      profile.preferences = { favorites };
    },
    writes: () => server.requestsTo('POST /v2/profile/update_preferences').length,
  };
}

const renderFavorite = () => renderWithApi(() => useFavorite()).result;

it('adds and removes, and tells of it once the server has the list', async () => {
  // Product 27 is stored twice on purpose: one tap has to remove both copies, which leaves [212],
  // and the tap on 5 then gives [212, 5].
  const server = serveWatchlist([27, 212, 27]);
  logIn();
  const result = renderFavorite();
  await waitFor(() => expect(result.current.favoritesIds).toEqual([27, 212, 27]));

  // Event and callbacks write into one array, so the comparison below also proves their order:
  // server first, then the event, then the callback.
  const told: string[] = [];
  const onUpdate = () => told.push(`event, server has ${server.watchlist()}`);
  appEventBus.on(EVENT_NAMES.FAVORITE_UPDATE, onUpdate);
  const toggle = (id: number) =>
    result.current.toggleFavorite(
      id,
      () => told.push('added'),
      () => told.push('removed'),
    );
  await act(() => toggle(27));
  await act(() => toggle(5));
  appEventBus.off(EVENT_NAMES.FAVORITE_UPDATE, onUpdate);

  expect(told).toEqual(['event, server has 212', 'removed', 'event, server has 212,5', 'added']);
  expect(result.current.favoritesIds).toEqual([212, 5]);
});

it('keeps the watchlist when the star is tapped before the profile is there', async () => {
  const server = serveWatchlist([27, 212]);
  // The tap comes within these 20 ms, while the hook still shows an empty list. Writing from that
  // list would store [5] alone; the toggle reads the profile itself first and stores [27, 212, 5].
  server.answer('GET /v2/profile', late(20, { result: { preferences: { favorites: [27, 212] } } }));
  logIn();
  const result = renderFavorite();
  await act(() => result.current.toggleFavorite(5));
  expect(server.watchlist()).toEqual([27, 212, 5]);
});

it.each([
  ['the profile does not come', noConnection()],
  ['the profile is refused', refusal('internal_server_error', 500)],
  ['the reply holds no profile', { success: true }],
])('sends nothing when %s', async (_name, answer) => {
  const server = serveWatchlist([27, 212]);
  server.answer('GET /v2/profile', answer);
  logIn();
  const result = renderFavorite();
  const onAdded = jest.fn();
  await act(() => result.current.toggleFavorite(5, onAdded));
  // A failed read must not pass for an empty list, or the write would replace [27, 212] with [5].
  expect([server.writes(), onAdded.mock.calls.length]).toEqual([0, 0]);
  expect(result.current.loading).toBe(false);
});

it('loses no tap that overlaps another, on whatever screen it was made', async () => {
  const server = serveWatchlist([27]);
  logIn();
  const markets = renderFavorite();
  const search = renderFavorite();
  await waitFor(() => expect(markets.current.favoritesIds).toEqual([27]));
  // The four taps run one after another across both hooks, each on the list the last one left:
  // [27, 1], [27, 1, 2], [1, 2], [1, 2, 3].
  await act(() =>
    Promise.all([
      markets.current.toggleFavorite(1),
      search.current.toggleFavorite(2),
      markets.current.toggleFavorite(27),
      search.current.toggleFavorite(3),
    ]),
  );
  expect(server.watchlist()).toEqual([1, 2, 3]);
});

it('keeps what another device has changed since, and does what the star on show says', async () => {
  const server = serveWatchlist([27]);
  logIn();
  const result = renderFavorite();
  await waitFor(() => expect(result.current.favoritesIds).toEqual([27]));
  const onAdded = jest.fn();
  const onRemoved = jest.fn();

  // The hook still shows 27 as a favourite, so the tap means removal. The fresh list has no 27,
  // stays [5, 9], and the removal is still reported.
  server.changeElsewhere([5, 9]);
  await act(() => result.current.toggleFavorite(27, onAdded, onRemoved));
  expect(server.watchlist()).toEqual([5, 9]);
  expect(onRemoved).toHaveBeenCalledTimes(1);

  // Here 3 is unlit on screen but already stored. It is filtered out before being appended, so it
  // does not end up in the list twice.
  server.changeElsewhere([5, 9, 3]);
  await act(() => result.current.toggleFavorite(3, onAdded, onRemoved));
  expect(server.watchlist()).toEqual([5, 9, 3]);
  expect(onAdded).toHaveBeenCalledTimes(1);
});

it("never writes a waiting tap into the next user's watchlist", async () => {
  const server = serveWatchlist([27]);
  logIn();
  const result = renderFavorite();
  await waitFor(() => expect(result.current.favoritesIds).toEqual([27]));
  await act(async () => {
    const taps = [result.current.toggleFavorite(1), result.current.toggleFavorite(2)];
    // The login changes in the same turn as the taps, before the queued work of either has begun.
    // Each tap holds the login it was made under and gives up once that is gone.
    logIn({ id: 4712 });
    await Promise.all(taps);
  });
  expect(server.watchlist()).toEqual([27]);
});

it('sends a tap at once while the client takes itself for offline, and never later', async () => {
  const server = serveWatchlist([27]);
  logIn();
  onlineManager.setOnline(false);
  const result = renderFavorite();
  await act(() => result.current.toggleFavorite(5));
  expect(server.watchlist()).toEqual([27, 5]);
  // With the connection gone, the second tap fails at its read, so it never gets as far as a
  // write.
  server.answer('GET /v2/profile', noConnection());
  server.answer('POST /v2/profile/update_preferences', noConnection());
  await act(() => result.current.toggleFavorite(6));
  const sent = server.writes();
  logIn({ id: 4712 });
  // Going online is when the query client resumes paused mutations; an unchanged count shows that
  // none was left waiting to go out under the new login.
  await act(async () => onlineManager.setOnline(true));
  expect(server.writes()).toBe(sent);
});

it('goes on after a refused write', async () => {
  const server = serveWatchlist([27]);
  logIn();
  const result = renderFavorite();
  await waitFor(() => expect(result.current.favoritesIds).toEqual([27]));
  server.answer('POST /v2/profile/update_preferences', refusal('bad_schema'));
  const onAdded = jest.fn();
  await act(() => result.current.toggleFavorite(1, onAdded));
  // A refused write resolves the toggle as not saved, so neither callback runs, and the list on
  // show stays as it was.
  expect(onAdded).not.toHaveBeenCalled();
  expect(result.current.favoritesIds).toEqual([27]);
});

it('does nothing while nobody is logged in', async () => {
  const server = serveWatchlist([27]);
  const result = renderFavorite();
  await act(() => result.current.toggleFavorite(5));
  // No request at all, not even a read: the profile query needs a login too, and the toggle
  // returns before it joins the queue.
  expect(server.requests).toEqual([]);
  expect(result.current.favoritesIds).toEqual([]);
});
