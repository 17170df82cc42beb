/*
 * Checks that the price subscription ends when the client leaves the front, and starts again on
 * return or in a new window.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { session } from '../session';

const PRICES = ['WebSocketModule.send', 'v2/ticker'] as const;

session(
  'prices are left alone behind another app, and come back with the user',
  {},
  async (phone) => {
    await phone.called(...PRICES);
    // Without this, the subscription from the start could pass for a later one. The log is emptied
    // again before the return.
    phone.lines.length = 0;
    phone.leave();
    await phone.called('WebSocketModule.send', 'unsubscribe');
    await wait(100);
    phone.lines.length = 0;
    phone.comeBack();
    await phone.called(...PRICES);
  },
);

session('prices come live into a new window too', {}, async (phone) => {
  await phone.called(...PRICES);
  phone.closeWindow();
  // Everything that belonged to the first window has ended by then.
  await wait(500);
  phone.lines.length = 0;
  phone.openWindow();
  await phone.called(...PRICES);
});
