/*
 * Pins, as a table of channels and screens, which screen may subscribe to which socket channel,
 * and that private channels need a screen that allows them.
 */
import { shouldSubscribeToPrivateChannel, shouldSubscribeToSocket } from './socketScreens';

it.each([
  ['web_ltp', 'Home', true],
  ['web_ltp', 'Search', false],
  ['mark_price', 'Search', true],
  ['mark_price', 'Markets', false],
  ['positions', 'Profile', true],
  ['positions', 'Account', false],
  ['v2/product_updates', 'WEBVIEW', true],
  ['trading_notifications', 'Account', true],
  ['trading_notifications', 'WEBVIEW', false],
  ['announcements', 'Home', undefined],
  ['web_ltp', undefined, false],
  [undefined, 'Home', false],
])('%s on %s: %s', (channel, screen, expected) => {
  // `toBe` tells undefined from false: "announcements" on Home gives undefined, an absent channel
  // or screen gives false.
  expect(shouldSubscribeToSocket(channel, screen)).toBe(expected);
});

it('keeps private channels off the account screen', () => {
  expect(['Profile', 'Account', ''].map(shouldSubscribeToPrivateChannel)).toEqual([
    true,
    false,
    false,
  ]);
});
