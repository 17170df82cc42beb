/*
 * Checks two entries of the hub: the page for API keys, which sends a visitor through the login
 * first, and the assistant, which is handed the user's token. Each test gets a client of its own,
 * walks to the hub with openHub and looks at the pages inside the web views' iframes.
 */
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(async () => {
  await client.close();
  // Checked after closing, so that faults noted up to then count as well.
  expect(client.faults).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId);
const hosted = () => part('main-web-view').frameLocator('iframe');

async function openHub() {
  await part('more').tap();
  await part('algo_hub').tap();
  await part('algo-hub-screen').waitFor();
}

it('leads a visitor through the login to the page they wanted, and back to the hub', async () => {
  const { page } = client;
  await openHub();
  await part('apis').tap();
  await part('user-email').fill('demo@example.com');
  await part('user-password').fill('demo-pass');
  await part('submit-login/button').tap();
  await hosted().getByTestId('web-path').getByText('/app/account/manageapikeys').waitFor();
  await page.goBack();
  await part('algo-hub-screen').waitFor();
  await part('api_wendrix').waitFor();
});

it('signs the user in at the assistant, and tells nobody else the token', async () => {
  const { page, sandbox } = client;
  await logIn(page);
  await openHub();
  // Set up before the tap, so that a request sent at once is not missed.
  const asked = page.waitForRequest((request) => request.url().includes('/api/auth/token'));
  await part('api_wendrix').tap();
  const { origin, searchParams } = new URL((await asked).url());
  expect(origin).not.toBe(sandbox.origin);
  const token = searchParams.get('token') ?? '';
  // The token has to be the key of a session the sandbox knows, so a made-up one would not pass.
  expect([...sandbox.world.sessions.keys()]).toContain(token);
  expect(searchParams.get('theme')).toBe('indian_dark');

  await part('landing-page-web-view').frameLocator('iframe').getByText('API assistant').waitFor();
  // Collects the recorded vendor calls, the page's address and its history state, so that one
  // search covers three places where the token could turn up.
  const told = await page.evaluate(() => [globalThis.__vendorCalls, location.href, history.state]);
  expect(JSON.stringify(told)).not.toContain(token);
});
