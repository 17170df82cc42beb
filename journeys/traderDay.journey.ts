/*
 * Follows one trader through a whole day: looking around as a visitor, logging in, trading in the
 * hosted web application, watching the equity move, changing the theme and logging out. The
 * client's own screens and the web application in its iframe have to stay in step, so actions in
 * one are checked in the other. At the end nothing about the user may remain in the browser's
 * storage.
 */
import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId);
/**
 * A text matches anywhere in the element, so '$8.' fixes the dollars and leaves the cents open.
 */
const showing = (testId: string, text: string | RegExp) => part(testId).filter({ hasText: text });
const hosted = () => part('main-web-view').frameLocator('iframe');

/** From its row on the home screen to its page in the web application. */
async function openContract(symbol: string) {
  await showing('contract-card', symbol).tap();
  await hosted().getByTestId('web-contract').getByText(symbol).first().waitFor();
}

/** However short the next list is, the tabs stay under the finger. */
async function switchTabsFarDown() {
  await part('home-scroll').evaluate((screen) => {
    screen.scrollTop = screen.scrollHeight;
  });
  const height = async () => (await part('move-options').boundingBox())?.y;
  // Measured after scrolling to the end, when the tabs have reached the top; a short list that
  // pulled the screen back would move them.
  const pinned = await height();
  await part('move-options').tap();
  await showing('contract-card', 'M-BTC').first().waitFor();
  expect(await height()).toBe(pinned);
  await part('futures').tap();
}

async function goHome() {
  // Escape stands in for the way back from the web application to the home screen.
  await client.page.keyboard.press('Escape');
  await part('home-scroll').waitFor();
}

it('serves a trader from the first look at the market to the logout', async () => {
  const { page, context, sandbox } = client;
  await openContract('DOGEUSD');
  await goHome();

  await logIn(page);
  await showing('positions-orders-count', '6 / 2').waitFor();
  // The amount is masked until the tap below reveals it.
  await showing('inr-equity', '₹****').waitFor();
  await part('reveal-equity-off/iconButton').tap();
  await switchTabsFarDown();

  await openContract('DOGEUSD');
  await hosted().getByTestId('web-order-type').selectOption('market');
  await hosted().getByTestId('web-size-input').fill('10');
  await hosted().getByTestId('web-place-order').click();
  await hosted().getByTestId('web-position-DOGEUSD').waitFor();
  await goHome();
  // The order in DOGEUSD has opened a seventh position; the two waiting orders are untouched.
  await showing('positions-orders-count', '7 / 2').waitFor();

  // Each cent is worth ten dollars.
  await showing('usd-equity', '$5.').waitFor();
  sandbox.control.setPrice({ symbol: 'DOGEUSD', price: 3.2 });
  await showing('usd-equity', '$8.').waitFor();
  await showing('upnl-usd', '$2.').waitFor();
  // After a reload the amount can no longer come from what the page kept in memory.
  await page.reload();
  await showing('usd-equity', '$8.').waitFor();

  await openContract('DOGEUSD');
  await hosted().getByTestId('web-close-DOGEUSD').click();
  await hosted().getByTestId('web-confirm').click();
  await goHome();
  await showing('positions-orders-count', '6 / 2').waitFor();

  await part('my-account/iconButton').tap();
  const surface = () =>
    part('account-screen').evaluate((element) => getComputedStyle(element).backgroundColor);
  const dark = await surface();
  await part('theme').tap();
  // The web application sits behind the account screen, so it is enough that the element is there,
  // visible or not.
  await hosted().locator('[data-theme="light"]').waitFor({ state: 'attached' });
  expect(await surface()).not.toBe(dark);

  const user = userForSignIn(sandbox.world, DEMO_EMAIL);
  // Taken before the logout, which may remove the sessions from the sandbox.
  const tokens = [...sandbox.world.sessions.keys()];
  // Without a token the search further down would pass and prove nothing.
  expect(tokens.length).toBeGreaterThan(0);
  await part('logout').tap();
  await part('home-scroll').getByTestId('log-in/button').waitFor();
  await part('account-equity-card').waitFor({ state: 'detached' });

  // The state of the context covers cookies, local storage and IndexedDB but not the session
  // storage, which is read apart.
  const ofTab = await page.evaluate(() => JSON.stringify(sessionStorage));
  const stored = ofTab + JSON.stringify(await context.storageState({ indexedDB: true }));
  // The theme may stay, and finding it shows that the storage was really read.
  expect(stored).toContain('ind_light');
  for (const trace of [DEMO_EMAIL, user?.profile.phone_number, 'balance-details', ...tokens]) {
    expect(stored).not.toContain(trace);
  }
  const calls = await page.evaluate(() => globalThis.__vendorCalls?.map(({ call }) => call) ?? []);
  // A call that never happened has the index -1, so a missing reset fails here too.
  expect(calls.lastIndexOf('reset')).toBeGreaterThan(calls.lastIndexOf('identify'));
});
