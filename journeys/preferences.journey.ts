import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  await logIn(client.page);
});
afterEach(() => client.close());

const UPDATE = '/v2/profile/update_preferences';
const part = (testId: string) => client.page.getByTestId(testId);
const isTicked = (id: string) => part(id).getAttribute('aria-checked');
const stored = () => userForSignIn(client.sandbox.world, DEMO_EMAIL)?.profile.preferences;

async function openPreferences() {
  await part('my-account/iconButton').locator('visible=true').first().tap();
  await part('preferences').tap();
  await part('preferences-screen').waitFor();
}

/** What the client has told the web application of the user's choices. */
const told = async () => {
  const page = client.page.frames().find((frame) => frame.url().includes('/app/'));
  const messages = (await page?.evaluate(() => window.receivedFromClient)) ?? [];
  return messages.filter(({ name }) => name === 'USER_PROFILE_UPDATE').map(({ data }) => data);
};

it('keeps a changed preference, and puts back one that the exchange refuses', async () => {
  const { page, sandbox, faults } = client;
  const writes: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(UPDATE)) writes.push(request.postDataJSON().preferences);
  });
  await openPreferences();

  sandbox.control.delay({ path: UPDATE, times: 1, delay: 400 });
  await part('showCloseAllPosition').tap();
  expect(await isTicked('showCloseAllPosition')).toBe('false');
  // It has not been answered yet.
  await part('showCloseAllPosition').tap();
  await page.getByText('Preference Updated.').waitFor();
  expect(writes).toEqual([{ showCloseAllPosition: false }]);
  expect(await told()).toEqual([{ showCloseAllPosition: false }]);

  sandbox.control.refuse({ path: UPDATE, times: 1, status: 503 });
  await part('showOrderOnChart').tap();
  await page.getByText('Preference Update Failed. Try Again!').waitFor();
  expect(await isTicked('showOrderOnChart')).toBe('true');
  expect(writes).toHaveLength(2);
  expect(await told()).toHaveLength(1);

  await page.reload();
  await openPreferences();
  await part('showCloseAllPosition').and(page.locator('[aria-checked=false]')).waitFor();
  expect(await isTicked('showOrderOnChart')).toBe('true');
  expect(stored()).toMatchObject({ showCloseAllPosition: false, showOrderOnChart: true });

  await part('notifications').tap();
  const emails = page.getByRole('checkbox', { name: 'Marketing, Email', disabled: false });
  await emails.tap();
  await emails.and(page.locator('[aria-checked=false]')).waitFor();
  await page.goBack();
  await emails.waitFor({ state: 'detached' });

  await page.goBack();
  await page.goBack();
  await part('tabPositions').locator('visible=true').first().tap();
  const hosted = part('main-web-view').frameLocator('iframe');
  await hosted.getByTestId('web-position-BTCUSD').waitFor();
  await hosted.getByTestId('web-close-all').waitFor({ state: 'hidden' });
  expect(faults.filter((fault) => !fault.includes('503'))).toEqual([]);
});
