import { act, waitFor } from '@testing-library/react-native';
import { logIn, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import {
  newProductsConfig,
  topGainers,
  useFuturesMarketQuery,
  useOptionsMarketQuery,
} from './marketQueries';
import { type MarketRow, processMarketsQueryData } from './marketRows';
import { useRecentSearchQuery, useSearchQuery } from './searchQueries';

const future = (symbol: string, more: Partial<MarketRow> = {}): MarketRow => ({
  symbol,
  contract_type: 'perpetual_futures',
  product_id: 27,
  ...more,
});
const symbolsOf = (rows?: readonly MarketRow[]) => rows?.map(({ symbol }) => symbol);

it.each([
  [
    'a future',
    future('BTCUSD', {
      price: '96010',
      price_change: 1.6,
      short_description: 'Bitcoin Perpetual',
      turnover_usd: 1_233_638_400,
      tags: ['new'],
    }),
    {
      showNewTag: true,
      leftColumn: { title: 'BTCUSD', description: 'Bitcoin Perpetual' },
      centerColumn: { title: '$96010', description: '$1.23B' },
      rightColumn: { value: 1.6, isNegative: false, badgeColor: 'positive' },
    },
  ],
  [
    'a future with little to tell',
    future('XRPUSD', { price: '0', contract_unit_currency: 'XRP' }),
    {
      showNewTag: false,
      leftColumn: { title: 'XRPUSD', description: 'XRP Perpetual' },
      centerColumn: { title: '-', description: '$0.00' },
      rightColumn: { value: 0, isNegative: false, badgeColor: 'positive' },
    },
  ],
  [
    'an option that fell',
    future('C-BTC-96000-300126', { contract_type: 'call_options', price_change: '-2.5' }),
    {
      leftColumn: { title: 'C-BTC-96000', description: '' },
      rightColumn: { value: -2.5, isNegative: true, badgeColor: 'negative' },
    },
  ],
])('shapes %s', (_name, row, expected) => {
  expect(processMarketsQueryData({ result: [row] })).toMatchObject([{ ...row, ...expected }]);
});

it('tells the open interest in a list ranked by it', () => {
  const [row] = processMarketsQueryData(
    { result: [future('A', { oi_usd: '1500' })] },
    'highest_oi',
  );
  expect(row?.leftColumn.description).toBe('$1.5K');
  expect(processMarketsQueryData({}, 'highest_oi')).toEqual([]);
});

it('sorts the rows at hand: futures falling by volume, options only when asked to', async () => {
  const result = [
    future('B', { turnover_usd: '9', price_change: 3, oi_usd: '20' }),
    future('A', { turnover_usd: '10', price_change: -1, oi_usd: '3' }),
    future('C', { price_change: 2, oi_usd: '100' }),
  ];
  const server = scriptedServer({
    'GET /v2/market/futures': { result },
    'GET /v2/market/options': { result },
  });
  const { result: view, rerender } = renderWithApi(
    ({ activeSortKey, sortDirection }: { activeSortKey?: string; sortDirection?: string }) => {
      const sortConfig = { activeSortKey, sortDirection };
      const list = { filterBy: 'highest_volume', sortConfig };
      return {
        futures: symbolsOf(useFuturesMarketQuery(list).data),
        options: symbolsOf(useOptionsMarketQuery({ ...list, symbol: 'BTC' }).data),
      };
    },
    {},
  );
  await waitFor(() =>
    expect(view.current).toEqual({ futures: ['A', 'B', 'C'], options: ['B', 'A', 'C'] }),
  );
  rerender({ activeSortKey: 'oi' });
  expect(view.current).toEqual({ futures: ['C', 'B', 'A'], options: ['A', 'B', 'C'] });
  rerender({ activeSortKey: 'contract', sortDirection: 'descending' });
  expect(view.current).toEqual({ futures: ['C', 'B', 'A'], options: ['C', 'B', 'A'] });
  expect(server.requests.map(({ query }) => query)).toEqual([
    { sort_by: 'highest_volume' },
    { sort_by: 'highest_volume', symbol: 'BTC' },
  ]);
});

it.each([
  ['highest_oi', ['C', 'B', 'A']],
  ['top_gainers', ['B', 'C', 'A']],
])('ranks the futures of %s by just that', async (filterBy, expected) => {
  const result = [
    future('A', { turnover_usd: '30', price_change: -1, oi_usd: '3' }),
    future('B', { turnover_usd: '20', price_change: 3, oi_usd: '20' }),
    future('C', { turnover_usd: '10', price_change: 2, oi_usd: '100' }),
  ];
  scriptedServer({ 'GET /v2/market/futures': { result } });
  const { result: list } = renderWithApi(() => useFuturesMarketQuery({ filterBy }));
  await waitFor(() => expect(symbolsOf(list.current.data)).toEqual(expected));
});

it('remembers the top gainers, and for good that there was nothing new', async () => {
  const ROUTE = 'GET /v2/market/futures';
  const server = scriptedServer({ [ROUTE]: { result: [...'ABCDEF'].map((id) => future(id)) } });
  const { result, rerender } = renderWithApi(
    ({ filterBy }: { filterBy: string }) => useFuturesMarketQuery({ filterBy }),
    { filterBy: 'top_gainers' },
  );
  await waitFor(() => expect(topGainers).toEqual([...'ABCDE']));
  server.answer(ROUTE, { result: [] });
  await act(() => result.current.refetch());
  expect(topGainers).toEqual([...'ABCDE']);
  expect(newProductsConfig.showNewSection).toBe(true);

  rerender({ filterBy: 'new' });
  await waitFor(() => expect(newProductsConfig.showNewSection).toBe(false));
  expect(server.requests.at(-1)?.query).toEqual({ is_new: 'true', sort_by: 'top_gainers' });
  server.answer(ROUTE, { result: [future('NEWUSD')] });
  await act(() => result.current.refetch());
  expect(newProductsConfig.showNewSection).toBe(false);
});

it('searches from two characters on, with the text as one part of the path', async () => {
  const server = scriptedServer();
  const { rerender } = renderWithApi(({ text }: { text: string }) => useSearchQuery(text), {
    text: 'a',
  });
  rerender({ text: 'a/b?' });
  await waitFor(() => expect(server.requests).toHaveLength(1));
  expect(server.requests[0]?.route).toBe('GET /v2/products/universal_search/a%2Fb%3F');
});

it('asks for recent searches once somebody is logged in', async () => {
  const server = scriptedServer({ 'GET /v2/recent_product_search': { result: ['ETHUSD'] } });
  const { result } = renderWithApi(() => useRecentSearchQuery());
  expect(result.current.fetchStatus).toBe('idle');
  logIn();
  await waitFor(() => expect(result.current.data?.result).toEqual(['ETHUSD']));
  expect(server.requests).toHaveLength(1);
});
