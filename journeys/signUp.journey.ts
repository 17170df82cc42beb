/*
 * Walks through the ways into an account: signing up, replacing a forgotten password, agreeing to
 * the terms and finding out a forgotten address. Each test starts at openLogin, and refused input
 * tends to come before good input in the same form, so that both the message and the recovery are
 * checked. sentCode is asked for the address or number a code went to, so it comes after the step
 * that requests the code.
 */
import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, hosted, logIn, openLogin, ownFaults, part, sentCode } = phone;
const text = (words: string) => phone.client.page.getByText(words);

it('opens an account, and is logged in on both sides', async () => {
  await openLogin();
  await part('goto-sign-up/button').tap();

  // Five characters and no address: both messages have to show after one tap.
  await part('user-password').fill('abcde');
  await part('submit-signUp/button').tap();
  await text('Email required').waitFor();
  await text('Must have at least 6 characters').waitFor();

  await part('user-email').fill('demo@example.com');
  await part('user-password').fill('Monsoon#24');
  await text('Good Password').waitFor();
  await part('submit-signUp/button').tap();
  await text('Email already registered').waitFor();

  await part('user-email').fill('asha@firm.example');
  await part('referral-code').fill('ASHA10X');
  await text('10% trading fees discount applied').waitFor();
  // The box starts out ticked, so this tap takes the tick away and the sign-up is refused. The
  // second tap puts it back.
  await part('indian-resident-checkbox').tap();
  await part('submit-signUp/button').tap();
  await text('Please accept all mandatory fields to sign up.').waitFor();
  await part('indian-resident-checkbox').tap();
  await part('submit-signUp/button').dblclick();

  // No button is tapped here: a full code is sent as soon as it is filled in.
  await part('verification-field').fill('000000');
  await text('Email Otp Invalid. 4 attempts left').waitFor();
  // Shortens the refused code by a digit, as somebody correcting it would, before the right one
  // goes in.
  await part('verification-field').fill('00000');
  await part('verification-field').fill(await sentCode('asha@firm.example'));
  await expectLoggedIn();

  const told = await phone.client.page
    .waitForFunction(() => {
      const calls = JSON.stringify(globalThis.__vendorCalls);
      // Gives false until the event is among the calls, which keeps waitForFunction polling, and
      // then the whole text. The search for the password thus covers what was recorded up to the
      // finished verification.
      return calls.includes('"Email Verification Completed"') && calls;
    })
    .then((handle) => handle.jsonValue() as Promise<string>);
  expect(told).not.toContain('Monsoon#24');

  // New users are led on to the identity check.
  await part('get-verified-button/button').waitFor();
  await part('close-button/iconButton').last().click();
  await part('get-verified-button/button').waitFor({ state: 'detached' });
  await part('tabTrade').click();
  // The logout button inside the web view shows that the hosted site knows the login too.
  await hosted().getByTestId('web-logout').waitFor();
  expect(ownFaults()).toEqual([]);
});

it('replaces a forgotten password', async () => {
  await openLogin();
  await part('forgot-password/button').tap();
  await part('email-input').fill('nobody@nowhere.example');
  await part('get-reset-code/button').tap();
  await text("We couldn't find the user details").waitFor();

  await part('email-input').fill('demo@example.com');
  await part('get-reset-code/button').tap();
  await part('password-input').fill('Monsoon#24');
  await part('verification-field').fill('000000');
  await part('submit-security/button').tap();
  await text('Email Otp Invalid. 4 attempts left').waitFor();
  // The new password is still in its field after the wrong code, so only the code is filled in
  // again.
  await part('verification-field').fill(await sentCode('demo@example.com'));
  await part('submit-security/button').tap();
  await text('Password changed successfully').waitFor();

  await part('loginScreenTitle').waitFor();
  // Without a second argument logIn uses the former password, which has to be refused now.
  await logIn('demo@example.com');
  await text('Invalid password. 4 attempts left').waitFor();
  await logIn('demo@example.com', 'Monsoon#24');
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('logs in once the user has agreed to the terms', async () => {
  await openLogin();
  await logIn('consent@example.com');
  // The box is ticked at first, so this tap withdraws the agreement and brings up the message.
  await part('terms-and-privacy-checkbox').tap();
  await text('Please agree to our Terms & Privacy Policy').waitFor();
  await part('goto-tos').tap();
  // Coming back from the terms does not lead to the consent step again, so the login is repeated.
  // This time the box is left as it is.
  await phone.client.page.goBack();

  await part('accept-terms-and-policy-heading').waitFor({ state: 'detached' });
  await logIn('consent@example.com');
  await part('nri-consent-submit/button').tap();
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('tells a forgotten address to the owner of the phone', async () => {
  await openLogin();
  await part('forgot-email/button').tap();
  await part('phone-number').fill('9999999999');
  await part('send-otp/button').tap();
  await text('This phone number is not registered with us.').waitFor();
  // The same number as in sentCode below, but with country code and spaces, which must not matter.
  await part('phone-number').fill('+91 98765 43210');
  await part('send-otp/button').tap();

  await part('verification-field').fill('000000');
  await part('otp-verification-submit/button').tap();
  await text('Entered code is invalid').waitFor();
  await part('verification-field').fill(await sentCode('9876543210'));
  await part('otp-verification-submit/button').tap();
  await text('demo@example.com').waitFor();
  await part('redirect-to-login/button').tap();
  await part('user-email').last().waitFor();
  expect(ownFaults()).toEqual([]);
});
