/*
 * Checks that a newest-first list is marked from its oldest end, and that the colour of an
 * unchanged price follows the movement.
 */
import { getLastTradeColor, populatePriceMovement, updateRecentTrades } from './recentTrades';

const trade = (price: string) => ({ price, size: 1, timestamp: 1_768_456_800_000_000 });

it('marks each trade against the one before; an equal price keeps the movement', () => {
  // 102 is the oldest trade and counts as up. The 100 after it is down, and '100.0' equals it as a
  // number, so it stays down without counting as a change.
  const trades = populatePriceMovement(['101', '100.0', '100', '102'].map(trade));
  expect(trades.map(({ price_movement, has_changed }) => [price_movement, has_changed])).toEqual([
    ['up', true],
    ['down', false],
    ['down', true],
    ['up', true],
  ]);
  expect(trades[0]?.datetime.toISOString()).toBe('2026-01-15T06:00:00.000Z');

  expect(updateRecentTrades(trades[1], trade('100')).price_movement).toBe('down');
});

it.each([
  ['101', '100', 'down', 'success'],
  ['9', '10', 'up', 'error'],
  ['100', '100', 'up', 'success'],
  ['100', '100', 'down', 'error'],
])('last price %s after %s, moving %s: %s', (price, previous, movement, colour) => {
  expect(getLastTradeColor(price, previous, movement)).toBe(colour);
});
