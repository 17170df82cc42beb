import { onlineManager } from '@tanstack/react-query';
import { act, render } from '@testing-library/react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { lineChanged } from '@/data/api/cache/onlineFlag';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { ports } from '@/data/api/ports';
import { productsListed } from '@/data/api/products/productCatalogue';
import { ApiProviders, scriptedServer } from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { SocketHandlers } from './SocketHandlers';

const BTCUSD = {
  id: 27,
  symbol: 'BTCUSD',
  contract_type: 'perpetual_futures',
  contract_unit_currency: 'BTC',
  spot_index_id: 51,
};

const STATUS = 'second: subscribe system_status';
/** A line that may have died is asked for a sign of life. */
const ASKS_WHETHER_ALIVE = STATUS;
const PRODUCTS = 'subscribe v2/product_updates[all]';
const LAST_PRICES = 'second: subscribe web_ltp[top4]';
const SPOT_PRICES = 'subscribe v2/spot_price[.QVXBTUSD]';
const MARK_PRICES = 'subscribe mark_price[MARK:BTCUSD]';
const TICKERS = 'subscribe v2/ticker[ETHUSD BTCUSD XRPUSD SOLUSD]';
const MARKET = [STATUS, PRODUCTS, LAST_PRICES, SPOT_PRICES, MARK_PRICES, TICKERS];

const CROSS_ACCOUNT =
  'subscribe positions[all] orders[all] margins user_product cross_margin multi_collateral';
const NOTICES = 'subscribe trading_notifications[all] v2/user_trades[all]';

const endOf = (frame: string) => frame.replace('subscribe', 'unsubscribe');
/** The other channels only stop listening. */
const UNFOCUSED = [LAST_PRICES, SPOT_PRICES, MARK_PRICES, TICKERS].map(endOf);

async function openHome() {
  productsListed([BTCUSD]);
  scriptedServer({
    'GET /v2/products/redacted': { result: [BTCUSD] },
    'GET /v2/spot_indices': { result: [{ id: 51, symbol: '.QVXBTUSD' }] },
    'GET /v2/profile': { result: { margin_mode: 'cross' } },
  });
  useDeviceDetailsStore.getState().setActiveScreenName(MAIN_STACK.HOME);
  const script = await startScriptedSocket();
  const mount = async () => {
    const hub = render(<SocketHandlers />, { wrapper: ApiProviders });
    await script.settle();
    return hub;
  };
  const hub = await mount();
  expect(script.takeFrames().sort()).toEqual([...MARKET].sort());
  return { ...script, mount, hub };
}

it('lets queries go out while a feed is open, also when the internet was not found', async () => {
  const { hub } = await openHome();
  lineChanged({ isInternetFound: false });
  expect(onlineManager.isOnline()).toBe(true);
  hub.unmount();
  expect(onlineManager.isOnline()).toBe(false);
  lineChanged({ isInternetFound: true });
});

it('keeps the channels of a session through every change', async () => {
  const { follow } = await openHome();
  await follow([
    ['log in', 'token-auth token-1', CROSS_ACCOUNT, NOTICES],
    ['interrupt'],
    ['return'],
    ['background', 'unauth', ...UNFOCUSED, endOf(CROSS_ACCOUNT)],
    ['return', ASKS_WHETHER_ALIVE, 'token-auth token-1', ...MARKET, CROSS_ACCOUNT, NOTICES],
    ['offline', 'unauth', ...UNFOCUSED, endOf(CROSS_ACCOUNT)],
    ['online', ASKS_WHETHER_ALIVE, 'token-auth token-1', ...MARKET, CROSS_ACCOUNT, NOTICES],
    [
      'portfolio margin',
      'unsubscribe cross_margin multi_collateral',
      'subscribe positions[all] orders[all] margins user_product portfolio_margins',
    ],
    [
      'log out',
      'unauth',
      'unsubscribe positions[all] orders[all] margins user_product portfolio_margins',
    ],
  ]);
});

it('subscribes everything once on a new socket, the account after its login', async () => {
  const { follow, steps, takeFrames } = await openHome();
  await follow([['log in', 'token-auth token-1', CROSS_ACCOUNT, NOTICES], ['lose']]);

  await steps.connect();
  const frames = takeFrames();
  expect([...frames].sort()).toEqual(
    ['unauth', 'token-auth token-1', ...MARKET, CROSS_ACCOUNT, NOTICES].sort(),
  );
  expect(frames.slice(-3)).toEqual(['token-auth token-1', CROSS_ACCOUNT, NOTICES]);
});

it('takes down trade notices with the login, and every notice with the native screens', async () => {
  const { follow, push, settle } = await openHome();
  await follow([['log in', 'token-auth token-1', CROSS_ACCOUNT, NOTICES]]);
  const info = jest.spyOn(ports.toast, 'info');
  const dismiss = jest.spyOn(ports.toast, 'dismiss');
  await push({ type: 'v2/user_trades', i: 27, sy: 'BTCUSD', s: 'buy', S: 1, p: '1', R: 'fill' });

  // One of the other notices may tell that the login has ended.
  await follow([['log out', 'unauth', endOf(CROSS_ACCOUNT)]]);
  expect(dismiss.mock.calls).toEqual([[info.mock.lastCall?.[0].id]]);

  act(() => useDeviceDetailsStore.getState().setActiveScreenName(MAIN_STACK.WEBVIEW));
  await settle();
  expect(dismiss.mock.calls.slice(1)).toEqual([[]]);
});

it('counts positions as unknown from the moment nobody looks, also when logged out', async () => {
  const { follow } = await openHome();
  usePrivateChannelsStore.getState().setIsPositionSnapshotReceived(true);
  await follow([['background', ...UNFOCUSED]]);
  expect(usePrivateChannelsStore.getState().isPositionSnapshotReceived).toBe(false);
});

it('leaves no socket open when it ends, and starts anew when it is mounted again', async () => {
  const { hub, mount, settle, server, takeFrames, follow } = await openHome();
  await follow([['log in', 'token-auth token-1', CROSS_ACCOUNT, NOTICES]]);
  hub.unmount();
  await settle();
  expect(takeFrames().sort()).toEqual(
    ['unauth', ...[...MARKET, CROSS_ACCOUNT, NOTICES].map(endOf)].sort(),
  );
  expect(server.openConnections()).toEqual([]);

  await mount();
  expect(takeFrames().slice(-3)).toEqual(['token-auth token-1', CROSS_ACCOUNT, NOTICES]);
  await follow([['offline', 'unauth', ...UNFOCUSED, endOf(CROSS_ACCOUNT)], ['lose']]);
  server.newConnections = 'accepted';
  await follow([['online', 'token-auth token-1', ...MARKET, CROSS_ACCOUNT, NOTICES]]);
});
