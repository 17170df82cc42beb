import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(() => client.close());

it('keeps tiles and markets in their places while profile and account arrive late', async () => {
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

  for (const path of ['/v2/profile', '/v2/users/profile']) {
    sandbox.control.delay({ path, delay: 2000 });
  }
  await page.reload();
  await part('account-placeholder').waitFor();
  await part('research').waitFor();
  const early = await places();
  await part('live-chat-tile').waitFor();
  await part('failed-deposit').waitFor();
  // Browsers tell heights in whole points.
  expect(await places()).toEqual(early.map((height) => expect.closeTo(height, 0)));
});
