/*
 * Checks the filled share of an order, the text of its fill price, the comparison sign of a stop
 * order and the test for stop orders against fixed values.
 */
import {
  getExecutionPrice,
  getFilledOrRemaining,
  getLogicalOperatorForStopOrder,
  isStopOrder,
} from './orderDetails';

// Progress rounds up, so the product has to come before the division: 7 ÷ 100 × 100 would end just
// above 7 and show as 8. For spot, 0.2 × 100 ÷ 1.1 = 18.18 becomes 19.
it.each([
  ['contracts', { size: 10, unFilledSize: 4 }, 6, '6 / 4', 60],
  ['7 of 100, which is 7.000000000000001 %', { size: 100, unFilledSize: 93 }, 7, '7 / 93', 7],
  ['spot', { size: 1.1, unFilledSize: 0.9, contractType: 'spot' }, 0.2, '0.2 / 0.9', 19],
  [
    'spot, whole rest',
    { size: '1.25', unFilledSize: '1', contractType: 'spot' },
    0.25,
    '0.25 / 1',
    20,
  ],
])('filled part of an order: %s', (_name, order, filled, filledOrRemaining, filledProgress) => {
  expect(getFilledOrRemaining(order)).toEqual({ filled, filledOrRemaining, filledProgress });
});

// The blank behind the price stays even where no unit follows, and `toBe` compares it too.
it.each([
  [{ avgFillPrice: '0', tickSize: '0.5' }, ' - '],
  [{ avgFillPrice: '100', tickSize: '' }, ' - '],
  [{ avgFillPrice: '5.123', tickSize: '0.01', contractType: 'interest_rate_swaps' }, '5.12 %'],
  [{ avgFillPrice: '100.37', tickSize: '0.5', contractType: 'futures' }, '100.5 '],
])('execution price of %j', (order, expected) => {
  expect(getExecutionPrice(order)).toBe(expected);
});

// The sign reads from the trigger price to the watched price, so changing either the type or the
// direction flips it.
it.each([
  ['take_profit_order', 'long', '<= '],
  ['take_profit_order', 'short', '>= '],
  ['stop_loss_order', 'long', '>= '],
  ['stop_loss_order', 'short', '<= '],
])('%s of a %s position triggers at %s', (type, direction, operator) => {
  expect(getLogicalOperatorForStopOrder(type, direction)).toBe(operator);
});

it('does not take a pending liquidation for a stop order', () => {
  expect(isStopOrder('pending', 'stop_loss_order')).toBe(true);
  expect(isStopOrder('pending', 'liquidation_order')).toBe(false);
  expect(isStopOrder('open', 'stop_loss_order')).toBe(false);
});
