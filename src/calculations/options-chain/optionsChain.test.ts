/*
 * Covers how a chain is prepared for drawing: strikes sorted, the spot price picked, the place of
 * the spot row found, and rows turned into display rows with cells. The tests take these steps
 * separately, so the spot index is handed in as a number instead of being computed. The last group
 * builds the cells of one strike once, from a call and no put, and its cases share that result.
 */
import type { OptionsChainSide } from '../records';
import { optionsDataObjectCreator } from './optionCells';
import {
  generateSpotRowWithOptions,
  getSpotInsertIndex,
  getSpotPriceFromOptions,
  sortByStrikePrice,
} from './optionsChain';

const strikes = (...prices: (string | number)[]) =>
  prices.map((strike_price) => ({ strike_price }));

it('sorts strikes as numbers, in place', () => {
  // Compared as text, 100000 would come before 9500. Mixing strings and numbers checks that both
  // are converted first.
  const rows = strikes('9500', 100000, '96000');
  expect(sortByStrikePrice(true, rows)).toBe(rows);
  expect(rows).toEqual(strikes('9500', '96000', 100000));
  expect(sortByStrikePrice(false, rows)).toEqual(strikes(100000, '96000', '9500'));
  expect(sortByStrikePrice(true, undefined)).toEqual([]);
});

// The direction is read from the first and last strike, so a single strike counts as rising. For a
// spot price of 200 among 100, 200 and 300, the first greater strike is 300, hence index 2.
it.each([
  ['rising, at a strike', [100, 200, 300], 200, 2],
  ['rising, below all', [100, 200, 300], 50, 0],
  ['rising, above all', [100, 200, 300], 350, 3],
  ['falling, at a strike', [300, 200, 100], 200, 2],
  ['falling, above all', [300, 200, 100], 350, 0],
  ['one strike counts as rising', [100], 50, 0],
  ['no strikes', [], 50, 0],
])('place of the spot row: %s', (_name, prices, spotPrice, expected) => {
  expect(getSpotInsertIndex(strikes(...prices), spotPrice)).toBe(expected);
});

it('takes the spot price of the first call that has one, then of a put', () => {
  const side = (spot_price?: string) => ({ spot_price });
  const put = { strike_price: 1, call: side(''), put: side('95') };
  // The calls of all rows are searched before any put, so 96 from the second row wins over 95 in
  // the first, whose call has only an empty price.
  expect(getSpotPriceFromOptions([put, { strike_price: 2, call: side('96') }])).toBe(96);
  expect(getSpotPriceFromOptions([{ strike_price: 2 }, put])).toBe(95);
  expect(getSpotPriceFromOptions([{ strike_price: 2 }])).toBe(0);
});

it('puts one spot row among the strikes, and cells into the others', () => {
  const rows = strikes(100, 200);
  // The options are passed on by position: without spot row, positions, without cells.
  const shape = (...options: [boolean?, undefined?, boolean?]) =>
    generateSpotRowWithOptions(rows, 1, ...options).map((row) => [
      row.strike_price,
      row.isSpotRow,
      row.formattedData.length,
    ]);
  expect(shape()).toEqual([
    [100, false, 16],
    [0, true, 0],
    [200, false, 16],
  ]);
  expect(shape(true, undefined, true)).toEqual([
    [100, false, 0],
    [200, false, 0],
  ]);
  expect(generateSpotRowWithOptions(undefined, 0)).toEqual([]);
});

describe('cells of a strike', () => {
  const call: OptionsChainSide = {
    product_id: 212,
    product_trading_status: 'halted',
    contract_value: '0.001',
    mark_price: '2490',
    quotes: {
      best_bid: '2480',
      best_ask: '2500',
      bid_size: '1200',
      ask_size: '',
      bid_iv: '54.8',
      ask_iv: '0',
      mark_iv: 0,
    },
    greeks: { delta: '0.516', gamma: '0.0000123', vega: '68.4', theta: '-112.7' },
    oi_value_usd: '0',
    oi_percent_change: '35',
    oi_change_usd_6h: '-120000',
    turnover_usd: 0,
    ltp_change_24h: '-4.256',
  };
  // The negative size is a short: 25 × 0.001 is expected as 0.025 with the letter S beside it.
  const short = { product_id: 212, product_symbol: 'C-BTC-96000-300126', size: -25 };
  const cells = optionsDataObjectCreator(call, undefined, '96000', [short]);

  it.each([
    ['type', ['C', '35'], ['P', '0']],
    ['oi', ['$0.00', ''], ['-', '']],
    ['markIV', ['$2490', '-'], ['-', '-']],
    ['bidIV', ['$2480', '54.8%'], ['-', '-']],
    ['askIV', ['$2500', '0%'], ['-', '-']],
    ['bidQty', ['1.200', ''], ['0.000', '']],
    ['askQty', ['0.000', ''], ['0.000', '']],
    ['pos', ['0.025', 'S'], ['', '']],
    ['24HChange', ['-4.26', ''], ['-', '']],
    ['24HVolume', ['0.00', ''], ['$0.00', '']],
    ['oi6HChange', ['-120K', ''], ['-', '']],
    ['delta', ['0.52', ''], ['-', '']],
    ['gamma', ['0.00001', ''], ['-', '']],
    ['vega', ['68.40', ''], ['-', '']],
    ['theta', ['-112.70', ''], ['-', '']],
    ['watchlist', ['', ''], ['', '']],
  ])('%s: call %j, missing put %j', (key, callTexts, putTexts) => {
    // Found by key, so these cases don't depend on the column order. A missing cell gives
    // undefined texts, which fail the comparison.
    const cell = cells.find((candidate) => candidate.key === key);
    expect([cell?.call.primaryValue, cell?.call.secondaryValue]).toEqual(callTexts);
    expect([cell?.put.primaryValue, cell?.put.secondaryValue]).toEqual(putTexts);
  });

  it('tell which contract they belong to and whether it trades', () => {
    expect(cells[3]).toMatchObject({
      strike_price: '96000',
      call: { productId: 212, tradingStatus: 'halted' },
      put: { productId: undefined, tradingStatus: undefined },
    });
  });
});
