/*
 * Renders the mark price handler against a scripted socket and drives it through the real stores.
 * The first test changes positions, screen, focus and login, and compares the frames sent at each
 * step. The second pushes prices and counts how often readers of single contracts are drawn.
 */
import { render, renderHook } from '@testing-library/react-native';
import { useDeviceDetailsStore, useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { ApiProviders, scriptedServer } from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useTradeStore } from '../trade-screen/tradeStore';
import { MarkPriceHandlerComponent } from './MarkPriceHandlerComponent';
import { useMarkPrice, useMarkPriceStore } from './markPriceStore';

const ids: Record<string, number> = { BTCUSD: 27, ETHUSD: 28, SOLUSD: 29 };

/**
 * Replaces the positions by a snapshot with one of size 1 for each symbol; without symbols it
 * empties them.
 */
const hold =
  (...symbols: string[]) =>
  () =>
    usePrivateChannelsStore.getState().setPositions({
      type: 'positions',
      action: 'snapshot',
      result: symbols.map((symbol) => ({
        product_id: ids[symbol] ?? 0,
        product_symbol: symbol,
        size: 1,
      })),
    });
const show = (screen: string) => () => useDeviceDetailsStore.getState().setActiveScreenName(screen);

function Handler() {
  return <MarkPriceHandlerComponent isAppFocused={useIsAppFocused()} />;
}

/**
 * The stores outlive a single test, so they are put in a known state before the handler renders.
 * With nothing held and BTCUSD selected, the first frame names BTCUSD alone.
 */
async function start() {
  scriptedServer();
  hold()();
  useMarkPriceStore.getState().resetMarkPrice();
  useTradeStore.getState().setSymbol('BTCUSD');
  show('Home')();
  const socket = await startScriptedSocket();
  render(<Handler />, { wrapper: ApiProviders });
  return socket;
}

it('follows the selected contract and the held ones, and tells the exchange only what changed', async () => {
  const { follow } = await start();
  // BTCUSD is selected throughout, so holding it as well adds no frame, and giving up ETHUSD for
  // SOLUSD leaves it untouched. A reconnect names the whole list again. Logging out drops the held
  // contracts, which leaves BTCUSD followed and withdraws SOLUSD.
  await follow(
    [
      ['start', 'subscribe mark_price[MARK:BTCUSD]'],
      ['log in'],
      ['hold ETH and BTC', 'subscribe mark_price[MARK:ETHUSD]'],
      [
        'hold SOL and BTC',
        'unsubscribe mark_price[MARK:ETHUSD]',
        'subscribe mark_price[MARK:SOLUSD]',
      ],
      ['lose'],
      ['connect', 'subscribe mark_price[MARK:SOLUSD MARK:BTCUSD]'],
      ['open Account', 'unsubscribe mark_price[MARK:SOLUSD MARK:BTCUSD]'],
      ['open Home', 'subscribe mark_price[MARK:SOLUSD MARK:BTCUSD]'],
      ['background', 'unsubscribe mark_price[MARK:SOLUSD MARK:BTCUSD]'],
      ['return', 'subscribe mark_price[MARK:SOLUSD MARK:BTCUSD]'],
      ['log out', 'unsubscribe mark_price[MARK:SOLUSD]'],
    ],
    {
      start: () => {},
      'hold ETH and BTC': hold('ETHUSD', 'BTCUSD'),
      'hold SOL and BTC': hold('SOLUSD', 'BTCUSD'),
      'open Account': show('Account'),
      'open Home': show('Home'),
    },
  );
});

it('writes a burst of prices once, and redraws only who shows one of them', async () => {
  const { push, wait } = await start();
  const drawn = { BTCUSD: 0, ETHUSD: 0 };
  for (const symbol of ['BTCUSD', 'ETHUSD'] as const) {
    renderHook(() => {
      // Counts renders; the first one, at mount, is included.
      drawn[symbol] += 1;
      return useMarkPrice(ids[symbol] ?? 0, (entry) => entry?.mark_price);
    });
  }
  // Both arguments are `unknown` so that unusable ids and prices can be pushed too.
  const price = (product_id: unknown, text: unknown) =>
    push({ type: 'mark_price', product_id, price: text, best_ask: '2', best_bid: '1' });

  await price(27, '96000');
  for (const text of ['96001', '96002', '96003']) await price(27, text);
  // Ids 0 and undefined turn into 0 and NaN, which the subscription drops. Id 29 is valid, so its
  // entry is written although the text `none` becomes NaN.
  await price(0, '5');
  await price(undefined, '5');
  await price(29, 'none');
  await wait(100);

  // BTCUSD is drawn at mount and for two writes, though four prices came for it. No price came for
  // id 28, so ETHUSD keeps its first draw even though 27 and 29 were written.
  expect(drawn).toEqual({ BTCUSD: 3, ETHUSD: 1 });
  expect(useMarkPriceStore.getState().markPrice).toEqual({
    27: { mark_price: 96003, best_ask: '2', best_bid: '1' },
    29: { mark_price: Number.NaN, best_ask: '2', best_bid: '1' },
  });
});
