/*
 * Checks the margin that the open orders of one product block together. The table covers the
 * pairing of buys with sells, the orders that an open position covers, and the formula of each
 * product family. The property test then compares the pairing with a simple rule that holds when
 * prices are equal. Each case passes through `calculatePlaceOrderMargin`, so dropping covered
 * orders, pairing and pricing are tested as one chain.
 */
import fc from 'fast-check';
import { ContractType, NotionalType } from '@/config/constants/trading';
import { calculatePlaceOrderMargin } from './orderMargin';

/**
 * The sequence counts as newest first, which decides the orders that a position covers.
 */
const orders = (...sizesAndPrices: [size: number, price: number][]) =>
  sizesAndPrices.map(([size, price]) => ({ unfilled_size: size, limit_price: String(price) }));

/**
 * With a contract value of 1 and a leverage of 10, vanilla margin is size × price ÷ 10. Mark and
 * spot price lie far apart, so a result shows which of them was used.
 */
const FUTURE = {
  contractType: ContractType.PERPETUAL_FUTURES as string,
  notionalType: NotionalType.VANILLA as string,
  contractValue: 1,
  leverage: 10,
  markPrice: 100,
  spotPrice: 1000,
};
const CALL = { ...FUTURE, contractType: ContractType.CALL_OPTIONS };
/**
 * The strikes lie 10 apart, which limits a sold combo to 10 per contract.
 */
const COMBO = {
  ...FUTURE,
  contractType: ContractType.OPTIONS_COMBOS,
  productSpecLegs: [
    { side: 'sell', strike_price: '100' },
    { side: 'buy', strike_price: '110' },
  ],
};

// In the row with a long of 4, the sell of 3 uses up 3 and leaves 1. The sell of 5 exceeds that,
// so it keeps its whole size: 2 pair with the buy, 3 remain, all at 120. A reduce-only order in
// the same place is dropped instead. The inverse order without a price must give 0, not the
// Infinity of a division by 0.
it.each([
  {
    name: 'a lone order: 5 × 100 ÷ 10',
    product: FUTURE,
    buy: orders([5, 100]),
    expected: 50,
  },
  {
    name: 'a pair at the sell price and the rest of the buy: 3 × 110 ÷ 10 + 2 × 100 ÷ 10',
    product: FUTURE,
    buy: orders([5, 100]),
    sell: orders([3, 110]),
    expected: 53,
  },
  {
    name: 'an inverse pair at the buy price: 5 ÷ 10 ÷ 100',
    product: { ...FUTURE, notionalType: NotionalType.INVERSE },
    buy: orders([5, 100]),
    sell: orders([3, 110]),
    expected: 0.005,
  },
  {
    name: 'one sell against two buys: 2 × 110, 1 × 110 and 1 × 90, ÷ 10',
    product: FUTURE,
    buy: orders([2, 100], [2, 90]),
    sell: orders([3, 110]),
    expected: 42,
  },
  {
    name: 'a long of 4 drops the covered sell and keeps the next one whole: (2 + 3) × 120 ÷ 10',
    product: FUTURE,
    buy: orders([2, 90]),
    sell: orders([3, 110], [5, 120]),
    openPositionSize: 4,
    expected: 60,
  },
  {
    name: 'a reduce-only sell for which a newer one leaves nothing to close',
    product: FUTURE,
    sell: [...orders([4, 110]), { unfilled_size: 4, limit_price: '120', reduce_only: true }],
    openPositionSize: 4,
    expected: 0,
  },
  {
    name: 'a short larger than all buys',
    product: FUTURE,
    buy: orders([2, 90], [3, 80]),
    openPositionSize: -9,
    expected: 0,
  },
  {
    name: 'a call bought below its mark price',
    product: CALL,
    buy: orders([2, 90]),
    expected: 180,
  },
  { name: 'a call sold: 2 × 1000 ÷ 10', product: CALL, sell: orders([2, 90]), expected: 200 },
  {
    name: 'a combo sold, capped by its legs: |100 − 110| × 2',
    product: COMBO,
    sell: orders([2, 90]),
    expected: 20,
  },
  {
    name: 'a combo sold with a cash-flow factor of 0.5',
    product: { ...COMBO, productSpecImCashFlow: '0.5' },
    sell: orders([2, 90]),
    expected: 10,
  },
  {
    name: 'a spread, margined at the spot price: 2 × 1000 ÷ 10',
    product: { ...FUTURE, contractType: ContractType.SPREADS },
    buy: orders([2, 3]),
    expected: 200,
  },
  {
    name: 'an inverse order before any price is known',
    product: { ...FUTURE, notionalType: NotionalType.INVERSE },
    buy: orders([5, 0]),
    expected: 0,
  },
])('margin of $name', ({ product, buy, sell, openPositionSize, expected }) => {
  // A side that a row leaves out counts as an empty list, a missing position as 0.
  const margin = calculatePlaceOrderMargin({
    ...product,
    openOrders: { buy, sell },
    openPositionSize,
  });
  expect(margin).toBeCloseTo(expected);
});

// Pairs cover the smaller total and the rest of the larger side follows, so the sizes add up to
// the larger total: buys of 5 and sells of 3 give 3 + 2 = 5. Sizes of 0 and empty lists are
// included, as the pairing has to move past them without losing a piece.
it('blocks what the larger side needs when all orders share a price', () => {
  const sizes = fc.array(fc.integer({ min: 0, max: 1000 }), { maxLength: 8 });
  const total = (list: number[]) => list.reduce((sum, size) => sum + size, 0);
  fc.assert(
    fc.property(sizes, sizes, (buys, sells) => {
      const margin = calculatePlaceOrderMargin({
        ...FUTURE,
        openOrders: {
          buy: orders(...buys.map((size): [number, number] => [size, 100])),
          sell: orders(...sells.map((size): [number, number] => [size, 100])),
        },
      });
      // The factor 10 is the shared price of 100 divided by the leverage of 10.
      expect(margin).toBeCloseTo(Math.max(total(buys), total(sells)) * 10);
    }),
  );
});
