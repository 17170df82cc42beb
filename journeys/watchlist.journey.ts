/*
 * Follows a contract onto the watchlist and off it again, with one refusal by the exchange on the
 * way. Each step is checked twice: in the lists on the page, and in the favorites that the sandbox
 * keeps for the user.
 */
import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { openMarkets } from './marketsScreen';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  await openMarkets(client.page);
});
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId);
const rowOf = (list: string, symbol: string) =>
  part(list).getByTestId('contract-card').filter({ hasText: symbol });
const favorites = () =>
  userForSignIn(client.sandbox.world, DEMO_EMAIL)?.profile.preferences.favorites;

it('keeps a contract from its star to its removal, and all others when the exchange refuses', async () => {
  const { page, sandbox } = client;
  const star = (list: string, symbol: string) =>
    rowOf(list, symbol).getByTestId('add-to-favorite/iconButton');
  const before = favorites() ?? [];

  // Refuses one request only, so the same tap succeeds the second time.
  sandbox.control.refuse({ path: '/v2/profile/update_preferences', times: 1, status: 503 });
  await star('futures-table', 'ETHUSD').first().tap();
  await part('toast-title').filter({ hasText: 'Error' }).waitFor();
  expect(favorites()).toEqual(before);
  await star('futures-table', 'ETHUSD').first().tap();
  await page.getByText('ETHUSD added to Watchlist').waitFor();
  // The new entry comes last and those before it keep their order.
  expect(favorites()).toEqual([...before, expect.any(Number)]);

  await part('MarketsWatchListTab-tab-label').tap();
  await star('watch-list-table', 'ETHUSD').tap();
  await page.getByText('ETHUSD removed from Watchlist').waitFor();
  await rowOf('watch-list-table', 'ETHUSD').waitFor({ state: 'detached' });
  // Another contract's row has to stay, so emptying the whole list would not pass.
  await rowOf('watch-list-table', 'BTCUSD').waitFor();
  expect(favorites()).toEqual(before);
  // The browser reports the refusal from above as a fault; it is taken out here because the check
  // after each test accepts none.
  client.faults = client.faults.filter((fault) => !fault.includes('503'));
});
