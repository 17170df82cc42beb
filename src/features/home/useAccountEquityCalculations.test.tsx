/*
 * Checks how the account's equity is put together from balances, positions, live prices and the
 * server's own figures. Requests are answered by a scripted server, while prices, positions and
 * the state of the socket are written straight into their stores. The tests then take away one
 * source at a time and look at which figure takes its place.
 */
import { act, waitFor } from '@testing-library/react-native';
import type { Order, Position } from '@/calculations/records';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { logIn, renderWithApi, scriptedServer } from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useSocketAuthStore } from '@/data/socket/authentication/socketAuthStore';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import { useAccountEquityCalculations } from './useAccountEquityCalculations';

const USD = { id: 1, symbol: 'USD' };
const BTC = { id: 2, symbol: 'BTC' };
const perpetual = {
  contract_type: 'perpetual_futures',
  notional_type: 'vanilla',
  contract_value: '0.001',
  tick_size: '0.5',
  settling_asset_id: USD.id,
};

// Each is 10 up at the price of the feed, and 7 by the server's last word.
const bitcoin = {
  product_id: 27,
  product_symbol: 'BTCUSD',
  size: 1,
  entry_price: '100000',
  unrealized_pnl: '7',
};
/**
 * Its product is of the type tracker: its result counts towards the equity, but it is left out of
 * positionsCount.
 */
const tracker = { ...bitcoin, product_id: 28, product_symbol: 'BTCTRACK' };

/**
 * The profile route answers through a function that reads this variable, so a test can change the
 * margin mode up to the moment of the request.
 */
let profile: { id: number; margin_mode?: string };

beforeEach(() => {
  profile = { id: 4711 };
  scriptedServer({
    'GET /v2/profile': () => ({ result: profile }),
    'GET /v2/assets': { result: [USD, BTC] },
    'GET /v2/products/redacted': {
      result: [
        { ...perpetual, id: 27, symbol: 'BTCUSD' },
        { ...perpetual, id: 28, symbol: 'BTCTRACK', contract_type: 'tracker' },
        {
          ...perpetual,
          id: 32,
          symbol: 'BTCINV',
          notional_type: 'inverse',
          contract_value: '1',
          settling_asset_id: BTC.id,
        },
        { id: 30, symbol: 'BTC_INR', contract_type: 'spot', underlying_asset_id: BTC.id },
      ],
    },
    'GET /v2/wallet/balances': {
      result: [
        { asset_id: USD.id, asset_symbol: 'USD', balance: '1000' },
        { asset_id: BTC.id, asset_symbol: 'BTC', balance: '0.001' },
      ],
      meta: { robo_trading_equity: '50' },
    },
  });
  logIn();
  // These stores are shared by all tests here, so prices and positions of the last one must go
  // first.
  useMarkPriceStore.getState().resetMarkPrice();
  usePrivateChannelsStore.setState(usePrivateChannelsStore.getInitialState());
  // Live prices count only while the socket is authenticated; the tests of the fallback undo this.
  useSocketAuthStore.getState().setIsSocketAuthenticated();
});

/**
 * Ends only when the wallet and the coin's price have both come through: 0.001 bitcoin at
 * 8,500,000 rupees is 8500 rupees, or 100 dollars at 85.
 */
async function openWith(positions: Position[]) {
  usePrivateChannelsStore.setState({ positions });
  const { result } = renderWithApi(() => {
    useProductsRedactedQuery();
    useBalancesQuery({ enabled: true });
    return useAccountEquityCalculations();
  });
  // 8500 rupees are 100 dollars while the exchange tells no rate.
  act(() => useSpotPriceStore.getState().setSpotPrice('.QVXBTINR', 8_500_000));
  await waitFor(() => expect(result.current.totalSpotWalletBalance).toBe(100));
  return result;
}

/**
 * At the default price a position of size 1 gains 0.001 × (110,000 − 100,000) = 10 dollars.
 */
const quote = (product_id: number, mark_price = 110_000) =>
  act(() =>
    useMarkPriceStore
      .getState()
      .setMarkPrice({ product_id, mark_price, best_ask: undefined, best_bid: undefined }),
  );

it('follows the market once every position has a live price, and the server until then', async () => {
  const account = await openWith([bitcoin, tracker]);
  // Only one of the two positions has a price now. The sources are not mixed: both count by the
  // server's 7, which makes 14 and not 17.
  quote(27);
  expect(account.current).toMatchObject({
    isMarkPriceAvailable: false,
    totalUnrealizedPnl: 14,
    totalEquityInUsd: 50 + 1000 + 100 + 14,
    positionsCount: 1,
  });

  quote(28);
  expect(account.current).toMatchObject({
    isMarkPriceAvailable: true,
    totalUnrealizedPnl: 20,
    totalEquityInUsd: 1170,
  });
  // 1170 dollars at 85 rupees are 99,450.
  expect(account.current.formattedInrEquity()).toBe('₹99.45K');

  // A price of 0 counts as no price, and one such position sends the whole sum back to the
  // server's figures.
  quote(27, 0);
  expect(account.current).toMatchObject({ isMarkPriceAvailable: false, totalUnrealizedPnl: 14 });
});

it('counts the result of a contract that settles in a coin at the price of that coin', async () => {
  // Carries no unrealized_pnl, so there is no figure of the server to fall back on.
  const short = { product_id: 32, product_symbol: 'BTCINV', size: -20_000, entry_price: '100000' };
  const account = await openWith([short]);
  // An inverse contract is reckoned in the coin: −20,000 × (1/100,000 − 1/125,000) = −0.04
  // bitcoin.
  quote(32, 125_000);
  // 0.04 bitcoin lost, at 100,000 dollars each.
  expect(account.current.totalUnrealizedPnl).toBeCloseTo(-4000);
  expect(account.current.totalEquityInUsd).toBeCloseTo(50 + 1000 + 100 - 4000);

  // Without a price for the coin its loss cannot be told in dollars. The total is then undefined,
  // not 0, which would look like a real result.
  act(() => useSpotPriceStore.getState().setSpotPrice('.QVXBTINR', 0));
  expect(account.current.totalUnrealizedPnl).toBeUndefined();
});

it('knows when neither the feed nor the server covers every position', async () => {
  const account = await openWith([bitcoin]);
  quote(27);
  // The price for 27 is still in its store, but without an authenticated socket the server's 7 is
  // used.
  act(() => useSocketAuthStore.getState().setIsSocketAuthFailed());
  expect(account.current).toMatchObject({
    isMarkPriceAvailable: false,
    isInvalidPositionData: false,
    totalUnrealizedPnl: 7,
  });

  // Takes the server's figure out of the position, so that neither source can value it.
  const { unrealized_pnl: _missing, ...unvalued } = bitcoin;
  act(() => usePrivateChannelsStore.setState({ positions: [unvalued] }));
  expect(account.current.isInvalidPositionData).toBe(true);
});

it('counts the open orders that the feed has listed until their total is told, also when it is none', async () => {
  const account = await openWith([]);
  act(() => usePrivateChannelsStore.setState({ openOrders: [{ id: 1 }, { id: 2 }] as Order[] }));
  expect(account.current.openOrdersCount).toBe(2);
  // A told total of 0 must win over the two listed orders; a check for a truthy count would still
  // give 2.
  act(() => usePrivateChannelsStore.setState({ openOrdersCount: 0 }));
  expect(account.current.openOrdersCount).toBe(0);
});

// Here totalTradingEquity is checked, which is the 1000 dollars of the wallet plus the result,
// without the robo trading equity of 50 and the 100 in spot.
describe('under portfolio margin', () => {
  // Its 12 differs from the 10 of the live price and the 7 of the server, so each expected sum
  // shows which source was used.
  const together = { index_symbol: 'aggregate', asset_id: USD.id, positions_upl: '12' };
  const position = { ...bitcoin, margin_mode: 'portfolio' };

  it.each([
    ['the exchange values all positions together', position, together, true, 12],
    ['each counts by its own until that value has come', position, undefined, true, 10],
    ['or when it comes empty', position, { ...together, positions_upl: undefined }, true, 10],
    [
      'so it does while the mode is changing',
      { ...position, margin_mode: 'cross' },
      together,
      true,
      10,
    ],
    ['and by the last word of the server without the feed', position, together, false, 7],
  ])('%s', async (_name, held, aggregate, isLive, result) => {
    // Must be set before openWith, which sends the requests.
    profile.margin_mode = 'portfolio';
    const account = await openWith([held]);
    quote(27);
    act(() => {
      usePrivateChannelsStore.setState({ portfolioMargin: aggregate ? { aggregate } : {} });
      if (!isLive) useSocketAuthStore.getState().setIsSocketAuthFailed();
    });
    // The margin mode comes with a request of its own, which openWith does not wait for.
    await waitFor(() => expect(account.current.totalTradingEquity).toBe(1000 + result));
  });
});
