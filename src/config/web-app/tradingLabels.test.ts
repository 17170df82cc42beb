/*
 * Checks the names of order types and trading statuses against the English texts. The app's own
 * `i18n.t` does the translating, so a changed translation fails here as well as a changed choice
 * of key.
 */
import { i18n } from '../texts/i18n';
import { getStopOrderTypeWithBracketText, getTradingStatusText } from './tradingLabels';

it.each([
  [
    'a stop loss that trails, whatever its type',
    { stop_order_type: 'stop_loss_order', trail_amount: '5', order_type: 'limit_order' },
    'Trailing Stop',
  ],
  [
    'a stop loss at a limit',
    { stop_order_type: 'stop_loss_order', order_type: 'limit_order' },
    'Stop Limit',
  ],
  [
    'a take profit at the market',
    { stop_order_type: 'take_profit_order', order_type: 'market_order' },
    'Take Profit Market',
  ],
  ['a plain order', { order_type: 'market_order', bracket_order: null }, 'Market'],
  [
    'the profit leg of a bracket',
    { stop_order_type: 'take_profit_order', bracket_order: { id: 1 } },
    'Bracket - TP',
  ],
  [
    'the loss leg of a bracket',
    { stop_order_type: 'stop_loss_order', trail_amount: '', bracket_order: { id: 1 } },
    'Bracket - SL',
  ],
  [
    'a trailing loss leg of a bracket',
    { stop_order_type: 'stop_loss_order', trail_amount: '5', bracket_order: { id: 1 } },
    'Bracket - SL-Trail',
  ],
])('names %s', (_name, order, expected) => {
  // An empty `trail_amount` counts as none: with '' the loss leg is "Bracket - SL", with '5' it is
  // "Bracket - SL-Trail".
  expect(getStopOrderTypeWithBracketText({ ...order, t: i18n.t })).toBe(expected);
});

// The default steps in for undefined alone, so null is looked up as it is and finds nothing.
// "constructor" finds nothing either, because a Map has no inherited keys as a plain object does.
it('takes only an absent trading status for an operational one', () => {
  expect(getTradingStatusText()?.text).toBe('');
  expect(getTradingStatusText('halted')?.type).toBe('Cancel');
  expect([null, 'constructor'].map((status) => getTradingStatusText(status))).toEqual([
    undefined,
    undefined,
  ]);
});
