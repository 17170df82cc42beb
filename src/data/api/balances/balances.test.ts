/*
 * Runs the balance hooks and the feed updater on the shared query client, with a scripted server
 * for the replies. The first tests work straight on the cache and look at what an update leaves
 * there. The later ones log in, mount the fetching queries beside the hooks under test, and wait
 * for the replies before they read results. Asset ids tie the fixtures together: the products
 * point to 2 and 3, which the assets and the balances describe.
 */
import { act, waitFor } from '@testing-library/react-native';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { queryClient } from '../cache/queryClient';
import { spotProducts } from '../products/productCatalogue';
import { useProductsRedactedQuery } from '../products/useProductsRedactedQuery';
import { logIn, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import type { BalancesReply, BalanceUpdate } from './balanceUpdates';
import { useBalancesQuery } from './useBalancesQuery';
import { balanceQueryCacheUpdater } from './useBalancesQueryUpdater';
import { useBalancesSelectors } from './useBalancesSelectors';
import { useSelectedProductBalance } from './useSelectedProductBalance';

/**
 * USD has no priority and so counts as 0, which puts it before INR (1), ETH (2) and BTC (3) in the
 * sorted list.
 */
const ASSETS = [
  { id: 1, symbol: 'USD', precision: 4, minimum_precision: 2 },
  { id: 2, symbol: 'INR', precision: 2, minimum_precision: 2, sort_priority: 1 },
  { id: 3, symbol: 'BTC', precision: 8, minimum_precision: 4, sort_priority: 3 },
  { id: 4, symbol: 'ETH', precision: 8, minimum_precision: 4, sort_priority: 2 },
];
/**
 * Out of display order on purpose of the sorting test. DOGE has id 9, which no asset carries, and
 * the full list expected below lacks it. The two USD amounts differ, so a getter that reads the
 * wrong field is noticed.
 */
const BALANCES = [
  { asset_id: 3, asset_symbol: 'BTC', balance: '0.5', available_balance: '0.4' },
  { asset_id: 9, asset_symbol: 'DOGE', balance: '1000' },
  { asset_id: 2, asset_symbol: 'INR', balance: '8850' },
  { asset_id: 4, asset_symbol: 'ETH', balance: '2' },
  {
    asset_id: 1,
    asset_symbol: 'USD',
    balance: '2500.456',
    available_balance: '1441.6',
    trading_fee_credit: '12.5',
  },
];

/**
 * Settles in asset 3, so isolated margin draws on BTC while cross margin draws on USD.
 */
const FUTURE = {
  id: 27,
  symbol: 'BTCUSD',
  contract_type: 'perpetual_futures',
  settling_asset_id: 3,
};
const SPOT = {
  id: 401,
  symbol: 'BTC_INR',
  contract_type: 'spot',
  underlying_asset_id: 3,
  quoting_asset_id: 2,
};

/**
 * An `undefined` meta takes the default too, which lets a test set the margin mode alone.
 */
const serve = (meta: BalancesReply['meta'] = { net_equity: '2790.8' }, marginMode = 'cross') =>
  scriptedServer({
    'GET /v2/assets': { result: ASSETS },
    'GET /v2/wallet/balances': { result: BALANCES, meta },
    'GET /v2/profile': { result: { id: 4711, margin_mode: marginMode } },
    'GET /v2/products/redacted': { result: [FUTURE, SPOT] },
  });

// The catalogue outlives the cache.
afterEach(() => {
  // Empties the array in place, so whoever holds the same array sees it empty as well.
  spotProducts.length = 0;
});

describe('updates of the live feed', () => {
  const usd = { asset_id: 1, asset_symbol: 'USD', balance: '100', order_margin: '5' };
  const btc = { asset_id: 3, asset_symbol: 'BTC', balance: '1' };
  // Shared by the cases, so an updater that wrote into it would carry one case's change into the
  // next.
  const cached = { meta: { net_equity: '150', robo_trading_equity: '50' }, result: [usd, btc] };

  // Each case holds a name, the update and the whole entry expected afterwards. A robo equity told
  // as the number 12.5 is stored as the string '12.5'. Asset 8 has no row, yet its update still
  // sets the equity of the account to '60'.
  it.each<[string, BalanceUpdate, BalancesReply]>([
    [
      'change what they name and leave other fields and wallets alone',
      { asset_id: 1, balance: '90', robo_trading_equity: 12.5 },
      {
        meta: { net_equity: '150', robo_trading_equity: '12.5' },
        result: [{ ...usd, balance: '90' }, btc],
      },
    ],
    [
      'keep the robo equity that they do not tell',
      { asset_id: 3, balance: '2' },
      { ...cached, result: [usd, { ...btc, balance: '2' }] },
    ],
    ['keep it when it is null', { asset_id: 8, robo_trading_equity: null }, cached],
    ['keep a balance that comes empty', { asset_id: 1, balance: undefined }, cached],
    [
      'add no wallet',
      { asset_id: 8, balance: '7', robo_trading_equity: '60' },
      { ...cached, meta: { net_equity: '150', robo_trading_equity: '60' } },
    ],
  ])('%s', (_name, update, expected) => {
    // No hook is mounted here, so the invalidation that asset 8 sets off marks the entry and sends
    // no request.
    queryClient.setQueryData([CACHE_KEYS.BALANCES], cached, { updatedAt: 1000 });
    balanceQueryCacheUpdater(queryClient, update);
    expect(queryClient.getQueryData([CACHE_KEYS.BALANCES])).toEqual(expected);
    // Still due for the next fetch, which brings what no update tells.
    expect(queryClient.getQueryState([CACHE_KEYS.BALANCES])?.dataUpdatedAt).toBe(1000);
  });

  it('are dropped until there are balances', () => {
    balanceQueryCacheUpdater(queryClient, { asset_id: 1, balance: '90' });
    // The updater function returns `undefined` for a missing entry, and `setQueryData` then
    // creates none.
    expect(queryClient.getQueryData([CACHE_KEYS.BALANCES])).toBeUndefined();
  });
});

it('fetches the balances again for a wallet that they lack, once for each', async () => {
  const server = serve();
  // Returns the count since the server was set up, not the requests that these updates caused.
  const requestsAfter = async (...assetIds: number[]) => {
    act(() => {
      // An update with nothing but an id changes no field; what counts is whether the cached list
      // has a row for it.
      for (const asset_id of assetIds) balanceQueryCacheUpdater(queryClient, { asset_id });
    });
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    return server.requestsTo('GET /v2/wallet/balances').length;
  };
  // Leaves out the first row, BTC, so that asset 3 is a wallet the cache lacks.
  server.answer('GET /v2/wallet/balances', { result: BALANCES.slice(1) });
  await renderBalances();
  // Both wallets have rows, so the count stays at the one request of the first load.
  expect(await requestsAfter(1, 2)).toBe(1);
  // The first bitcoin
  server.answer('GET /v2/wallet/balances', { result: BALANCES });
  expect(await requestsAfter(3)).toBe(2);
  expect(queryClient.getQueryData([CACHE_KEYS.BALANCES])).toMatchObject({ result: BALANCES });
  // One that the exchange never lists
  expect(await requestsAfter(77)).toBe(3);
  // 77 is already noted as missed and 3 has its row by now, so neither asks again.
  expect(await requestsAfter(77, 3)).toBe(3);
});

/**
 * Mounts the query that fetches beside the selectors, which merely watch the cache. Products stay
 * unloaded until a test calls `loadProducts`.
 */
const renderBalances = async (vanillaSettlingAsset?: string) => {
  logIn();
  const { result } = renderWithApi(() => {
    useBalancesQuery({ enabled: true });
    const { refetch: loadProducts } = useProductsRedactedQuery({ enabled: false });
    return { ...useBalancesSelectors({ vanillaSettlingAsset }), loadProducts };
  });
  // The first row has its asset once both the balances and the assets have arrived.
  await waitFor(() => expect(result.current.balanceWithAsset[0]?.asset).toBeDefined());
  return result;
};

it('shows the USD wallet alone unless all are asked for', async () => {
  serve();
  const { current } = await renderBalances();
  expect(current.allBalances.map((row) => row.asset_symbol)).toEqual(['USD']);
  // By symbol comes the whole balance, 2500.456; by id comes `available_balance`, 1441.6.
  expect(current.getAvailableBalanceBySymbol('USD')).toBe('2500.456');
  expect(current.getAvailableBalanceByAssetId(1)).toBe('1441.6');
  expect(current.getBalanceBySymbol('BTC')).toBeUndefined();
  expect(current.getTradingFeeCreditBySymbol('USD')).toBe(12.5);
  // BTC is not in the short list, so there is no row to read and the credit becomes 0.
  expect(current.getTradingFeeCreditBySymbol('BTC')).toBe(0);
  expect([current.netEquity, current.roboTradingNetEquity]).toEqual([2790.8, 0]);
});

it('lists all wallets in order, and prices coins in rupees once their products arrive', async () => {
  serve({ net_equity: '' });
  const result = await renderBalances('USDT');
  const symbols = result.current.allBalances.map((row) => row.asset_symbol);
  expect(symbols).toEqual(['USD', 'INR', 'ETH', 'BTC']);
  expect(result.current.netEquity).toBe(0);

  // Reads `result.current` anew at each call, so that `waitFor` sees later draws.
  const pricedBy = () => result.current.spotProductsWithBalances.map(({ index }) => index);
  expect(pricedBy()).toEqual(['INR']);
  void result.current.loadProducts();
  // BTC joins through the product BTC_INR. ETH has no rupee product here and stays out.
  await waitFor(() => expect(pricedBy()).toEqual(['.QVXBTINR', 'INR']));
});

// The last three columns are the symbol, the rounded balance and the same with separators. USD
// rounds 2500.456 to 2 decimals, giving 2500.46, while BTC keeps 8.
it.each([
  ['cross margin', 'cross', FUTURE.id, 'buy', 'USD', '2500.46', '2,500.46'],
  ['isolated margin', 'isolated', FUTURE.id, 'buy', 'BTC', '0.50000000', '0.50000000'],
  ['spot buy', 'cross', SPOT.id, 'buy', 'INR', '8850.00', '8,850.00'],
  ['spot sell', 'cross', SPOT.id, 'sell', 'BTC', '0.50000000', '0.50000000'],
])('draws an order on the right wallet: %s', async (_name, mode, productId, side, ...expected) => {
  serve(undefined, mode);
  logIn();
  const { result } = renderWithApi(() => {
    useBalancesQuery({ enabled: true });
    useProductsRedactedQuery();
    return useSelectedProductBalance(productId, side);
  });
  // Balances, assets, products and profile arrive by separate requests, so the three values are
  // compared together until they settle.
  await waitFor(() => {
    const { balanceSymbol, roundedBalance, roundedFormattedBalance } = result.current;
    expect([balanceSymbol, roundedBalance, roundedFormattedBalance]).toEqual(expected);
  });
});
