import { session } from '../session';

const EMAIL = 'asha@firm.example';

session('a sign-up ends logged in, with the way to the identity check', {}, async (phone) => {
  await phone.press('log-in/button');
  await phone.press('goto-sign-up/button');
  await phone.type('user-email', EMAIL);
  await phone.type('user-password', 'Monsoon#24');
  await phone.press('submit-signUp/button');

  await phone.see('verification-field');
  const { code = '' } =
    phone.exchange.world.sentCodes.find(({ receiver }) => receiver === EMAIL) ?? {};
  await phone.type('verification-field', code);
  await phone.see('get-verified-button/button');
});
