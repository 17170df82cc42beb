/*
 * Drives the product catalogue through feed patches and list fetches, and reads it back through
 * the cached lists and the selectors. The catalogue is module state, so what one step enters is
 * still there for the next, and the steps of the long test cannot be reordered. The shorter tests
 * cover fetching at mount, recovery from a lost answer, and the numbers worked out from a
 * product's fields.
 */
import { act, waitFor } from '@testing-library/react-native';
import type { Product } from '@/calculations/records';
import { wait } from '@/calculations/values/waiting';
import { queryClient } from '../cache/queryClient';
import { late, noAnswer, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { productByIdMap } from './productCatalogue';
import { useProductQueryUpdater, useProductsRedactedQuery } from './useProductsRedactedQuery';
import { productsSelector } from './useProductsSelector';

const ROUTE = 'GET /v2/products/redacted';
const CACHED = ['products-redacted'];

/**
 * Products share index 51 unless told otherwise, which the checks on the index rely on.
 */
const future = (id: number, symbol: string, more: Partial<Product> = {}): Product => ({
  id,
  symbol,
  contract_type: 'perpetual_futures',
  spot_index_id: 51,
  ...more,
});
const btc = future(27, 'BTCUSD', { product_specs: { tags: ['layer_1'] } });
/**
 * The tag "Newly listed" matches /new/i and adds "new". The "New" below stays a tag of its own, as
 * the lookup minds case, and "layer_1" is already there from btc.
 */
const doge = future(31, 'DOGEUSD', {
  spot_index_id: 55,
  ui_config: { tags: ['Newly listed'] },
  product_specs: { tags: ['meme', 'New', 'layer_1'] },
});
const dated = future(41, 'BTCUSD-300126', { contract_type: 'futures' });
/**
 * The settlement must lie behind the clock, because expiry is judged against Date.now().
 */
const option = future(212, 'C-BTC-96000-300126', {
  contract_type: 'call_options',
  settlement_time: '2026-01-30T12:00:00Z',
});
const spot = future(401, 'BTC_INR', { contract_type: 'spot', spot_index_id: 61 });

const symbolsOf = (products?: readonly Product[]) => products?.map(({ symbol }) => symbol);

// Empties only the records by id. The lists, the tags and the maps by symbol and by index keep
// their entries.
afterEach(() => productByIdMap.clear());

// One sequence, because the lists of the catalogue live as long as the process.
it('keeps a catalogue over patches and fetches, and tells the readers of the cached lists', async () => {
  const server = scriptedServer({ [ROUTE]: { result: 'soon' } });
  // With the query disabled, each request in this test comes from an explicit refetch.
  const { result } = renderWithApi(() => {
    const { data: lists, refetch } = useProductsRedactedQuery({ enabled: false });
    return { lists, refetch, patch: useProductQueryUpdater() };
  });
  /** Readers of the cache hear of a change a moment later. */
  const settled = <Outcome,>(step: () => Outcome) =>
    act(async () => {
      const outcome = await step();
      await wait(0);
      return outcome;
    });
  const patch = (product: unknown) => settled(() => result.current.patch(product as Product));
  const refetch = () => settled(() => result.current.refetch());
  const cachedFutures = () => symbolsOf(result.current.lists?.futuresProducts);

  // Before the first list
  expect(productsSelector.defaultProduct).toBeUndefined();
  await patch(future(28, 'ETHUSD'));
  // Neither this nor the next patch is entered, since a product needs a numeric id and a text
  // symbol.
  await patch(undefined);
  await patch({ id: 5 });
  expect(symbolsOf(productsSelector.futuresProducts)).toEqual(['ETHUSD']);
  // A patch before the first fetch fills the catalogue but must not create a cache entry.
  expect(queryClient.getQueryData(CACHED)).toBeUndefined();
  expect(server.requests).toEqual([]);

  // A reply without a list fails and changes nothing.
  expect((await refetch()).isError).toBe(true);
  expect(productByIdMap.size).toBe(1);

  // The null is skipped and the rest of the list still counts.
  server.answer(ROUTE, { result: [btc, doge, option, spot, dated, null] });
  await refetch();
  expect(server.requests[0]?.headers.authorization).toBeUndefined();
  // ETHUSD leads because its patch came before the list. Options and spot products do not belong
  // here.
  expect(cachedFutures()).toEqual(['ETHUSD', 'BTCUSD', 'DOGEUSD', 'BTCUSD-300126']);
  expect(result.current.lists?.futuresProductTags).toEqual([
    'all',
    'layer_1',
    'new',
    'meme',
    'New',
  ]);
  expect(productsSelector.defaultProduct).toEqual(btc);
  // Several of these contracts have index 51; dated is the last of them in the reply, so it stands
  // for the index.
  expect(productsSelector.getProductBySpotIndexId(51)).toEqual(dated);
  expect(productsSelector.getProductIdBySymbol(option.symbol)).toBe(212);

  // The feed changes one contract, adds another, and touches a spot product.
  const listed = result.current.lists;
  await patch({ ...btc, trading_status: 'halted' });
  // A patch has to produce a new lists object, or readers of the cache would not notice it.
  expect(result.current.lists).not.toBe(listed);
  expect(productsSelector.getProductTradingStatus(27)).toBe('halted');
  await patch(future(50, 'SOLUSD'));
  await patch({ ...spot, trading_status: 'halted' });
  // The patched btc keeps its place and SOLUSD goes to the end.
  expect(cachedFutures()?.slice(1)).toEqual(['BTCUSD', 'DOGEUSD', 'BTCUSD-300126', 'SOLUSD']);

  const fresh = { ...option, id: 213, settlement_time: '2099-01-30T12:00:00Z' };
  await patch(fresh);

  // The next list lacks what expired, and what it is too old to know. What did not change is still the same record.
  const known = productsSelector.getProductById(31);
  // The option is missing and settled, so it expires. ETHUSD, SOLUSD and dated are missing too but
  // have no settlement time: Date.parse of empty text is NaN, which is never <= now, so they stay
  // as they are.
  server.answer(ROUTE, { result: [btc, doge, spot] });
  await refetch();
  expect(cachedFutures()).toEqual(['ETHUSD', 'BTCUSD', 'DOGEUSD', 'BTCUSD-300126', 'SOLUSD']);
  // The record from the list replaces the patched one whole, so the halted status is gone.
  expect(result.current.lists?.futuresProducts[1]).toEqual(btc);
  expect(result.current.lists?.spotProducts).toEqual([spot]);
  // An equal record is not replaced by its new copy, hence toBe.
  expect(productsSelector.getProductById(31)).toBe(known);
  expect(productsSelector.getProductById(212)).toEqual({ ...option, state: 'expired' });
  expect(productsSelector.getProductById(213)).toEqual(fresh);

  // A future that expires gives up its index to a live contract, and its place in the list to nobody.
  const expiring = { ...dated, settlement_time: '2026-01-30T12:00:00Z' };
  // Both have index 51, and the later one, expiring, takes it.
  server.answer(ROUTE, { result: [btc, expiring] });
  await refetch();
  expect(productsSelector.getProductBySpotIndexId(51)).toEqual(expiring);
  server.answer(ROUTE, { result: [btc] });
  await refetch();
  // Entering btc claimed the index before the expiry ran, and expiring a contract writes only its
  // record and its list place. If it also wrote the index, the expired future would take 51 back.
  expect(productsSelector.getProductBySpotIndexId(51)).toEqual(btc);
  expect(result.current.lists?.futuresProducts[3]).toEqual({ ...expiring, state: 'expired' });
});

it('fetches at mount unless told not to', async () => {
  // An empty list is a success, unlike a reply without one, and expires nothing.
  const server = scriptedServer({ [ROUTE]: { result: [] } });
  const { result } = renderWithApi(() => useProductsRedactedQuery());
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(server.requests).toHaveLength(1);
});

// The last value is the number of seconds after mount by which the products must be there.
it.each([
  ['at once after a lost answer', { result: [] }, 5],
  ['on a line that is slow', late(12_000, { result: [] }), 17],
])('has the contracts %s', async (_name, answer, seconds) => {
  jest.useFakeTimers();
  const server = scriptedServer({ [ROUTE]: noAnswer() });
  const { result } = renderWithApi(() => useProductsRedactedQuery());
  await act(() => jest.advanceTimersByTimeAsync(4000));
  server.answer(ROUTE, answer);
  // The clock stands at 4 s, so 17 adds 13,100 ms and ends at 17.1 s. An answer that takes 12 s
  // must then have been asked for by 5.1 s.
  await act(() => jest.advanceTimersByTimeAsync((seconds - 4) * 1000 + 100));
  expect(result.current.isSuccess).toBe(true);
  jest.useRealTimers();
});

it('works margins, leverage and limits out of what the exchange sends as text or number', () => {
  const product = future(900, 'TEST', {
    initial_margin: '3',
    maintenance_margin: '',
    contract_value: '0.001',
    position_size_limit: 1_000_000,
    max_leverage_notional: '100000',
    ui_config: { price_clubbing_values: [1e-7, 0.5] },
  });
  // Written straight into the map, so these products enter no list, tag or symbol lookup.
  productByIdMap.set(900, product);
  productByIdMap.set(901, future(901, 'HALF', { initial_margin: 0.5 }));
  productByIdMap.set(902, future(902, 'ZERO', { initial_margin: '0', position_size_limit: 10 }));
  const read = productsSelector;

  // A margin of 3 percent gives 100 / 3, cut to 33, and 0.5 gives 200. A margin of zero and an
  // unknown id give undefined instead of a division by zero.
  expect([900, 901, 902, 999].map(read.getMaxLeverageById)).toEqual([
    33,
    200,
    undefined,
    undefined,
  ]);
  expect([900, 902, 999].map(read.getInitialMarginById)).toEqual([3, 0, undefined]);
  expect(read.getMaintenanceMarginById(900)).toBeUndefined();
  // A limit of 1,000,000 contracts of 0.001 is 1000; product 902 has no contract value to multiply
  // by.
  expect([900, 902].map(read.getPositionLimitById)).toEqual([1000, undefined]);
  // Called singly, not through map, which would pass the index as the second argument, where this
  // method takes its flag for formatted text.
  expect(read.getPositionSizeLimitById(900)).toBe(1_000_000);
  expect(read.getPositionSizeLimitById(900, true)).toBe('1,000,000');
  expect(read.getPositionSizeLimitById(999, true)).toBeUndefined();
  expect(read.getMaxLeverageNotional(900, false)).toBe('100000');
  // Plain String(1e-7) would give "1e-7", so the value has to be written out in decimals.
  expect(read.getProductPriceClubbingValues(900)).toEqual(['0.0000001', '0.5']);
  expect(read.getProductPriceClubbingValues(999)).toEqual([]);
});
