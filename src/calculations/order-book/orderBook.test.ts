/*
 * Checks how raw price levels become the rows of a displayed book, and what an order through those
 * rows would pay. Most tests run the whole computation on a few levels and compare only the fields
 * they are about. The first group switches depth off, which leaves rows best price first; with
 * depth on, both sides list falling prices. Later tests pass computed rows on to the step that
 * fills a side to its fixed length.
 */
import {
  getComputedOrderbookData,
  getFilledOrderBook,
  getOverlayPopoverCalculation,
  sumSizesInBook,
} from './orderBook';

const levels = (...book: [price: string | number, size: string | number][]) =>
  book.map(([limit_price, size]) => ({ limit_price, size }));

const pricesAndSizes = (rows: { price: number; size: number }[]) =>
  rows.map(({ price, size }) => [price, size]);

describe('price steps', () => {
  const shape = (side: string, step: string | undefined, tickSize: string, prices: number[]) =>
    getComputedOrderbookData({
      newBook: prices.map((price) => ({ limit_price: String(price), size: 1 })),
      selectedPriceClubbingValue: step,
      side,
      tickSize,
      hideDepth: true,
    });

  // With a step of 0.1, bids of 100.37 and 100.31 both go down to 100.3 and their sizes add up to
  // 2. Without a step no price can be computed, so each level falls back to the tick size, 0.5.
  it.each([
    ['bids go down and meet', 'buy', '0.1', '0.01', [100.37, 100.31], [[100.3, 2]]],
    ['asks go up and meet', 'sell', '0.1', '0.01', [100.31, 100.37], [[100.4, 2]]],
    [
      'bids, best first',
      'buy',
      '0.5',
      '0.5',
      [100.4, 101.2],
      [
        [101, 1],
        [100, 1],
      ],
    ],
    [
      'asks, best first',
      'sell',
      '0.5',
      '0.5',
      [101.2, 100.4],
      [
        [100.5, 1],
        [101.5, 1],
      ],
    ],
    ['no step: all at the tick size', 'buy', undefined, '0.5', [100, 101], [[0.5, 2]]],
    ['a tiny step', 'buy', '1e-7', '0.0000001', [0.0000012], [[0.0000012, 1]]],
  ])('%s', (_name, side, step, tickSize, prices, expected) => {
    expect(pricesAndSizes(shape(side, step, tickSize, prices))).toEqual(expected);
  });

  it.each(['buy', 'sell'])('leaves every %s price alone that lies on the step', (side) => {
    const moved: unknown[] = [];
    for (const [step, decimals] of [
      ['0.1', 1],
      ['0.05', 2],
      ['0.01', 2],
    ] as const) {
      // Dividing a price by its step may land just beside a whole number, and rounding down or up
      // from there would shift the price by one step. Many multiples are tried because only some
      // of them show this.
      for (let steps = 1; steps <= 2000; steps++) {
        const price = Number((steps * Number(step)).toFixed(decimals));
        const shown = shape(side, step, step, [price])[0]?.price;
        if (shown !== price) moved.push({ price, step, shown });
      }
    }
    expect(moved).toEqual([]);
  });
});

describe('depth', () => {
  const shape = (side: string, newBook: ReturnType<typeof levels>) =>
    getComputedOrderbookData({ newBook, side, selectedPriceClubbingValue: 1, tickSize: 1 }).map(
      ({ price, depth, depthPercentage }) => [price, depth, depthPercentage],
    );

  it('counts from the spread outward, and lists falling prices on both sides', () => {
    // Asks accumulate from 10 upward as 5, 8 and 10 of a total of 10, and are reversed only
    // afterwards. The best ask thus comes last but has the smallest depth.
    expect(shape('sell', levels([10, '5'], [11, '3'], [12, '2']))).toEqual([
      [12, 10, 100],
      [11, 8, 80],
      [10, 5, 50],
    ]);
    expect(shape('buy', levels([9, 5], [8, 5]))).toEqual([
      [9, 5, 50],
      [8, 10, 100],
    ]);
  });

  it('adds fractions of coins up to what an order can ask for', () => {
    // All three asks go up to 11 and share one row. The exact comparison holds because sizes are
    // rounded each time they are added.
    const [row] = getComputedOrderbookData({
      newBook: levels([10.1, '0.1'], [10.2, '0.019'], [10.3, '0.1']),
      side: 'sell',
      selectedPriceClubbingValue: 1,
      tickSize: '0.1',
    });
    expect(row?.size).toBe(0.219);
  });

  it('gives an empty side no width', () => {
    // With a total of 0 the percentage would be 0 ÷ 0, so it is set to 0.
    expect(shape('buy', levels([9, 0]))).toEqual([[9, 0, 0]]);
  });
});

describe('what an order through a level would pay', () => {
  const terms = {
    contractType: 'perpetual_futures',
    notional: 'vanilla',
    contractValue: '0.1',
    settlingSymbol: 'USD',
    tickSize: '1',
    underlyingMinimumPrecision: 4,
    quotingMinimumPrecision: 2,
    settlingMinimumPrecision: 3,
  };
  const book = {
    levels: [
      { price: 10, size: 2 },
      { price: '12', size: '2' },
    ],
  };

  // Both levels give a notional of 20 + 24 = 44 and a size of 4. Vanilla averages 44 ÷ 4 = 11 and
  // multiplies by the contract value: 4.4 and 0.4. Inverse averages 4 ÷ (2 ÷ 10 + 2 ÷ 12) ≈ 10.91,
  // rounded up to the tick at 11. Spot uses 44 and 4 without the contract value.
  it.each([
    ['vanilla', {}, 11, null, 4.4, 0.4],
    ['inverse, averaged harmonically', { notional: 'inverse' }, 11, 4, 0.0367, null],
    ['spot', { contractType: 'spot' }, 11, 44, null, 4],
  ])('%s', (_name, change, average, quoting, settling, underlying) => {
    const sums = getOverlayPopoverCalculation({ ...book, ...terms, ...change });
    // Null is kept apart because Number(null) is 0, which would hide a sum that the product
    // doesn't have.
    const asNumber = (sum: unknown) => (sum === null ? null : Number(sum));
    expect(sums.average).toBe(average);
    expect(asNumber(sums.quotingNotionalSum)).toBe(quoting);
    expect(asNumber(sums.settlingNotionalSum)).toBe(settling);
    expect(asNumber(sums.underlyingNotionalSum)).toBe(underlying);
  });

  it('runs from the best price through each row, only when every term is known', () => {
    const options = {
      ...terms,
      newBook: levels([10, 2], [12, 2]),
      selectedPriceClubbingValue: 1,
      side: 'sell',
      shouldCalculateOverlayPopover: true,
    };
    const averages = (rows: { average: number }[]) => rows.map(({ average }) => average);
    // The row at 12 comes first and averages both levels; the row at 10 covers only itself.
    expect(averages(getComputedOrderbookData(options))).toEqual([11, 10]);
    // A contract value of 0 counts as not given, which turns the sums off for all rows.
    expect(averages(getComputedOrderbookData({ ...options, contractValue: 0 }))).toEqual([0, 0]);
  });
});

it('fills a side up to twenty rows, away from the spread', () => {
  const rows = (count: number) =>
    getComputedOrderbookData({
      newBook: Array.from({ length: count }, (_, index) => ({ limit_price: index + 1, size: 1 })),
      side: 'sell',
      selectedPriceClubbingValue: 1,
      tickSize: 1,
    });
  const prices = (data: { price: number }[]) => data.map(({ price }) => price);
  const gap = Array(17).fill(0);
  expect(prices(getFilledOrderBook({ data: rows(3), isSellSide: true }))).toEqual([
    ...gap,
    3,
    2,
    1,
  ]);
  expect(prices(getFilledOrderBook({ data: rows(3) }))).toEqual([3, 2, 1, ...gap]);
  // The 25 asks arrive as 25 down to 1. The last twenty are those nearest the spread, and
  // reversing them puts the best price first.
  const options = getFilledOrderBook({ data: rows(25), isSellSide: true, isOptionsContract: true });
  expect(prices(options)).toEqual(Array.from({ length: 20 }, (_, index) => index + 1));
});

it('counts a size that is no number as 0', () => {
  expect(sumSizesInBook([{ size: '2' }, { size: 'x' }])).toBe(2);
  expect(sumSizesInBook(undefined)).toBe(0);
});
