/*
 * Checks two pure calculations on hand-made data: the summary of option positions, and the order
 * and padding of the rows on each side of an order book.
 */
import type { Product } from '@/calculations/records';
import { positionsWithOptionsDataPredicate } from './accountLists';
import { getL2OrderBookAsksData, getL2OrderBookBidsData } from './orderBookSides';

it('sums up positions on options, and leaves out turbo ones and unknown contracts', () => {
  const products: Record<number, Partial<Product>> = {
    1: { id: 1, contract_type: 'put_options', contract_value: '0.001' },
    2: { id: 2, contract_type: 'turbo_call_options', contract_value: '0.001' },
    3: { id: 3, contract_type: 'perpetual_futures', contract_value: '0.001' },
  };
  // Product 4 is missing from the catalogue on purpose. Of the four positions only the first
  // survives: size -3 gives a short one, and 3 × 0.001 gives the value 0.003.
  const positions = [1, 2, 3, 4].map((product_id) => ({
    product_id,
    product_symbol: '',
    size: -3,
  }));
  expect(
    positionsWithOptionsDataPredicate(positions, (id) => products[id] as Product | undefined),
  ).toEqual([{ id: 1, contract_type: 'put_options', is_long: false, position_value: 0.003 }]);
});

it.each([3, 25])(
  'shapes a side of %i levels, the lowest ask and the highest bid first',
  (count) => {
    const levels = Array.from({ length: count }, (_, index) => ({
      limit_price: String(100 + index),
      size: 1,
    }));
    const options = { depth: '1', tickSize: '0.5' };
    const rising = levels.map(({ limit_price }) => Number(limit_price));
    // A short side is filled up to 20 rows whose price is NaN: 3 levels get 17 fillers, 25 levels
    // get none and are not cut.
    const fillers = Array(Math.max(0, 20 - count)).fill(Number.NaN);

    const prices = (rows: { price: number }[]) => rows.map(({ price }) => price);
    expect(prices(getL2OrderBookAsksData(levels, options))).toEqual([...rising, ...fillers]);
    // `reverse()` turns `rising` round in place, so this check has to come after the one for the
    // asks.
    expect(prices(getL2OrderBookBidsData(levels, options))).toEqual([
      ...rising.reverse(),
      ...fillers,
    ]);
  },
);
