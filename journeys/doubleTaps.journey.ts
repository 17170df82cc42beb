import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

/** Between the two taps of a thumb. */
const GAP_MS = 200;

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  await logIn(client.page);
});
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId).locator('visible=true').first();

/** Does not wait for the client between the taps: a thumb doesn't either. */
async function tapTwice(testId: string) {
  const { page } = client;
  await part(testId).waitFor();
  // The screen before it has come to rest.
  await page.waitForTimeout(500);
  const box = await part(testId).boundingBox();
  if (!box) throw new Error(`${testId} has no place`);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const first = page.touchscreen.tap(x, y);
  await new Promise((done) => setTimeout(done, GAP_MS));
  await Promise.all([first, page.touchscreen.tap(x + 4, y - 3)]);
  await page.waitForTimeout(500);
}

it('takes a double tap for one, whatever comes to its spot', async () => {
  const { page, sandbox } = client;
  const preferencesNow = () => userForSignIn(sandbox.world, DEMO_EMAIL)?.profile.preferences;
  await tapTwice('my-account/iconButton');
  await part('preferences').tap();
  await tapTwice('confirmation');
  await part('takeProfitLimitOrder').and(page.locator('[aria-checked=true]')).waitFor();
  expect(preferencesNow()).toMatchObject({ takeProfitLimitOrder: true });

  sandbox.control.announceMaintenance({ startsInMs: 3_600_000, lastsMs: 3_600_000 });
  await page.reload();
  await tapTwice('close-trading-privileges-banner/iconButton');
  await part('home-screen').waitFor();

  await part('tabMarkets').tap();
  await tapTwice('MarketsMoveTab-tab-label');
  await page.getByRole('tab', { name: 'Straddle', selected: true }).waitFor();

  await part('MarketsWatchListTab-tab-label').tap();
  const watched = preferencesNow()?.favorites ?? [];
  await tapTwice('add-to-favorite/iconButton');
  expect(preferencesNow()?.favorites).toHaveLength(watched.length - 1);

  await part('tabHome').tap();
  await part('my-account/iconButton').tap();
  await tapTwice('logout');
  await tapTwice('offers');
  await part('landing-page-web-view').waitFor();
});

it('takes a press elsewhere at once, and quick presses where nothing has changed', async () => {
  const { page } = client;
  const explained = await part('price-change-distribution').boundingBox();
  await part('price-change-distribution').tap();
  await part('got-it/button').tap();
  // The sheet has left, though its engine is not done with it.
  await page.waitForTimeout(500);
  await page.touchscreen.tap((explained?.x ?? 0) + 20, (explained?.y ?? 0) + 8);
  await part('got-it/button').tap();

  await part('my-account/iconButton').tap();
  await part('preferences').tap();
  const box = part('showCloseAllPosition');
  await box.tap();
  expect(await box.getAttribute('aria-checked')).toBe('false');
  await page.getByText('Preference Updated.').waitFor();
  await box.tap();
  expect(await box.getAttribute('aria-checked')).toBe('true');
});
