/*
 * Two sessions of logging in by QR code. In the first, the test plays the computer through the
 * exchange's HTTP paths while the app scans its token and approves it. In the second, the camera
 * is refused, then allowed in the settings.
 */
import assert from 'node:assert';
import { setTimeout as wait } from 'node:timers/promises';
import { DEMO_EMAIL } from '../../sandbox/world/users';
import { logIn, type Phone, session } from '../session';

session('a computer is let in by the code on its screen', {}, async (phone) => {
  /** What the computer's page asks the exchange. */
  async function ask(path: string, method = 'GET') {
    const answer = await fetch(`${phone.exchange.origin}/v2/login/qrcode/${path}`, { method });
    return (await answer.json()).result;
  }
  await logIn(phone);
  const { token } = await ask('new_token', 'POST');
  // Nobody has approved yet, so the email found at the end can only come from the press on the
  // phone.
  assert.equal(await ask(`session?token=${token}`), null);

  await phone.press('qr-login/iconButton');
  // The token itself is handed in as the scanned text; no picture is decoded.
  await phone.event('ViewManagerAdapter_ExpoCamera', 'topBarcodeScanned', { data: token });
  await phone.see('Chrome on Windows');
  await phone.press('approve-qr-login/button');
  await phone.see('Authorization Successful');
  await phone.see('account-equity-card');
  assert.equal((await ask(`session?token=${token}`)).email, DEMO_EMAIL);
});

session(
  'whoever has refused the camera for good is sent to the settings, and can scan after',
  {},
  async (phone) => {
    await logIn(phone);
    phone.answer('PermissionsAndroid.checkPermission', false);
    phone.answer('PermissionsAndroid.requestPermission', 'never_ask_again');
    await phone.press('qr-login/iconButton');
    await phone.press('CONTINUE');
    await phone.press('SETTINGS');

    // There they may choose to be asked again, or allow it.
    await goAndReturn(phone);
    await phone.see('CONTINUE');
    phone.answer('PermissionsAndroid.checkPermission', true);
    await goAndReturn(phone);
    await phone.see('ViewManagerAdapter_ExpoCamera');
  },
);

async function goAndReturn(phone: Phone) {
  phone.leave();
  // The pause lets the app act on being left before it is in front again.
  await wait(100);
  phone.comeBack();
}
