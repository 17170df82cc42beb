/*
 * Three starts on one disk show that a login outlasts a restart and a logout does too.
 */
import assert from 'node:assert';
import { logIn, onPhone, sessions } from '../session';

sessions('a trader logs in, is still logged in after a restart, and logs out', async (kept) => {
  await onPhone(kept, async (phone) => {
    await phone.see('BTCUSD');
    await logIn(phone);
  });

  await onPhone(kept, async (phone) => {
    await phone.see('account-equity-card');
    await phone.press('my-account/iconButton');
    await phone.press('logout');
    await phone.see('log-in/button');
  });

  await onPhone(kept, async (phone) => {
    await phone.see('log-in/button');
    // The whole plain storage is searched as text, so the address may stand under no key.
    assert.equal(JSON.stringify(kept.disk.plain).includes('demo@example.com'), false);
  });
});
