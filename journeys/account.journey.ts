import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  await logIn(client.page);
});
afterEach(async () => {
  expect(client.faults).toEqual([]);
  await client.close();
});

const part = (testId: string) => client.page.getByTestId(testId);
const loginButton = () => part('home-scroll').getByTestId('log-in/button');
const showing = (testId: string, text: string | RegExp) => part(testId).filter({ hasText: text });

it('shows the account on request, moving with the market and with its positions', async () => {
  const { sandbox } = client;
  await showing('inr-equity', '₹****').waitFor();
  await showing('positions-orders-count', '4 / 2').waitFor();
  await part('reveal-equity-off/iconButton').tap();
  await showing('usd-equity', '$5.').waitFor();

  sandbox.control.setPrice({ symbol: 'BTCUSD', price: 90_000 });
  await showing('upnl-inr', '-₹').waitFor();
  await showing('usd-equity', '$4.').waitFor();

  await client.page.reload();
  await showing('usd-equity', '$4.').waitFor();

  sandbox.control.liquidate({ symbol: 'BTCUSD' });
  await showing('positions-orders-count', /^3 \//).waitFor();
});

it('changes the theme of everything at once, and forgets the user at the logout', async () => {
  const { page, sandbox } = client;
  await part('reveal-equity-off/iconButton').tap();
  await part('my-account/iconButton').tap();
  const surface = () =>
    part('account-screen').evaluate((element) => getComputedStyle(element).backgroundColor);
  const dark = await surface();
  await part('theme').tap();
  await part('main-web-view').frameLocator('iframe').locator('[data-theme="light"]').waitFor({
    state: 'attached',
  });
  expect(await surface()).not.toBe(dark);

  const user = userForSignIn(sandbox.world, DEMO_EMAIL);
  const tokens = [...sandbox.world.sessions.keys()];
  expect(tokens.length).toBeGreaterThan(0);
  await part('logout').tap();
  await loginButton().waitFor();
  await part('account-equity-card').waitFor({ state: 'detached' });

  const stored = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  expect(stored).toContain('ind_light');
  for (const trace of [DEMO_EMAIL, user?.profile.phone_number, 'balance-details', ...tokens]) {
    expect(stored).not.toContain(trace);
  }
  const calls = await page.evaluate(() => globalThis.__vendorCalls?.map(({ call }) => call) ?? []);
  expect(calls.lastIndexOf('reset')).toBeGreaterThan(calls.lastIndexOf('identify'));
});
