/*
 * Checks that a press following too soon after a change of screen is ignored, except with a screen
 * reader. `pressAgain` stands for the second tap, and `look` for the pause after which a press
 * counts.
 */
import assert from 'node:assert';
import { logIn, type Phone, session } from '../session';

/** Longer than any double tap. */
const A_LOOK_MS = 500;
const look = () => new Promise((done) => setTimeout(done, A_LOOK_MS));
const isTicked = (phone: Phone) => phone.propsOf('takeProfitLimitOrder').accessibilityState.checked;

/** To the list of confirmations, whose first entry lies where the press was. */
async function openConfirmations(phone: Phone) {
  await logIn(phone);
  await phone.press('my-account/iconButton');
  await phone.press('preferences');
  await phone.press('confirmation');
}

session('the second half of a double tap presses nothing on the next screen', {}, async (phone) => {
  await openConfirmations(phone);
  await phone.pressAgain('takeProfitLimitOrder');
  await look();
  assert.equal(isTicked(phone), true);
  // The same press now comes half a second later and must count, so the tick goes from true to
  // false.
  await phone.pressAgain('takeProfitLimitOrder');
  await phone.see('Preference Updated.');
  assert.equal(isTicked(phone), false);

  await phone.back();
  await phone.back();
  await phone.press('logout');
  // The same rule on the way out: this press must not open the login, so Home is still there after
  // the pause.
  await phone.pressAgain('log-in/button');
  await look();
  await phone.see('home-screen');
});

session('a screen reader presses at once', { hasScreenReader: true }, async (phone) => {
  await openConfirmations(phone);
  await phone.pressAgain('takeProfitLimitOrder');
  await phone.see('Preference Updated.');
});
