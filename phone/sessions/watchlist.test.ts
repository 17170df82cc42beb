/*
 * Stars a contract in the markets list and takes the star away in the watchlist, comparing the
 * user's favorites in the exchange's world after each step.
 */
import assert from 'node:assert';
import { DEMO_EMAIL, userForSignIn } from '../../sandbox/world/users';
import { logIn, session } from '../session';

/** The last row of its list, which the finger finds first. */
const ETH_FUTURE = 42;

session('a starred contract comes into the watchlist, and goes again', {}, async (phone) => {
  const { world } = phone.exchange;
  const symbol = world.market.contracts.find(({ id }) => id === ETH_FUTURE)?.symbol ?? '';
  // Looked up anew at each call, so it shows what the exchange holds at that moment.
  const favorites = () => userForSignIn(world, DEMO_EMAIL)?.profile.preferences.favorites ?? [];
  const before = favorites();

  await logIn(phone);
  await phone.press('Markets');
  await phone.press('add-to-favorite/iconButton');
  await phone.see(`${symbol} added to Watchlist`);
  // The new one must come last, behind those already there.
  assert.deepEqual(favorites(), [...before, ETH_FUTURE]);

  await phone.press('MarketsWatchListTab-tab-label');
  await phone.see(symbol);
  await phone.press('add-to-favorite/iconButton');
  await phone.see(`${symbol} removed from Watchlist`);
  await phone.gone(symbol);
  assert.deepEqual(favorites(), before);
});
