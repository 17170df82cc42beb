import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(() => client.close());

/** The password of the demo user, and each token that the exchange has given out. */
const secrets = () => new RegExp(['demo-pass', ...client.sandbox.world.sessions.keys()].join('|'));
const hosted = () => client.page.getByTestId('main-web-view').frameLocator('iframe');

/** Waits until a call has been made, and gives all that the services were told since the last look. */
async function toldUntil(lastCall: string) {
  await client.page.waitForFunction(
    (wanted) => globalThis.__vendorCalls?.some(({ call }) => call === wanted),
    lastCall,
  );
  const calls = await client.page.evaluate(() => globalThis.__vendorCalls?.splice(0) ?? []);
  expect(JSON.stringify(calls)).not.toMatch(secrets());
  return (name: string) =>
    calls.filter((told) => told.service === name).map((told) => [told.call, ...told.args]);
}

it('introduces a user to the outside services and makes them forget', async () => {
  const { page, faults } = client;
  const atStart = await toldUntil('setAttribute');
  expect(atStart('attribution')).toEqual([['start']]);
  expect(atStart('engagement')).toEqual([['start']]);
  expect(atStart('device-risk')).toEqual([]);

  await page.getByTestId('tabTrade').click();
  await hosted().getByTestId('web-login-link').click();
  await hosted().getByTestId('web-fill-demo').click();
  await hosted().getByTestId('web-login').click();
  const atLogin = await toldUntil('setAttributes');
  const user = { id: '4711', email: 'demo@example.com' };
  expect(atLogin('device-risk')).toEqual([
    ['start', 0],
    ['addAppInsights'],
    ['setUserId', '4711'],
    ['setFlow', 'app_initialization'],
    ['submit'],
  ]);
  expect(atLogin('crash-reporting')).toContainEqual(['setUser', user]);
  expect(atLogin('product-analytics')).toContainEqual(['identify', '4711']);

  await hosted().getByTestId('web-logout').click();
  const atLogout = await toldUntil('reset');
  expect(atLogout('engagement')).toEqual([['logOut']]);
  expect(atLogout('crash-reporting')).toContainEqual(['setUser', null]);
  expect(atLogout('product-analytics').slice(-3)).toMatchObject([
    ['flush'],
    ['reset'],
    // Later events need it again.
    ['registerSuperProperties', {}],
  ]);
  expect(faults).toEqual([]);
});

it('leaves the markets to the web application when the remote configuration says so', async () => {
  const { page, sandbox } = client;
  sandbox.control.setRemoteConfig({ ENABLE_NATIVE_MARKETS_SCREEN: 'false' });
  await page.reload();
  await page.waitForFunction(() =>
    localStorage.getItem('client-store:vantu/remote-config')?.includes('false'),
  );
  await page.getByTestId('tabMarkets').click();
  await hosted().getByTestId('web-path').getByText('/app/futures/markets').waitFor();
});
