/*
 * Logs in by each kind of second step and checks refusals, slow or absent answers, and the
 * handover between the native client and the web application. Most journeys open the login form,
 * submit an address through `logIn`, fill a code where one is asked for and end with
 * `expectLoggedIn`. The user's address decides which path the sandbox takes; `sandbox.control`
 * adds delays and refusals, which must be set before the request they are meant for.
 */
import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, hosted, logIn, openLogin, ownFaults, part } = phone;

const RIGHT_CODE = '123456';
const WRONG_CODE = '111111';

// Each row holds a name, a user and the titles of the code screens in their order. With an empty
// list the loop does nothing, and the login must be complete after the password.
it.each([
  ['no second step', 'demo@example.com', []],
  ['a code by e-mail', 'emailcode@example.com', ['Email Verification']],
  ['a code by phone', 'phonecode@example.com', ['Phone verification']],
  ['the authenticator', 'mfa@example.com', ['2FA Code']],
  [
    'a code by e-mail and the authenticator',
    'emailmfa@example.com',
    ['Email Verification', '2FA Code'],
  ],
  [
    'a code by phone and the authenticator',
    'phonemfa@example.com',
    ['Phone verification', '2FA Code'],
  ],
])('logs in with %s', async (_name, email, titles) => {
  await openLogin();
  await logIn(email);
  // The field of an earlier step stays in the page, so the step's index picks the right one: 0 for
  // the e-mail code, 1 for the authenticator that follows it. The space in the code has to be
  // dropped by the client.
  for (const [index, title] of titles.entries()) {
    await phone.client.page.getByText(title, { exact: true }).waitFor();
    // A code pasted from a message; the last one submits the form.
    await part('verification-field').nth(index).fill('123 456');
  }
  await expectLoggedIn();

  // Events wait until the screens have come to rest.
  const told = await phone.client.page
    .waitForFunction(() => {
      const calls = JSON.stringify(globalThis.__vendorCalls);
      // Gives false until the event is recorded, which makes Playwright ask again, and then the
      // recorded calls themselves. The checks below thus work on the very text in which the event
      // was found.
      return calls.includes('"Sign In Success"') && calls;
    })
    .then((handle) => handle.jsonValue() as Promise<string>);
  // One login must be told once, however many steps it took. Without a match the result would be
  // null, which fails here as well.
  expect(told.match(/"Sign In Success"/g)).toHaveLength(1);
  // Parts of passwords and tokens are enough here: a longer value that contains one of them is
  // found too.
  for (const secret of ['demo-pass', 'demo-token', 'p2fa-', RIGHT_CODE]) {
    expect(told).not.toContain(secret);
  }
  expect(phone.client.faults).toEqual([]);
});

it('presses nothing at home for a thumb that was on its way to "Submit"', async () => {
  const { page } = phone.client;
  // Measured before the login form opens, while the tab is on the screen. The taps later go to
  // this spot whatever lies there.
  const tab = await part('tabMarkets').boundingBox();
  if (!tab) throw new Error('The tab is missing');
  const openMarkets = () => page.touchscreen.tap(tab.x + tab.width / 2, tab.y + tab.height / 2);
  await openLogin();
  await logIn('emailcode@example.com');
  await part('verification-field').fill(RIGHT_CODE);
  // Playwright itself would wait until nothing rests any more.
  await page.waitForFunction(() => document.querySelector('[data-testid=resting-spot]'));
  // The first tap falls while the resting spot is in the page and must do nothing, even a second
  // later. The same tap then has to leave the home screen, which proves that the position was
  // right all along.
  await openMarkets();
  await page.waitForTimeout(1000);
  expect(await part('home-screen').isVisible()).toBe(true);
  await openMarkets();
  await part('home-screen').waitFor({ state: 'hidden' });
});

it('names each refusal beside its field, and forgets it with the next attempt', async () => {
  await openLogin();
  // The rows run in one form without leaving it, so each message has to appear in place of the one
  // before. The last line of the list ends with a blocked user, and the login that follows must
  // still succeed.
  for (const [email, password, text] of [
    ['demo@example.com', 'wrong', 'Invalid password. 4 attempts left'],
    ['nobody@nowhere.example', 'demo-pass', 'User not found. Click here to create a new account'],
    ['deleted@example.com', 'demo-pass', 'Account is deleted. To reactivate it, please'],
    ['nopassword@example.com', 'demo-pass', 'Password is not set.'],
    ['blocked@example.com', 'demo-pass', 'Maximum allowed attempts exhausted.'],
  ] as const) {
    await logIn(email, password);
    await phone.client.page.getByText(text).first().waitFor();
  }
  await phone.client.page.getByText('Account is deleted').waitFor({ state: 'detached' });
  await logIn('demo@example.com');
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('leads the owner of a deleted account to the page that brings it back', async () => {
  await openLogin();
  await logIn('deleted@example.com');
  await part('account-reactivation/button').tap();
  await hosted().getByTestId('web-deleted-account').getByText('deleted@example.com').waitFor();
  expect(ownFaults()).toEqual([]);
});

it('finishes a registration that was left before its last step', async () => {
  await openLogin();
  await logIn('unverified@example.com');
  await phone.client.page.getByText('Your registration is still pending Redirecting...').waitFor();
  // A complete code is enough; no button is tapped to submit it.
  await part('verification-field').fill(RIGHT_CODE);
  await expectLoggedIn();
  // The three events may come at different times, so the page is asked until all are recorded. The
  // quotes around each name keep it from matching inside a longer one.
  await phone.client.page.waitForFunction(() =>
    ['Register Success', 'Email Verification Completed', 'Signup_Successful'].every((event) =>
      JSON.stringify(globalThis.__vendorCalls).includes(`"${event}"`),
    ),
  );
  expect(ownFaults()).toEqual([]);
});

it('lets a wrong code be mended, or sent the other way', async () => {
  await openLogin();
  await logIn('emailcode@example.com');
  await part('verification-field').fill(WRONG_CODE);
  await phone.client.page.getByText('Email Otp Invalid. 4 attempts left').waitFor();

  // A tap on a cell takes back what stands from there on.
  const cell = await part('otp-cell-3').boundingBox();
  if (!cell) throw new Error('The cell is missing');
  await phone.client.page.touchscreen.tap(cell.x + cell.width / 2, cell.y + cell.height / 2);
  // Cells count from 0, so the tap on cell 3 leaves 111 standing. Three more digits make 111222,
  // which is complete and goes out by itself: still wrong, and one attempt fewer.
  await phone.client.page.keyboard.type('222');
  await phone.client.page.getByText('Email Otp Invalid. 3 attempts left').waitFor();

  // Asks for the code by phone instead. The field must then accept the right code although two
  // wrong ones went before it.
  await part('send-otp-on-phone/button').tap();
  await phone.client.page.getByText('Phone verification').waitFor();
  await part('verification-field').fill(RIGHT_CODE);
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('says why it takes no code any more, also without a code that was sent', async () => {
  await openLogin();
  await logIn('mfa@example.com');
  // In seconds: 900 / 60 gives the 15 minutes that the message must name.
  const context = { time: 900 };
  phone.client.sandbox.control.refuse({
    path: '/v2/login/mfa_auth',
    code: 'login_blocked',
    context,
  });
  await part('verification-field').fill(RIGHT_CODE);
  await phone.client.page.getByText('Please wait for 15 minutes').waitFor();
});

it('waits for a slow answer, and says so when there is none', async () => {
  await openLogin();
  // Set after the form is open and before the login is sent. The notice can then come only from
  // the client giving up its wait.
  phone.client.sandbox.control.delay({ path: '/v2/login', delay: 'never', times: 1 });
  await logIn('mfa@example.com');
  const notices = phone.client.page.getByText('There is an issue in processing your request.');
  await notices.waitFor();

  // Long enough for the loader to be seen, and short enough for the answer to count.
  phone.client.sandbox.control.delay({ path: '/v2/login', delay: 800, times: 1 });
  await part('submit-login/button').tap();
  await part('submit-login/button-loader').waitFor();
  await phone.client.page.getByText('2FA Code', { exact: true }).waitFor();

  // The common notice leaves this request out.
  phone.client.sandbox.control.refuse({ path: '/v2/login/mfa_auth', code: 'unheard_of', times: 1 });
  await part('verification-field').fill(RIGHT_CODE);
  // The first notice still stands, so the new one is the second match, at index 1. Waiting for any
  // match would succeed at once and prove nothing.
  await notices.nth(1).waitFor();
  // The code is still in its field, so submitting again is enough now that the single refusal is
  // used up.
  await part('submit-security/button').tap();
  await expectLoggedIn();
  expect(ownFaults()).toEqual([]);
});

it('starts on a page of the web application and returns there, logged in on both sides', async () => {
  await part('tabTrade').click();
  await hosted().getByTestId('web-native-login').click();
  await logIn('phonecode@example.com');
  await part('verification-field').fill(RIGHT_CODE);
  // The native form has to close before the page beneath is judged. The contract shows that the
  // user is back where the login was started, and the logout button that the page knows of the
  // login.
  await part('verification-field').waitFor({ state: 'detached' });
  await hosted().getByTestId('web-logout').waitFor();
  await hosted().getByTestId('web-contract').waitFor();
  expect(phone.client.faults).toEqual([]);
});

// The other direction: the page is first opened after the native login and must need no login of
// its own.
it('starts natively and finds the web application logged in', async () => {
  await openLogin();
  await logIn('demo@example.com');
  await expectLoggedIn();
  await part('tabTrade').click();
  await hosted().getByTestId('web-logout').waitFor();
  expect(phone.client.faults).toEqual([]);
});
