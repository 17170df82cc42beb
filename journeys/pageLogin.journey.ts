import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(() => client.close());

const hosted = () => client.page.getByTestId('main-web-view').frameLocator('iframe');

/** The exchange answers, but its gateway keeps the web application back. */
async function startWithBrokenPage() {
  client.sandbox.control.turnAway({ path: '/app/home' });
  await client.page.reload();
  await client.page.getByTestId('home-screen').waitFor();
}

/** It is loaded again when the user comes to it. */
async function repairPage() {
  client.sandbox.control.behave();
  await client.page.getByTestId('tabTrade').tap();
}

it('takes a page along into each login and logout that it could not hear of', async () => {
  const { page } = client;
  await startWithBrokenPage();
  await logIn(page);
  await repairPage();
  await hosted().getByTestId('web-logout').waitFor();

  await startWithBrokenPage();
  await page.getByTestId('my-account/iconButton').tap();
  await page.getByTestId('logout').tap();
  await page.getByTestId('home-scroll').getByTestId('log-in/button').waitFor();
  await repairPage();
  await hosted().getByTestId('web-login-link').waitFor();
});

it('keeps a logout from a page that still goes by the old login after a restart', async () => {
  const { page } = client;
  await logIn(page);
  await page.getByTestId('tabTrade').tap();
  await hosted().getByTestId('web-logout').waitFor();
  const login = await hosted()
    .locator('body')
    .evaluate(() => sessionStorage.getItem('persist:root') ?? '');
  await page.keyboard.press('Escape');
  await page.getByTestId('my-account/iconButton').tap();
  await page.getByTestId('logout').tap();
  await page.getByTestId('home-scroll').getByTestId('log-in/button').waitFor();
  const news = 'client-store:vantu/login-news-for-page';
  await page.waitForFunction((key) => sessionStorage.getItem(key) === null, news);

  await page.evaluate((stored) => {
    for (const store of [sessionStorage, localStorage]) store.setItem('persist:root', stored);
  }, login);
  await page.reload();
  await page.getByTestId('home-screen').waitFor();
  await page.getByTestId('tabTrade').tap();
  await hosted().getByTestId('web-login-link').waitFor();

  // It may have reported that login before it heard, and hears once more then.
  await hosted()
    .locator('body')
    .evaluate((_body, stored) => {
      const payload = { user: JSON.parse(JSON.parse(stored).user), navigateToHome: false };
      return new Promise<void>((heard) => {
        window.addEventListener('message', ({ data }) => {
          if (data.payload?.name === 'LOGOUT') heard();
        });
        window.sendToClient('USER_AUTHORIZED', payload);
      });
    }, login);
  await page.keyboard.press('Escape');
  await page.getByTestId('home-scroll').getByTestId('log-in/button').waitFor();
});

it('leads back to the web application from a page that poses as it', async () => {
  const { page, sandbox } = client;
  await page.getByTestId('tabTrade').tap();
  await hosted().getByTestId('web-contract').waitFor();
  const address = `${sandbox.outsideOrigin}/app/home`;
  await hosted()
    .locator('body')
    .evaluate((_body, outside) => location.assign(outside), address);

  await page.getByRole('button', { name: 'Back' }).waitFor();
  await page.getByRole('button', { name: 'Close' }).tap();
  await page.getByTestId('home-screen').waitFor();
  await page.getByTestId('tabTrade').tap();
  await hosted().getByTestId('web-contract').waitFor();
});
