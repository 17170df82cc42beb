/*
 * Turns small option chains into table views and checks the order of rows, the fields left on each
 * side, the requests sent and which row objects survive a refetch. Some tests call
 * optionsChainViews directly; the others render the hooks against a scripted server that records
 * what it is asked. Identity matters as much as content here: toBe means that a row was carried
 * over, toEqual only that it looks alike.
 */
import { act, waitFor } from '@testing-library/react-native';
import type { OptionsChainRow } from '@/calculations/records';
import { queryClient } from '../cache/queryClient';
import { renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { keepChainRows, noteHeldContracts } from './keepChainRows';
import { optionsChainViews } from './optionsChainViews';
import {
  useOptionsChainFormattedQuery,
  usePrefetchOptionsChainFormatted,
} from './useOptionsChainFormattedQuery';

const ROUTE = 'GET /web/options_chain';

/**
 * Strikes are out of order to give the sort work to do. The spot price travels inside each call,
 * as the views read it from the options.
 */
const chainAt = (spot_price?: string): OptionsChainRow[] =>
  ['110', '100', '120'].map((strike_price) => ({ strike_price, call: { spot_price } }));
const strikesOf = (rows?: readonly OptionsChainRow[]) =>
  rows?.map(({ strike_price }) => Number(strike_price));

/**
 * The strike of the spot row reads as 0 once strikesOf makes it a number. No contract here has
 * that strike, so 0 can mark the row in an expected list.
 */
const SPOT = 0;
// At a spot price of 110 the marker goes after the equal strike, at index 2. Whether the price
// lies beyond the last strike depends on the direction: falling strikes end at 100, so 95 is
// beyond them, while in rising order it merely comes first.
it.each([
  ['between two strikes', '112', true, [100, 110, SPOT, 120], false],
  ['at a strike', '110', true, [100, 110, SPOT, 120], false],
  ['below all', '95', true, [SPOT, 100, 110, 120], false],
  ['above all', '125', true, [100, 110, 120, SPOT], true],
  ['falling, between two strikes', '112', false, [120, SPOT, 110, 100], false],
  ['falling, below all', '95', false, [120, 110, 100, SPOT], true],
  ['unknown', undefined, true, [SPOT, 100, 110, 120], false],
])('marks the spot price %s', (_name, spotPrice, isAscending, expected, isBeyondLast) => {
  const views = optionsChainViews(chainAt(spotPrice), { isAscending, isTShapeTable: true });
  const horizontal = views['horizontal-calls'];
  expect(strikesOf(horizontal.combinedData)).toEqual(expected);
  expect(horizontal).toMatchObject({
    isDataExisting: true,
    spotInsertIndex: expected.indexOf(SPOT),
    spotPrice: Number(spotPrice ?? 0),
    spotPriceGreaterThanLastStrike: isBeyondLast,
  });
  // The other table pins the spot row to its edge, so there is none beyond the last strike.
  const tShape = views['tshape-price'].combinedData;
  // At 125 the marker would stand after 120, so this table is 100, 110, 120 with no marker at all.
  expect(strikesOf(tShape)).toEqual(isBeyondLast ? expected.slice(0, -1) : expected);
});

it('gives each table the sides and fields that it draws', () => {
  const contract = {
    contract_type: 'call_options',
    product_id: 212,
    product_trading_status: 'halted',
    symbol: 'C-BTC-100-300126',
  };
  // Holds more than any T-shape table keeps, such as bid_iv and spot_price, so that a filter which
  // lets too much through fails.
  const call = {
    ...contract,
    mark_price: '5',
    quotes: { best_bid: '4', best_ask: '6', bid_iv: '50' },
    greeks: { delta: '0.5' },
    oi_value_usd: '9',
    spot_price: '95',
  };
  const put = { symbol: 'P-BTC-100-300126' };
  const position = { product_id: 212, product_symbol: contract.symbol, size: -5 };
  const views = optionsChainViews([{ strike_price: '100', call, put }], {
    openPositions: [position],
  });
  // A spot price of 95 puts the marker at index 0, which leaves the only strike at index 1.
  const strikeIn = (name: keyof typeof views) => views[name].combinedData[1];

  expect(strikeIn('tshape-price')).toEqual({
    strike_price: '100',
    call: { ...contract, mark_price: '5', quotes: { best_bid: '4', best_ask: '6' } },
    put,
    formattedData: [],
    isSpotRow: false,
  });
  expect(strikeIn('tshape-greeks')?.call).toEqual({ ...contract, greeks: call.greeks });
  expect(strikeIn('tshape-oi-vol')?.call).toEqual({ ...contract, oi_value_usd: '9' });

  // This table takes the horizontal rows unfiltered, so both sides arrive whole.
  expect(strikeIn('horizontal-all')).toMatchObject({ call, put });
  expect(strikeIn('horizontal-calls')).toMatchObject({ call });
  expect(strikeIn('horizontal-calls')).not.toHaveProperty('put');
  expect(strikeIn('horizontal-puts')).not.toHaveProperty('call');
  // The puts table drops the call side but takes over the cells made from the full row. The short
  // position of -5 in the call therefore still shows as S.
  const cells = strikeIn('horizontal-puts')?.formattedData;
  expect(cells?.find(({ key }) => key === 'pos')?.call.secondaryValue).toBe('S');
  // The filters skip the spot row, so it has both empty sides even in the table of puts.
  expect(views['horizontal-puts'].combinedData[0]).toMatchObject({ call: {}, put: {} });
});

const reply = (...chain: unknown[]) => ({ result: [{ chain }] });
/**
 * Each call builds new objects, so equal rows in two replies are the same object only if the hook
 * carried the old one over.
 */
const strike = (strike_price: string, mark_price: string) => ({
  strike_price,
  call: { mark_price, spot_price: '150', quotes: { best_bid: '1' } },
});

it('changes tables without a request, and keeps rows that did not change', async () => {
  const server = scriptedServer({ [ROUTE]: reply(strike('200', '7'), strike('100', '5')) });
  // The view is the only prop that changes. It takes part in selecting a table, not in the query
  // key, so another view reads the same cached reply.
  const { result, rerender } = renderWithApi(
    ({ view }: { view: string }) => {
      const { data, refetch } = useOptionsChainFormattedQuery({
        assetSymbol: 'BTC',
        settleMentTime: new Date('2026-01-30T12:00:00Z'),
        isTShapeTable: true,
        view,
      });
      return { data, refetch };
    },
    { view: 'price' },
  );
  await waitFor(() => expect(result.current.data).toBeDefined());
  // The server is asked for "all" although the table on show is "price", because one reply has to
  // serve the whole family of tables.
  expect(server.requests[0]?.query).toEqual({
    asset_symbol: 'BTC',
    settlement_time: '2026-01-30T12:00:00.000Z',
    view: 'all',
  });

  // In rising order the rows are 100, the marker for 150, and 200. The second reply changes only
  // the mark price of 200, from 7 to 8.
  const rows = result.current.data?.combinedData;
  server.answer(ROUTE, reply(strike('200', '8'), strike('100', '5')));
  await act(() => result.current.refetch());
  await waitFor(() => expect(result.current.data?.combinedData).not.toBe(rows));
  const [lower, spot, upper] = result.current.data?.combinedData ?? [];
  expect([lower, spot]).toEqual([rows?.[0], rows?.[1]]);
  expect(lower).toBe(rows?.[0]);
  expect(upper?.call?.mark_price).toBe('8');
  // Even in the changed row the untouched part is carried over. The price filter picks the quotes
  // into a new object each time, so only keepChainRows can make them the same one.
  expect(upper?.call?.quotes).toBe(rows?.[2]?.call?.quotes);

  rerender({ view: 'greeks' });
  // These calls have neither greeks nor contract fields, so nothing is left to pick.
  expect(result.current.data?.combinedData[2]?.call).toEqual({});
  rerender({ view: 'oi_vol' });
  expect(result.current.data).toBeUndefined();
  // One request came from the mount and one from the refetch.
  expect(server.requests).toHaveLength(2);
});

it.each([
  ['no underlying', undefined, '2026-01-30T12:00:00Z', undefined],
  ['no expiry', 'BTC', '', undefined],
  ['every expiry', 'BTC', 'All', { asset_symbol: 'BTC', view: 'all' }],
])('asks for %s', async (_name, assetSymbol, settleMentTime, query) => {
  const server = scriptedServer({ [ROUTE]: {} });
  const { result } = renderWithApi(() =>
    useOptionsChainFormattedQuery({ assetSymbol, settleMentTime }),
  );
  // A disabled query never fetches, so without an underlying or expiry this passes at once and the
  // list of requests stays empty.
  await waitFor(() => expect(result.current.isFetching).toBe(false));
  expect(server.requests[0]?.query).toEqual(query);
  if (!query) return;
  // A reply without a chain is an empty table.
  expect(result.current.data).toMatchObject({ isDataExisting: false, spotInsertIndex: 0 });
  expect(strikesOf(result.current.data?.combinedData)).toEqual([SPOT]);
  // The word All stays in the key although it is not sent as a settlement time.
  const key = ['options-chain-formatted', 'BTC', 'All', 'horizontal', 'asc'];
  expect(queryClient.getQueryData(key)).toBeDefined();
});

it('fetches ahead what a table then shows at once', async () => {
  const server = scriptedServer({ [ROUTE]: reply(strike('100', '5')) });
  const chain = { assetSymbol: 'BTC', settleMentTime: '2026-01-30T12:00:00Z' };
  // The prefetch and the hook build their key with the same function, so the second finds what the
  // first stored.
  const prefetch = renderWithApi(() => usePrefetchOptionsChainFormatted()).result.current;
  await act(() => prefetch(chain));
  const { result } = renderWithApi(() => useOptionsChainFormattedQuery(chain));
  // No waiting comes before this line: the data has to be there in the first render.
  expect(result.current.data?.isDataExisting).toBe(true);
  expect(server.requests).toHaveLength(1);
});

it('renews a row when the position in it changes, and no other', () => {
  // Built anew for each view, because optionsChainViews sorts its chain in place and shared rows
  // would be identical without any help.
  const chain = () => [
    { strike_price: '100', call: { product_id: 212, contract_value: '0.001' } },
    { strike_price: '110', call: { product_id: 213, contract_value: '0.001' } },
  ];
  const viewWith = (size: number) => {
    const openPositions = [{ product_id: 213, product_symbol: 'C-BTC-110', size }];
    // Must come before the comparison. The sides are equal at sizes 5 and 7, and cells are
    // compared only for contracts noted as held, so without this the new size would go unnoticed.
    noteHeldContracts(openPositions);
    return optionsChainViews(chain(), { openPositions })['horizontal-calls'];
  };
  const before = viewWith(5);
  // When no row and no spot price changed, the earlier view itself comes back, not a copy.
  expect(keepChainRows(before, viewWith(5))).toBe(before);
  const after = keepChainRows(before, viewWith(7));
  const isKept = after.combinedData.map((row, index) => row === before.combinedData[index]);
  // No spot price is given, so the marker comes first, then 100, then 110 with the position.
  expect(isKept).toEqual([true, true, false]);
  // Seven contracts of 0.001 each make 0.007.
  expect(after.combinedData[2]?.formattedData[7]?.call.primaryValue).toBe('0.007');
});
