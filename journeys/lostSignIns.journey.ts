import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, logIn, openLogin, part, sentCode } = phone;
const text = (words: string) => phone.client.page.getByText(words);
const loseAnswer = (path: string, loss: number | 'server fault' = 'server fault') =>
  phone.client.sandbox.control.loseAnswer({ path, loss, times: 1 });

async function fillSignUp(email: string) {
  await openLogin();
  await part('goto-sign-up/button').tap();
  await part('user-email').fill(email);
  await part('user-password').fill('Monsoon#24');
}

it('replaces a password though neither the code nor the reset is answered', async () => {
  await openLogin();
  await part('forgot-password/button').tap();
  await part('email-input').fill('demo@example.com');
  loseAnswer('/v2/forgot_password', 12_000);
  await part('get-reset-code/button').tap();
  await part('verification-field').fill(await sentCode('demo@example.com'));
  await part('password-input').fill('Monsoon#24');
  loseAnswer('/v2/reset_password');
  await part('submit-security/button').tap();
  await text('Your new password may hold already: try to log in with it.').waitFor();

  await phone.client.page.goBack();
  await phone.client.page.goBack();
  await part('email-input').waitFor({ state: 'detached' });
  await logIn('demo@example.com', 'Monsoon#24');
  await expectLoggedIn();
});

it('keeps the way to a forgotten address open', async () => {
  await openLogin();
  await part('forgot-email/button').tap();
  await part('phone-number').fill('+65 9876 5432');
  await part('send-otp/button').tap();
  await text('Please enter a valid phone number.').waitFor();
  await part('phone-number').fill('0091 98765-43210');
  loseAnswer('/v2/forgot_email/send_otp');
  await part('send-otp/button').tap();

  await part('verification-field').fill(await sentCode('9876543210'));
  phone.client.sandbox.control.turnAway({ path: '/v2/forgot_email/verify_otp', times: 1 });
  await part('otp-verification-submit/button').tap();
  await part('otp-error').waitFor();
  await part('otp-verification-submit/button').tap();
  await text('demo@example.com').waitFor();
});

it('leads to the login when the code of a sign-up may have passed', async () => {
  await fillSignUp('asha@firm.example');
  await part('submit-signUp/button').tap();
  await part('verification-field').waitFor();
  loseAnswer('/v2/register/verify_email_with_captcha');
  await part('verification-field').fill(await sentCode('asha@firm.example'));
  await text('Your email address may be verified already: try to log in.').waitFor();

  await part('loginScreenTitle').waitFor();
  await part('user-email').last().fill('asha@firm.example');
  await part('user-password').last().fill('Monsoon#24');
  await part('submit-login/button').tap();
  await expectLoggedIn();
});

it("signs up with the friend's code on show, or waits until the exchange knows it", async () => {
  const codes: string[] = [];
  phone.client.page.on('request', (sent) => {
    if (sent.url().endsWith('/sign_up')) codes.push(sent.postDataJSON().signup_referral_code);
  });
  await fillSignUp('ravi@firm.example');
  await part('referral-code').fill('PLAIN0');
  await text('Referral code: PLAIN0 applied').waitFor();

  phone.client.sandbox.control.turnAway({ path: '/v2/users/referral_codes', times: 1 });
  await part('referral-code').fill('ASHA10X');
  await part('submit-signUp/button').tap();
  await text('Your referral code could not be checked.').waitFor();
  expect(await text('Invalid Referral Code').count()).toBe(0);
  await text('10% trading fees discount applied').waitFor();
  await part('submit-signUp/button').tap();
  await part('verification-field').waitFor();
  expect(codes).toEqual(['ASHA10X']);
});

it("asks once about a friend's code, however soon the press comes", async () => {
  const { page, sandbox } = phone.client;
  await fillSignUp('devi@firm.example');
  sandbox.control.delay({ path: '/v2/users/referral_codes', delay: 3000 });
  const question = page.waitForRequest('**/v2/users/referral_codes*');
  await part('referral-code').fill('ASHA10X');
  await question;
  await part('submit-signUp/button').tap();
  await part('verification-field').waitFor();
});

it('sends a code at once to an address that has none yet', async () => {
  await openLogin();
  await logIn('unverified@example.com');
  await part('resend-otp/button').tap();
  await text('Verification code sent successfully').waitFor();
  await part('verification-field').fill(await sentCode('unverified@example.com'));
  await expectLoggedIn();
});
