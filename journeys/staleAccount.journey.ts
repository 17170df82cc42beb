/*
 * Checks that the account's figures stay right when the live feed is late, lost or absent. Every
 * test starts logged in, with the count of positions and orders loaded. goWithoutFeed cuts the
 * feed, valuesAtRest reads the amounts once they stand still, and alike turns one reading into the
 * expectation for a later one. Other tests delay replies, switch users or take the device offline
 * and then read the same screen.
 */
import { logIn } from './logIn';
import { logInOnPage } from './logInOnPage';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  client.page.setDefaultTimeout(15_000);
  await logIn(client.page);
  // The tests need these numbers as their start: a liquidation takes the first from 6 to 5.
  await shown('positions-orders-count', '6 / 2').waitFor();
});
afterEach(() => client.close());

const part = (testId: string) => client.page.getByTestId(testId);
const shown = (testId: string, text: string | RegExp) => part(testId).filter({ hasText: text });

/**
 * Cuts off the dollar sign and the K, so '$12.5K' becomes 12.5. Any other sign in the text, such
 * as a comma, would give NaN.
 */
const amount = async (testId: string) =>
  Number((await part(testId).textContent())?.replace(/[$K]/g, ''));

/**
 * What the account is worth, in thousands of dollars, and its result in dollars. Read one after the
 * other: steps that run at the same time can hold each other back until they fail.
 */
const values = async () => [await amount('usd-equity'), await amount('upnl-usd')] as const;

/** But for the result's last cents: sums are cut, and options lose value after the feed's last price. */
const alike = ([equity, result]: Awaited<ReturnType<typeof values>>) => [
  equity,
  expect.closeTo(result, 0),
];

/** Once the last price has been drawn, which takes a while on a busy machine. */
async function valuesAtRest() {
  // Compares readings a second apart, joined to text because two arrays are not equal by ===. The
  // loop has no limit of its own: amounts that keep moving end it by the test's timeout.
  for (let before = await values(); ; ) {
    await client.page.waitForTimeout(1_000);
    const now = await values();
    if (now.join() === before.join()) return now;
    before = now;
  }
}

/** Lets go of the live feed, and waits until the client has given it up. */
async function goWithoutFeed() {
  // Closed before the sockets are dropped. The other way round, the client could connect again in
  // between.
  client.sandbox.control.disturbFeed({ isClosed: true });
  client.sandbox.control.dropSockets();
  await part('degraded-mode-notice').waitFor();
}

it('keeps what the feed has told when an older reply comes after it', async () => {
  const { page, sandbox } = client;
  await page.route('**/v2/positions/margined*', async (route) => {
    // Fetches the reply at once and delivers it three seconds later, so it tells of the account as
    // it was before the liquidation.
    const response = await route.fetch();
    await new Promise((resolve) => setTimeout(resolve, 3_000));
    await route.fulfill({ response });
  });
  // Both waits stand before the sockets are dropped, since that is what makes the client ask
  // again.
  const asked = page.waitForRequest('**/v2/positions/margined*');
  const answered = page.waitForResponse('**/v2/positions/margined*');
  sandbox.control.dropSockets();
  await asked;
  // Gives the fetch above time to get its reply while there are still six positions. The
  // liquidation follows at about one second, the old reply at about three.
  await page.waitForTimeout(1_000);
  sandbox.control.liquidate({ symbol: 'BTCUSD' });
  await shown('positions-orders-count', '5 / ').waitFor();
  await answered;
  // Leaves time for the old reply to be drawn, which must not bring the sixth position back.
  await page.waitForTimeout(500);
  expect(await part('positions-orders-count').textContent()).toMatch(/^5 /);
});

it.each(['isolated', 'portfolio'] as const)(
  'values the account alike with the feed, after its loss and after a start without it: %s margin',
  async (mode) => {
    const { page, sandbox } = client;
    sandbox.control.setMarginMode({ mode });
    // Stopped before the first reading, because the later ones are measured against it.
    sandbox.control.stopClock();
    await part('reveal-equity-off/iconButton').tap();
    const live = await valuesAtRest();
    await goWithoutFeed();
    expect(await valuesAtRest()).toEqual(alike(live));
    // The feed is still closed, so the client now starts without ever having had it.
    await page.reload();
    expect(await values()).toEqual(alike(live));
  },
);

it('shows nothing of the former account after a switch that the feed did not see', async () => {
  const { page, sandbox } = client;
  const email = 'cross@example.com';
  await goWithoutFeed();
  // Otherwise both accounts would hold as much.
  sandbox.control.liquidate({ email, symbol: 'BTCUSD' });

  await part('tabTrade').tap();
  const hosted = part('main-web-view').frameLocator('iframe');
  await hosted.getByTestId('web-contract').waitFor();
  await logInOnPage(client, email);
  await page.keyboard.press('Escape');
  // The 5 belongs to the new account after its liquidation. Figures left over from the former one
  // would still say 6.
  await shown('positions-orders-count', '5 / ').waitFor();
});

it('says at once that the device is offline, and for as long as it is', async () => {
  const { context } = client;
  await context.setOffline(true);
  await client.page.getByText('Offline. Please check your connection').waitFor();
  await part('standstill-notice').waitFor();
  await context.setOffline(false);
  await part('standstill-notice').waitFor({ state: 'detached' });
});

it('tells how a coin has done since yesterday while only the feed of its day is away', async () => {
  const { page, sandbox } = client;
  // Affects sockets opened from now on whose address ends in /socket. Those already open are
  // dropped next, so that the client has to connect anew.
  await page.routeWebSocket(/\/socket$/, (socket) => void socket.close());
  sandbox.control.dropSockets();
  await part('degraded-mode-notice').waitFor();
  sandbox.control.setPrice({ symbol: 'BTCUSD', price: 80_000 });
  // Accepts a fall of 10 to 19 percent and a price that starts with 79 or 80, as in '-12.3%$80'.
  await shown('index-price-BTCUSD', /-1\d\.\d+%\$(79|80)/).waitFor();
});

it('goes on with headline prices while the feed is down, and says when nothing gets through', async () => {
  const { sandbox } = client;
  await goWithoutFeed();
  sandbox.control.setPrice({ symbol: 'BTCUSD', price: 99_000 });
  await shown('index-price-BTCUSD', /\$(98|99)/).waitFor();

  // Now no request is answered either, so the notice about the lost feed has to give way to the
  // stronger one. That may take longer than the 15 seconds allowed elsewhere.
  sandbox.control.delay({ path: '*', delay: 'never' });
  await shown('standstill-notice', 'Offline').waitFor({ timeout: 30_000 });
  expect(await part('degraded-mode-notice').count()).toBe(0);
});
