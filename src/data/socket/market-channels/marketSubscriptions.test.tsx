/*
 * Follows one contract's trades through a change of focus and a change of contract. Trades that
 * are shown collect in an array, which `reset` empties, so its contents tell when the subscription
 * kept or cleared them. The frames sent are compared along the way.
 */
import { renderHook } from '@testing-library/react-native';
import type { SocketMessage } from '../connection/socketFrames';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useAllTradesSubscription } from './marketSubscriptions';

it('shows the trades of one contract, and clears them when another is chosen', async () => {
  const { follow, push, wait } = await startScriptedSocket();
  const shown: unknown[] = [];
  const options = (symbol: string, isAppFocused = true) => ({
    symbols: [symbol],
    enabled: true,
    isAppFocused,
    updater: (message: SocketMessage) => shown.push(message.price),
    // Empties the array in place, because the updater and the expectations share it.
    reset: () => {
      shown.length = 0;
    },
  });
  const { rerender } = renderHook(useAllTradesSubscription, { initialProps: options('BTCUSD') });
  const trade = (symbol: string, price: number) => push({ type: 'all_trades', symbol, price });

  // The snapshot carries no symbol and is let through by its type; a single trade must match the
  // followed symbol, so the ETHUSD one is dropped.
  await push({ type: 'all_trades_snapshot', price: 1 });
  await trade('BTCUSD', 2);
  await trade('ETHUSD', 3);
  // Updates wait for the next animation frame, so the array is read after a pause.
  await wait(20);
  expect(shown).toEqual([1, 2]);

  const steps = {
    start: () => {},
    'leave the app': () => rerender(options('BTCUSD', false)),
    'come back': () => rerender(options('BTCUSD')),
    'choose another': () => rerender(options('ETHUSD')),
  };
  await follow(
    [
      ['start', 'subscribe all_trades[BTCUSD]'],
      ['leave the app', 'unsubscribe all_trades[BTCUSD]'],
      ['come back', 'subscribe all_trades[BTCUSD]'],
    ],
    steps,
  );
  // Losing focus withdraws the subscription without calling `reset`, so the trades stay on show.
  expect(shown).toEqual([1, 2]);

  // This trade may still be waiting for its frame when the contract changes. Shown before the
  // change, it is cleared by `reset`; after it, the updater finds another symbol followed and
  // drops it. The array ends empty either way.
  await trade('BTCUSD', 4);
  await follow(
    [['choose another', 'unsubscribe all_trades[BTCUSD]', 'subscribe all_trades[ETHUSD]']],
    steps,
  );
  await wait(20);
  expect(shown).toEqual([]);
});
