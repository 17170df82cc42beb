/*
 * Checks the pure functions behind the market lists: shaping tickers into items, ordering them,
 * choosing by tag, reading volumes and sorting the watchlist. The cases start from raw tickers and
 * pass them through the real formatters, so a change in the shape of an item shows up in the
 * sorting tests too.
 */
import type { RedactedTicker } from '@/data/api/tickers/useProductsRedactedTickerQuery';
import { createTagsList, filteredFuturesByTagFunc } from '../futures/useFuturesRedacted';
import { filterFavorites, parseVolume } from '../watchlist/filterFavorites';
import {
  tickerAllProductsDataFormatter,
  tickerRedactedDataFormatter,
  tickerSorter,
} from './marketListItems';

/**
 * The smallest ticker that the formatters accept, tradable and without price, tags or volume. Each
 * case adds just the fields it is about.
 */
const ticker = (more: Partial<RedactedTicker>): RedactedTicker => ({
  product_id: 27,
  symbol: 'BTCUSD',
  contract_type: 'perpetual_futures',
  product_trading_status: 'operational',
  ...more,
});

it.each<[string, Partial<RedactedTicker>, object]>([
  [
    'a future',
    { close: 96010.5, ltp_change_24h: '1.634', turnover_usd: '$1.23B', tags: ['layer_1', 'New'] },
    { symbol: 'BTCUSD', price: '96010.5', volume: '$1.23B', dailyPriceChange: '1.63', expiry: '' },
  ],
  ['a contract without a trade', {}, { price: '-', volume: '-', dailyPriceChange: null, oi: '-' }],
  ['the text 0 as a change', { ltp_change_24h: '0' }, { dailyPriceChange: '0' }],
  ['the number 0 as none', { ltp_change_24h: 0 }, { dailyPriceChange: null }],
  [
    'a call',
    { symbol: 'C-BTC-96000-080127', contract_type: 'call_options', oi_value_usd: '$6.08M' },
    { symbol: 'C-BTC-96000', rawSymbol: 'C-BTC-96000-080127', expiry: '08 Jan', oi: '$6.08M' },
  ],
  [
    'a MOVE option',
    { symbol: 'M-BTC-96000-241226', contract_type: 'move_options' },
    { symbol: 'M-BTC', description: '96000-241226' },
  ],
  [
    'a MOVE option with a short symbol',
    { symbol: 'M-BTC-96000', contract_type: 'move_options' },
    { symbol: 'M-BTC-96000', description: 'M-BTC-96000' },
  ],
])('shapes %s', (_name, row, expected) => {
  // `toMatchObject` compares the named fields only, so a case may leave out the rest of the item.
  expect(tickerAllProductsDataFormatter([ticker(row)])).toMatchObject([expected]);
});

it('puts what cannot be traded as usual last, and keeps the order otherwise', () => {
  const rows = ['operational', 'halted', 'operational', 'disrupted_post_only'].map(
    (product_trading_status, index) => ticker({ product_id: index, product_trading_status }),
  );
  // Tradable contracts rank 0 and all others 1, whatever their status. Products 0 and 2 come
  // first, then 1 and 3, each pair in its former order because the sort is stable.
  const sorted = tickerSorter(tickerRedactedDataFormatter(rows));
  expect(sorted.map(({ productId }) => productId)).toEqual([0, 2, 1, 3]);
});

it('offers the tags that contracts have, and finds the contracts by them', () => {
  const tickers = [
    ticker({ symbol: 'A', tags: ['meme', 'New'] }),
    ticker({ symbol: 'B', tags: ['defi'] }),
    ticker({ symbol: 'C', tags: undefined }),
  ];
  const symbolsWith = (tag: string) =>
    filteredFuturesByTagFunc(tickers, tag).map(({ symbol }) => symbol);
  // Tags keep the spelling and order of their first appearance, after `all`.
  expect(createTagsList(tickers)).toEqual(['all', 'meme', 'New', 'defi']);
  expect(createTagsList([])).toEqual([]);
  expect(symbolsWith('all')).toEqual(['A', 'B', 'C']);
  // Contract A is tagged `New` with a capital, and the tag `new` finds it because that one is
  // compared in lowercase and by part of the word.
  expect(symbolsWith('new')).toEqual(['A']);
  expect(symbolsWith('defi')).toEqual(['B']);
});

it.each([
  ['$900K', 900_000],
  [' $1.5M ', 1_500_000],
  ['2b', 2e9],
  ['$12.50', 12.5],
  ['-', 0],
  [undefined, 0],
  [7, 7],
])('reads the volume %p', (volume, expected) => {
  expect(parseVolume(volume)).toBe(expected);
});

it('sorts the watchlist by what its columns show', () => {
  const rows = tickerAllProductsDataFormatter([
    ticker({ product_id: 1, close: '9', turnover_usd: '$1.5M', ltp_change_24h: '-2' }),
    ticker({ product_id: 2, close: '10', turnover_usd: '$900K' }),
    ticker({ product_id: 3, close: '100', turnover_usd: '$5' }),
  ]);
  // Product 3 is no favourite and favourite 99 has no row, so neither may appear.
  const ids = (key?: string, direction?: string) =>
    filterFavorites([2, 1, 99], rows, key, direction).map(({ productId }) => productId);
  // Unsorted, the order is that of the rows, 1 before 2, and not that of the favourites.
  expect(ids()).toEqual([1, 2]);
  // As text, 10 would come before 9; the prices must be compared as numbers.
  expect(ids('price', 'ascending')).toEqual([1, 2]);
  // 900K is less than 1.5M although 900 is the larger figure, so the suffix has to count.
  expect(ids('vol', 'ascending')).toEqual([2, 1]);
  // Product 2 has no known change and still stands above the -2 of product 1.
  expect(ids('chg', 'descending')).toEqual([2, 1]);
});
