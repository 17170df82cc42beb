/*
 * Tests the web application alone, with a plain window in the client's place. showInFrame puts a
 * bridge on that window and loads the application in an iframe; what the application sends is
 * collected in window.posted, and say sends messages the other way. The tests then hold the
 * conversation that the client would: login, navigation, renewed tokens, dialogs and logout.
 */
import type { Frame } from 'playwright-core';
import { type Client, openClient } from './openClient';

interface Posted {
  messageType: string;
  payload?: Record<string, unknown>;
}

declare global {
  interface Window {
    posted: Posted[];
  }
}

let client: Client;

beforeEach(async () => {
  client = await openClient({ path: '/fees' });
});
afterEach(() => client.close());

/** A window that offers what the client offers, with the web application in a frame. */
async function showInFrame(address: string): Promise<Frame> {
  // The function runs in the browser and sees nothing of the scope around it, so the address is
  // handed over as an argument.
  await client.page.evaluate((src) => {
    // The list and the bridge have to be in place before the frame is added, or its first messages
    // would have nowhere to go.
    window.posted = [];
    Object.assign(window, {
      __hostedPage: {
        scripts: 'window.isRNWebView = true;',
        postMessage: (text: string) => window.posted.push(JSON.parse(text)),
      },
    });
    const frame = document.createElement('iframe');
    frame.src = src;
    frame.style.cssText = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0';
    document.body.append(frame);
  }, address);
  const frame = await (await client.page.waitForSelector('iframe')).contentFrame();
  if (!frame) throw new Error('The frame is missing');
  return frame;
}

/**
 * Resolves with the first message of the type, even one sent long ago. For a type that is sent
 * repeatedly, read the end of window.posted instead.
 */
const posted = (type: string) =>
  client.page
    .waitForFunction((wanted) => window.posted.find((m) => m.messageType === wanted), type)
    .then((handle) => handle.jsonValue() as Promise<Posted>);

/**
 * Runs inside the frame, so the application gets the message from its own window.
 */
const say = (page: Frame, name: string, data: unknown) =>
  page.evaluate((payload) => window.postMessage({ type: 'RN_MESSAGE_EVENTS', payload }, '*'), {
    name,
    data,
  });

/** As the client does each hour. The exchange may end the old token at once. */
async function renewLogin(page: Frame, oldToken: string): Promise<string> {
  const { origin } = client.sandbox;
  const { request } = client.context;
  const headers = { Authorization: oldToken };
  // The new token is fetched with the old one, so this has to happen before the logout below ends
  // it.
  const answer = await request.get(`${origin}/v2/profile/refresh_token`, { headers });
  const { result: userData } = await answer.json();
  // The application hears of the new token first and has it by the time the old one stops working.
  await say(page, 'AUTH_TOKEN', { authToken: userData.token, userData });
  await request.post(`${origin}/v2/logout`, { headers });
  return userData.token;
}

it('logs in, trades and follows what the client says', async () => {
  const page = await showInFrame('/app/auth/login');
  await posted('APP_LOADED');
  await page.getByTestId('web-fill-demo').click();
  await page.getByTestId('web-login').click();
  const { payload } = await posted('USER_AUTHORIZED');
  expect(payload).toMatchObject({ navigateToHome: true, user: { id: 4711 } });

  await say(page, 'NAVIGATE', { route: '/developer', type: 'NAVIGATE' });
  await page.getByTestId('send-USER_AUTHORIZED').waitFor();
  const token = await renewLogin(page, (payload as { user: { token: string } }).user.token);
  await page.getByTestId('send-USER_AUTHORIZED').click();
  // posted() would return the message from the login again, with the old token in it.
  const last = await client.page.evaluate(() => window.posted.at(-1));
  expect(last?.payload).toMatchObject({ user: { token } });

  await say(page, 'NAVIGATE', { route: '/trade', type: 'NAVIGATE' });
  await page.getByTestId('web-order-type').selectOption('market');
  await page.getByTestId('web-side-sell').click();
  await page.getByTestId('web-size-input').fill('10');
  // Renewed between filling in and sending, so the order goes through only if the application has
  // taken the new token over.
  await renewLogin(page, token);
  await page.getByTestId('web-place-order').click();
  // The 10 sold come off a position of 50.
  await page.getByTestId('web-position-BTCUSD').getByText('+40', { exact: true }).waitFor();

  // A dialog tells the client, whose back button then closes it.
  await page.getByTestId('web-close-BTCUSD').click();
  expect((await posted('WEBVIEW_BACK_ENABLED')).payload).toMatchObject({ closeModal: true });
  await say(page, 'CLOSE_MODAL', null);
  await page.getByTestId('web-sheet').waitFor({ state: 'detached' });

  await say(page, 'LOGOUT', null);
  await page.getByTestId('web-native-login').click();
  // The path tells the client where the user was when asking to log in.
  expect((await posted('LOGIN_CLICKED')).payload).toEqual({ path: '/trade' });
  expect(client.faults).toEqual([]);
});

it('finds the client again after each load', async () => {
  const page = await showInFrame('/app/trade');
  await posted('APP_LOADED');
  for (const address of ['/support', '/app/chart']) {
    // Only the frame moves on; the window around it stays, and with it the bridge and the list of
    // messages.
    await page.goto(client.sandbox.origin + address);
    // The address makes the type unique, so a message from an earlier load cannot be taken for
    // this one.
    const type = `from ${address}`;
    await page.evaluate(
      (messageType) => window.ReactNativeWebView?.postMessage(JSON.stringify({ messageType })),
      type,
    );
    // If the page has not found the bridge, nothing was sent above and this wait runs into its
    // timeout.
    await posted(type);
    // Set by the script text that the window offers, so the new page must have run it as well.
    expect(await page.evaluate(() => window.isRNWebView)).toBe(true);
  }
});
