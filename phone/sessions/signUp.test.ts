import { session } from '../session';

const EMAIL = 'asha@gmail.com';

session('a sign-up ends logged in, with the way to the identity check', {}, async (phone) => {
  await phone.press('log-in/button');
  await phone.press('goto-sign-up/button');
  await phone.type('user-password', 'Monsoon#24');
  // The field shows the rest of the domain, and a press leaves the cursor in it.
  await phone.type('user-email', 'asha@gm');
  await phone.press('submit-signUp/button');

  await phone.see('verification-field');
  const { code = '' } =
    phone.exchange.world.sentCodes.find(({ receiver }) => receiver === EMAIL) ?? {};
  await phone.type('verification-field', code);
  await phone.see('get-verified-button/button');
});
