/*
 * Tests how the client starts: with a stored theme, with a stored login, from a link, and while
 * the exchange changes its status. Each test opens its own client, since the one about logins has
 * to fill the storage before the client runs and therefore begins at another path. afterEach
 * closes whichever client was opened and expects no faults.
 */
import { openSession } from '../sandbox/world/sessions';
import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { type Client, openClient } from './openClient';

let client: Client;
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const LIGHT_SURFACE = 'rgb(243, 244, 246)';
const LIGHT_THEME = '{"value":"ind_light","version":1}';

it('opens on the home screen and finds what was stored after a reload', async () => {
  client = await openClient({ path: '/client/' });
  const { page } = client;
  const home = page.getByTestId('home-screen');
  await home.waitFor();
  await page.locator('.boot-splash').waitFor({ state: 'detached' });
  expect(await page.title()).toBe('Vantu Exchange India');
  expect(page.url()).toBe(`${client.sandbox.origin}/client/`);

  await page.evaluate(
    (text) => localStorage.setItem('client-store:vantu/theme', text),
    LIGHT_THEME,
  );
  // The reload makes the client start again with the theme that was written to storage.
  await page.reload();
  await home.waitFor();
  // The screen is drawn dark until the stored theme has been read.
  await page.waitForFunction(
    (colour) =>
      getComputedStyle(document.querySelector('[data-testid="home-screen"]') as Element)
        .backgroundColor === colour,
    LIGHT_SURFACE,
  );
});

// The second value is the time left by the phone's clock: 86,400 seconds, which is a day ahead, or
// a minute ago.
it.each([
  ['that still holds', 24 * 60 * 60],
  // Only the exchange knows whether it has ended.
  ["that has run out by the phone's clock", -60],
])('keeps a login %s', async (_name, secondsLeft) => {
  // No client runs yet, which would notice that its feed ends when the page does.
  client = await openClient({ path: '/favicon.ico' });
  const { page, sandbox } = client;

  const user = userForSignIn(sandbox.world, DEMO_EMAIL);
  if (!user) throw new Error('The demo user is missing');
  // Opens the session directly in the sandbox's world, so the exchange accepts the token although
  // nobody went through the login screen.
  const { token } = openSession(sandbox.world, user);
  // In a browser a login lasts as long as the tab.
  const store = (key: string, value: string) =>
    page.evaluate((entry) => sessionStorage.setItem(entry.key, entry.text), {
      key: `client-store:vantu/${key}`,
      text: JSON.stringify({ value, version: 1 }),
    });
  await store('auth', token);
  // Stored in whole seconds: at 1,700,000,000,500 ms with -60 left, this gives 1699999940.
  await store('auth-token-expiry', String(Math.floor(Date.now() / 1000) + secondsLeft));

  const profileRequests: string[] = [];
  // Listens from before the client is opened, so that its first requests are caught.
  page.on('request', (request) => {
    if (request.url().endsWith('/v2/profile')) profileRequests.push(request.url());
  });
  await page.goto(`${sandbox.origin}/client/`);
  await page.getByTestId('home-screen').waitFor();

  const stored = await page.evaluate(() => sessionStorage.getItem('client-store:vantu/auth'));
  expect(JSON.parse(stored ?? '{}').value).not.toBe('');
  // A request for the profile shows that the client tried the login with the exchange, even when
  // its own clock says that it has ended.
  expect(profileRequests).not.toEqual([]);
});

it('opens the page that a link asks for, and goes back from it', async () => {
  client = await openClient({ path: '/client/' });
  const { page, sandbox } = client;
  const target = encodeURIComponent(`${sandbox.origin}/app/account/positions`);
  // The target is encoded twice, once as part of the app link and once more as part of the query.
  // A slash becomes %2F and then %252F, so each reading takes off one layer.
  const link = encodeURIComponent(`vedadavedizizuzoze://webview/${target}`);
  // Waits from before the navigation, because the frame may load while goto is still running.
  const opened = page.waitForEvent('framenavigated', (frame) =>
    frame.url().endsWith('/app/account/positions'),
  );
  await page.goto(`${sandbox.origin}/client/?link=${link}`);
  await opened;
  await page.getByTestId('home-screen').waitFor({ state: 'hidden' });
  await page.keyboard.press('Escape');
  await page.getByTestId('home-screen').waitFor();
});

it('follows the exchange into maintenance and heavy load, and back', async () => {
  client = await openClient({ path: '/client/' });
  const { page, sandbox } = client;
  const home = page.getByTestId('home-screen');
  await home.waitFor();

  sandbox.control.startMaintenance();
  await page.getByTestId('maintenance-screen').waitFor();
  // Home has to be gone altogether, not just covered by the maintenance screen.
  expect(await home.count()).toBe(0);
  sandbox.control.finishMaintenance();
  await home.waitFor();

  sandbox.control.setStatus({ status: 'degraded_mode' });
  // The web application has only just loaded, so it shows what can still be done.
  await home.waitFor({ state: 'detached' });
  await page.getByTestId('main-web-view').waitFor();
  sandbox.control.setStatus({ status: 'live' });
  // Attached is enough here: home has to exist again, but need not be visible while the web view
  // may still be in front.
  await home.waitFor({ state: 'attached' });
});
