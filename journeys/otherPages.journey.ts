import { HOSTED_PAGE_SCRIPT } from '../sandbox/site/hostedPageScript';
import { lookAtPage } from '../src/shell/bridge/pageScripts/lookAtPage';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

/** What no hosted page owes the client: each of these is another one than that of the local exchange. */
let client: Client;
let loads: number;
beforeEach(async () => {
  client = await openClient({ path: '/favicon.ico' });
  loads = 0;
});
afterEach(() => client.close());

const hosted = () => client.page.getByTestId('main-web-view').frameLocator('iframe');
const open = async () => {
  await client.page.goto(`${client.sandbox.origin}/client/`);
  await client.page.getByTestId('home-screen').waitFor();
};

/** `scriptOf` gets the number of the load, from 1. */
const host = (scriptOf: (load: number) => string) =>
  client.context.route('**/app/*', (route) => {
    loads += 1;
    const body = `<!doctype html>${HOSTED_PAGE_SCRIPT}<div id="root"></div><script>${scriptOf(loads)}</script>`;
    return route.fulfill({ contentType: 'text/html', body });
  });

const DRAW = `root.innerHTML = '<input aria-label="Quantity">';`;
const LISTEN = `
  const post = (messageType, payload) =>
    window.ReactNativeWebView.postMessage(JSON.stringify({ messageType, payload }));
  const stored = () => JSON.parse(localStorage.getItem('persist:root') ?? 'null');
  const heard = (name, act) => addEventListener('message', ({ data }) => {
    if (data.payload?.name === name) act(data.payload.data);
  });
  const keep = (user) =>
    localStorage.setItem('persist:root', JSON.stringify({ user: JSON.stringify(user) }));
`;

it('leaves a page alone whose script comes late, and that never says that it works', async () => {
  await host(() => `setTimeout(() => { ${DRAW} }, 5000)`);
  await open();
  await client.page.getByTestId('tabTrade').tap();
  await hosted().getByLabel('Quantity').fill('12');
  await client.page.waitForTimeout(7_000);
  expect(await hosted().getByLabel('Quantity').inputValue()).toBe('12');
  expect(await client.page.getByTestId('web-view-error').count()).toBe(0);
  expect(loads).toBe(1);
});

it('loads a page once more that came without its script', async () => {
  await host((load) => (load === 1 ? '' : DRAW));
  await open();
  await client.page.getByTestId('tabTrade').tap();
  await hosted().getByLabel('Quantity').waitFor();
  expect(loads).toBe(2);
});

it('does not keep a page loading that loads itself anew at each login and logout', async () => {
  await host(
    () => `${DRAW} ${LISTEN}
      heard('AUTH_TOKEN', ({ userData }) => { keep(userData); location.reload(); });
      heard('LOGOUT', () => { localStorage.removeItem('persist:root'); location.reload(); });
      post('APP_LOADED');`,
  );
  await open();
  await client.page.waitForTimeout(2000);
  expect(loads).toBe(1);
  await logIn(client.page);
  await client.page.waitForTimeout(3000);
  // The user that it has stored shows that it has heard.
  expect(loads).toBe(1 + 1);
  await client.page.getByTestId('my-account/iconButton').tap();
  await client.page.getByTestId('logout').tap();
  await client.page.waitForTimeout(3000);
  // Nothing shows that of a logout.
  expect(loads).toBe(2 + 3);
  await open();
  await client.page.waitForTimeout(2000);
  expect(loads).toBe(5 + 1);
});

it.each([
  ['at once', 'report();'],
  ['after the renewal', 'setTimeout(report, 2000);'],
  ['never', ''],
])('shares a renewed login with a page that reports the one before it %s', async (_name, start) => {
  await host(
    () => `${DRAW} ${LISTEN}
      heard('AUTH_TOKEN', ({ userData }) => keep(userData));
      const report = () => {
        if (stored()) post('USER_AUTHORIZED', { user: JSON.parse(stored().user) });
      };
      ${start}`,
  );
  await open();
  await logIn(client.page);
  const token = () =>
    client.page.evaluate(() => sessionStorage.getItem('client-store:vantu/auth') ?? '');
  const old = await token();
  await client.page.waitForTimeout(1000);
  await client.page.goto('about:blank');
  const closedMs = 23.5 * 60 * 60 * 1000;
  client.sandbox.control.setSpeed({ movesPerSecond: 0 });
  client.sandbox.control.advance({ ms: closedMs });
  await client.context.clock.setSystemTime(Date.now() + closedMs);
  await open();
  await client.page.waitForTimeout(4000);
  expect(await token()).not.toBe(old);
  const known = await hosted()
    .locator('body')
    .evaluate(() => localStorage.getItem('persist:root') ?? '');
  expect(known).toContain(JSON.parse(await token()).value);
});

it('tells what there is to see on a page', async () => {
  const { page } = client;
  await page.goto('about:blank');
  const contentOf = async (body: string) => {
    await page.setContent(body);
    return page.evaluate((script) => {
      let content: unknown;
      const postMessage = (text: string) => {
        content = JSON.parse(text).payload.content;
      };
      Object.assign(window, { ReactNativeWebView: { postMessage } });
      // biome-ignore lint/security/noGlobalEval: as phones do
      eval(script);
      return content;
    }, lookAtPage);
  };
  for (const [body, content] of [
    ['<noscript>Switch on scripts</noscript><div id="root"></div>', 'nothing'],
    ['<app-root></app-root>', 'nothing'],
    ['<svg style="display:none"></svg><iframe width="1" height="1"></iframe>', 'nothing'],
    ['<h1>404 Not Found</h1><a href="/">Home</a>', 'words'],
    ['<img width="99" height="99" alt="">', 'words'],
    ['<style>@keyframes a{to{rotate:1turn}}i{animation:a 1s infinite}</style><i></i>', 'words'],
    ['<textarea></textarea>', 'controls'],
    ['<canvas width="99" height="99"></canvas>', 'controls'],
  ] as const) {
    expect([body, await contentOf(body)]).toEqual([body, content]);
  }
});
