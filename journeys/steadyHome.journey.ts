/*
 * Checks that the home screen does not jump while its parts load. After the login some answers of
 * the sandbox are delayed in two groups, the page is reloaded, and the places of three parts are
 * compared before and after each group arrives.
 */
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(() => client.close());

it('keeps tiles and markets in their places while profile, account and payments arrive late', async () => {
  const { page, sandbox } = client;
  const part = (testId: string) => page.getByTestId(testId);
  // Read at one moment.
  const places = () =>
    page.evaluate(() =>
      ['research', 'index-prices', 'futures'].map(
        (id) => document.querySelector(`[data-testid="${id}"]`)?.getBoundingClientRect().y ?? 0,
      ),
    );
  await logIn(page);
  await part('failed-deposit').waitFor();
  await part('research').waitFor();

  // The account comes after 2 seconds and the payments after 4.5, so the first comparison falls
  // between the two.
  for (const path of ['/v2/profile', '/v2/users/profile']) {
    sandbox.control.delay({ path, delay: 2000 });
  }
  for (const path of ['/v2/withdrawals', '/v2/wallet/fiat_deposits']) {
    sandbox.control.delay({ path, delay: 4500 });
  }
  await page.reload();
  await part('account-placeholder').waitFor();
  await part('research').waitFor();
  // The later places may differ from these by less than half a point.
  const early = await places();
  // Browsers tell heights in whole points.
  const samePlaces = early.map((height) => expect.closeTo(height, 0));
  await part('account-equity-card').waitFor();
  expect(await part('failed-deposit').count()).toBe(0);
  expect(await places()).toEqual(samePlaces);
  await part('live-chat-tile').waitFor();
  await part('failed-deposit').waitFor();
  expect(await places()).toEqual(samePlaces);
});
