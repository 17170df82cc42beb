import { userForSignIn } from '../sandbox/world/users';
import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, openLogin, ownFaults, part, sentCode } = phone;
const text = (words: string) => phone.client.page.getByText(words);

/** In the window that stands in for Google's. */
async function signInWithGoogle(email: string, button = 'Continue') {
  await part('google-sign-in/button').tap();
  await part('google-account').fill(email);
  await part('system-alert').getByRole('button', { name: button }).click();
}

it('logs a new user in, who has yet to agree to the terms', async () => {
  await openLogin();
  await signInWithGoogle('asha@firm.example', 'Cancel');
  await part('google-sign-in/button-loader').waitFor({ state: 'detached' });
  await signInWithGoogle('asha@firm.example', 'No connection');
  await text('There is an issue in processing your request.').waitFor();

  await signInWithGoogle('asha@firm.example');
  await part('nri-consent-submit/button').tap();
  await expectLoggedIn();
});

it('opens an account with a Google account, once the consents are there', async () => {
  await openLogin();
  await part('goto-sign-up/button').tap();
  await part('indian-resident-checkbox').tap();
  await part('google-sign-in/button').tap();
  await text('Please accept all mandatory fields to sign up.').waitFor();
  await part('indian-resident-checkbox').tap();
  await signInWithGoogle('ravi@firm.example');
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('asks for the second step of the account', async () => {
  await openLogin();
  await signInWithGoogle('phonecode@example.com');
  await text('Phone verification').waitFor();
  const { users } = phone.client.sandbox.world;
  const user = users.find(({ profile }) => profile.email === 'phonecode@example.com');
  await part('verification-field').fill(await sentCode(user?.profile.phone_number ?? ''));
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('links an account that has a password, and logs in with Google from then on', async () => {
  await openLogin();
  await signInWithGoogle('link@example.com');
  await text('Link Existing Account').waitFor();
  // The login lies below.
  const password = part('user-password').last();
  await password.fill('wrong');
  await part('submit-linkAccount/button').tap();
  await text('Invalid password. 4 attempts left').waitFor();
  await password.fill('demo-pass');
  await part('submit-linkAccount/button').tap();

  await text('Password changed successfully').waitFor();
  await part('loginScreenTitle').waitFor();
  await signInWithGoogle('link@example.com');
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('leads back to the login from the second step of an account that it has just linked', async () => {
  const { world } = phone.client.sandbox;
  userForSignIn(world, 'mfa@example.com')?.linkedServices.clear();
  await openLogin();
  await signInWithGoogle('mfa@example.com');
  await text('Link Existing Account').waitFor();
  await part('user-password').last().fill('demo-pass');
  await part('submit-linkAccount/button').tap();
  await part('verification-field').waitFor();
  await phone.client.page.goBack();
  await part('verification-field').waitFor({ state: 'detached' });
  await part('loginScreenTitle').waitFor();
  expect(await text('Link Existing Account').count()).toBe(0);
});

it('says nothing of a linked account over the screen that somebody has gone on to', async () => {
  const { control, world } = phone.client.sandbox;
  for (const user of world.users) {
    if (user.profile.email === 'link@example.com') user.linkedServices.clear();
  }
  await openLogin();
  await signInWithGoogle('link@example.com');
  await text('Link Existing Account').waitFor();
  await part('user-password').last().fill('demo-pass');
  control.delay({ path: '/v2/oauth/add_to_existing_account', delay: 1000, times: 1 });
  await part('submit-linkAccount/button').tap();
  await part('forgot-password/button').last().tap();
  await phone.client.page.waitForTimeout(1500);
  expect(await text('Password changed successfully').count()).toBe(0);
});
