/*
 * Runs the component between a scripted API and a scripted socket, and checks which frames it
 * sends as the session, the screen, the connection and the app's state change. After that it
 * pushes prices and checks what reaches the store.
 */
import { render } from '@testing-library/react-native';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useDeviceDetailsStore, useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { productsListed } from '@/data/api/products/productCatalogue';
import { ApiProviders, scriptedServer } from '@/data/api/testing/scriptedServer';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useTradeStore } from '../trade-screen/tradeStore';
import { SpotHandlerComponent } from './SpotHandlerComponent';
import { useSpotPriceStore } from './spotPriceStore';

const COINS = { BTC: 3, ETH: 4, SOL: 5, INR: 6 };

/**
 * Balances go out as texts, so the component has to convert them before it compares.
 */
const balances = (owned: Partial<typeof COINS>) => ({
  result: Object.entries(owned).map(([asset_symbol, balance]) => ({
    asset_id: COINS[asset_symbol as keyof typeof COINS],
    asset_symbol,
    balance: String(balance),
  })),
});

/**
 * The balances query is mounted here, next to the component, which only reads balances through
 * selectors.
 */
function Client() {
  useBalancesQuery({ enabled: true });
  return <SpotHandlerComponent isAppFocused={useIsAppFocused()} />;
}

/**
 * Returns a step for `follow` instead of acting at once, hence the second pair of brackets where
 * it is called directly.
 */
const show = (screen: string) => () => useDeviceDetailsStore.getState().setActiveScreenName(screen);

it('follows the selected contract in USD and every owned coin in INR, while prices are on show', async () => {
  // Of these three only ETH leads to an index: SOL has a balance of 0, and INR is the currency of
  // the prices.
  const server = scriptedServer({
    'GET /v2/wallet/balances': balances({ ETH: 0.2, SOL: 0, INR: 900 }),
  });
  productsListed([
    { id: 27, symbol: 'BTCUSD', contract_type: 'perpetual_futures', contract_unit_currency: 'BTC' },
    { id: 101, symbol: 'ETH_INR', contract_type: 'spot', underlying_asset_id: COINS.ETH },
    { id: 102, symbol: 'ETH_USDT', contract_type: 'spot', underlying_asset_id: COINS.ETH },
    { id: 103, symbol: 'SOL_INR', contract_type: 'spot', underlying_asset_id: COINS.SOL },
  ]);
  useTradeStore.getState().setProductId(27);
  show('Search')();
  const { follow, push, takeFrames } = await startScriptedSocket();
  render(<Client />, { wrapper: ApiProviders });

  const setStatus = (appStatus: string) => () => useSettingsSlice.setState({ appStatus });
  // A row without frames asserts silence. After "connect" both indices are asked for again in one
  // frame. Logging out drops the owned coin only, so "background" and "return" concern just the
  // selected contract.
  await follow(
    [
      ['start', 'subscribe v2/spot_price[.QVXBTUSD]'],
      ['log in', 'subscribe v2/spot_price[.QVETHINR]'],
      ['open Home'],
      ['lose'],
      ['connect', 'subscribe v2/spot_price[.QVXBTUSD .QVETHINR]'],
      ['open the web view', 'unsubscribe v2/spot_price[.QVXBTUSD .QVETHINR]'],
      ['open Home', 'subscribe v2/spot_price[.QVXBTUSD .QVETHINR]'],
      ['maintenance starts', 'unsubscribe v2/spot_price[.QVXBTUSD .QVETHINR]'],
      ['maintenance ends', 'subscribe v2/spot_price[.QVXBTUSD .QVETHINR]'],
      ['log out', 'unsubscribe v2/spot_price[.QVETHINR]'],
      ['background', 'unsubscribe v2/spot_price[.QVXBTUSD]'],
      ['return', 'subscribe v2/spot_price[.QVXBTUSD]'],
    ],
    {
      start: () => {},
      'open Home': show('Home'),
      'open the web view': show('WEBVIEW'),
      'maintenance starts': setStatus('maintenance'),
      'maintenance ends': setStatus('live'),
    },
  );
  expect(server.requests).not.toEqual([]);
  takeFrames();

  await push({ type: 'v2/spot_price', s: '.QVETHINR', p: '2.50' });
  // A null price must leave the 2.5 in place, and the message after it is dropped for want of a
  // symbol. "2.50" is stored as "2.5" because it passes through a number.
  await push({ type: 'v2/spot_price', s: '.QVETHINR', p: null });
  await push({ type: 'v2/spot_price', p: '7' });
  expect(useSpotPriceStore.getState().spotPrice).toEqual({ '.QVETHINR': '2.5' });
});
