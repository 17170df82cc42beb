/*
 * Tests what becomes of login attempts that are slow, given up, refused or tapped twice. sendLogin
 * returns once the request has left, not when it is answered, so a test can close the screen or
 * log in as somebody else in the meantime. slowLogin has to come before it to hold that answer
 * back. loggedInAs then tells from the stored token whose login the client has kept.
 */
import { type Client, openClient } from './openClient';

const FAILURE = 'There is an issue in processing your request.';
/**
 * Tests that expect no effect wait 500 ms longer than this, 2000 ms in all, so that the delayed
 * answer has come before they look.
 */
const SLOW_MS = 1_500;

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  client.page.setDefaultTimeout(10_000);
  await client.page.getByTestId('home-screen').waitFor();
});
afterEach(() => client.close());

const part = (testId: string) => client.page.getByTestId(testId);

async function sendLogin(email: string) {
  // Looks for the button inside home-scroll, so the home screen has to be open when this is
  // called.
  await part('home-scroll').getByTestId('log-in/button').tap();
  await part('user-email').fill(email);
  await part('user-password').fill('demo-pass');
  // Waits from before the tap, so that the request is not missed. endsWith keeps out longer paths
  // such as /v2/login/mfa_auth.
  const request = client.page.waitForRequest((sent) => sent.url().endsWith('/v2/login'));
  await part('submit-login/button').tap();
  await request;
}

async function leaveLogin() {
  await part('header-cancel-btn/iconButton').tap();
  await part('loginScreenTitle').waitFor({ state: 'detached' });
}

/**
 * With the default of 1 only the first login is slowed, and a second one can overtake it.
 */
const slowLogin = (times = 1) =>
  client.sandbox.control.delay({ path: '/v2/login', delay: SLOW_MS, times });

/**
 * Asks the sandbox whose token is stored instead of trusting that there is one, so a token of the
 * wrong user is noticed. With nothing stored, '{}' is parsed, which has no value, and the result
 * is 'nobody'.
 */
async function loggedInAs() {
  const stored = await client.page.evaluate(() =>
    sessionStorage.getItem('client-store:vantu/auth'),
  );
  const token: string | undefined = JSON.parse(stored ?? '{}').value;
  if (!token) return 'nobody';
  const answer = await client.context.request.get(`${client.sandbox.origin}/v2/profile`, {
    headers: { Authorization: token },
  });
  return (await answer.json()).result.email;
}

it('forgets a slow login whose screen was closed', async () => {
  slowLogin();
  await sendLogin('demo@example.com');
  await leaveLogin();
  await client.page.waitForTimeout(SLOW_MS + 500);
  expect(await loggedInAs()).toBe('nobody');
  expect(await part('log-in/button').count()).toBeGreaterThan(0);
});

it.each([
  ['logs in', 'demo@example.com'],
  ['asks for a code', 'emailcode@example.com'],
])('keeps the next login when a slow one that was given up %s', async (_name, slowEmail) => {
  slowLogin();
  await sendLogin(slowEmail);
  await leaveLogin();
  // This login is answered first. The late answer to the earlier one must neither replace its
  // token nor bring up the step for a code.
  await sendLogin('cross@example.com');
  await part('account-equity-card').waitFor();
  await client.page.waitForTimeout(SLOW_MS + 500);
  expect(await loggedInAs()).toBe('cross@example.com');
  expect(await part('submit-security/button').count()).toBe(0);
});

it('asks for no code over the screen that somebody has gone on to', async () => {
  slowLogin();
  await sendLogin('emailcode@example.com');
  // Goes on to another screen instead of closing the login, while the answer that asks for a code
  // is still out.
  await part('forgot-password/button').tap();
  await client.page.waitForTimeout(SLOW_MS + 500);
  expect(await part('submit-security/button').count()).toBe(0);
});

it('logs in although the client takes itself for offline, and says at once when that fails', async () => {
  const { control } = client.sandbox;
  // With this path refused the client takes itself for offline. The reload and the pause below let
  // it come to that view before the login.
  control.refuse({ path: '/favicon.ico', status: 503 });
  await client.page.reload();
  await part('home-screen').waitFor();
  await client.page.waitForTimeout(500);

  // Refuses one login only, so the second tap on the same filled form gets through.
  control.refuse({ path: '/v2/login', status: 502, code: 'busy', times: 1 });
  await sendLogin('demo@example.com');
  await client.page.getByText(FAILURE).first().waitFor();
  await part('submit-login/button').tap();
  await part('loginScreenTitle').waitFor({ state: 'detached' });
  expect(await loggedInAs()).toBe('demo@example.com');
});

it('says nothing of one address under another', async () => {
  slowLogin();
  await sendLogin('nobody@nowhere.example');
  // The address changes while the answer about the first one is out, so a 'User not found' would
  // now stand under the wrong address.
  await part('user-email').fill('demo@example.com');
  await part('submit-login/button-loader').waitFor({ state: 'detached' });
  expect(await client.page.getByText('User not found').count()).toBe(0);
});

it('ends at home when the login for the watchlist was closed before', async () => {
  await part('tabMarkets').tap();
  await part('MarketsWatchListTab-tab-label').tap();
  await part('navigate-to-login').tap();
  await part('loginScreenTitle').waitFor();
  // The login was opened on the way to the watchlist. Once it is closed, a later login from home
  // must not lead there.
  await leaveLogin();
  await part('tabHome').last().tap();
  await sendLogin('demo@example.com');
  await part('account-equity-card').waitFor();
});

it('does not take an answer without a login for one', async () => {
  // The status says success while the body carries an error code, so the client must not go by the
  // status alone.
  client.sandbox.control.refuse({ path: '/v2/login', status: 200, code: 'busy' });
  await sendLogin('demo@example.com');
  await client.page.getByText(FAILURE).first().waitFor();
  expect(await part('loginScreenTitle').count()).toBe(1);
});

it('takes a double tap for one, whose second half would cost an attempt or a message', async () => {
  const sent: string[] = [];
  // Keeps the bare paths, without origin or query, so that they can be counted per path at the
  // end.
  client.page.on('request', (request) => sent.push(new URL(request.url()).pathname));
  await sendLogin('emailmfa@example.com');
  await part('send-otp-on-phone/button').dblclick();
  await client.page.getByText('Phone verification').waitFor();

  client.sandbox.control.refuse({ path: '/v2/login/mfa_auth', code: 'busy', times: 1 });
  await part('verification-field').first().fill('123456');
  // Filling the second code sends both: the failure below appears before any button is tapped.
  await part('verification-field').last().fill('123456');
  await client.page.getByText(FAILURE).first().waitFor();
  await part('submit-security/button').dblclick();
  await part('account-equity-card').waitFor();

  const timesSent = (path: string) => sent.filter((other) => other === path).length;
  expect(timesSent('/v2/login/verification_code_on_phone_number')).toBe(1);
  // One request came from filling in the codes and was refused, the other from the double tap.
  // Three would mean that both halves of it had been sent.
  expect(timesSent('/v2/login/mfa_auth')).toBe(2);
});
