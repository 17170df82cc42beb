/*
 * Runs one isolated market buy through the margin calculation, changing a field or two per row, to
 * pin the price used, the effect of leverage and the kind of result.
 */
import { calculatePlaceOrderBuyMargin } from './buyOrderMargin';

const MARKET_BUY = {
  placeOrderType: 'market',
  isBuyMode: true,
  activeMarginMode: 'isolated',
  markPriceObject: { mark_price: '100', best_bid: '11', best_ask: '12' },
  contractValue: '0.5',
  size: '2',
  leverage: 10,
};

// The base order holds 2 × 0.5 = 1 unit, so 100 ÷ 10 gives 10. The inverse row is 1 ÷ 100 ÷ 10 =
// 0.001, which the default two decimals could not hold.
it.each([
  ['a future at the mark price', {}, 10],
  ['an option at the best ask, without leverage', { isOptionsContract: true }, 12],
  ['a limit order at its own price', { placeOrderType: 'limit', limitPrice: '90' }, 9],
  ['an inverse contract, in its coin', { notionalType: 'inverse', precision: 8 }, 0.001],
  ['no leverage yet', { leverage: undefined }, 100],
  ['no prices yet', { markPriceObject: undefined }, 0],
  ['a size that is no number', { size: 'x' }, '0.00'],
  ['a reduce-only order', { isReduceOnly: true }, '0.00'],
  ['a sell', { isBuyMode: false }, null],
  ['a stop order', { placeOrderType: 'stop-limit' }, null],
  ['cross margin', { activeMarginMode: 'cross' }, null],
])('%s', (_name, changes, expected) => {
  expect(calculatePlaceOrderBuyMargin({ ...MARKET_BUY, ...changes })).toBe(expected);
});
