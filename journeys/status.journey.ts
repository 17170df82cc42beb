/*
 * Plays an exchange's bad hours against the client: a maintenance that is announced, begins and
 * ends, and a time of heavy load. Each test gets a client of its own whose clock can be moved,
 * changes the exchange through sandbox.control, and waits for what the page then shows. Once the
 * client is closed, its list of faults has to be empty.
 */
import { type Client, openClient } from './openClient';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  // From the reload on the client's clock runs as usual, and can be put forward.
  await client.page.clock.install();
  await client.page.reload();
  await client.page.getByTestId('home-screen').waitFor();
});
afterEach(async () => {
  // Closing comes first, so that a failed check of the faults leaves no client open.
  await client.close();
  expect(client.faults).toEqual([]);
});

it('announces a maintenance until the user closes the strip, and the next one again', async () => {
  const { page, sandbox } = client;
  const strip = page.getByTestId('maintenance-strip');
  const announce = () =>
    sandbox.control.announceMaintenance({ startsInMs: 20 * HOUR, lastsMs: 6 * HOUR });

  announce();
  await page.getByTestId('maintenance-banner-title').tap();
  await page.getByText('What to expect during the maintenance?').waitFor();
  await page.getByTestId('maintenance-info-close').tap();
  await page.getByText('What to expect during the maintenance?').waitFor({ state: 'detached' });

  await strip.getByTestId('close-trading-privileges-banner/iconButton').tap();
  await strip.waitFor({ state: 'detached' });
  // The wait is set up before the reload, because an answer that came sooner would be missed.
  const settings = page.waitForResponse((response) => response.url().endsWith('/v2/settings'));
  await page.reload();
  await settings;
  // The list of markets needs more than the strip does.
  await page.getByText('Bitcoin Perpetual').first().waitFor();
  // count() looks once and does not wait, so zero means something only after the settings and the
  // markets have arrived.
  expect(await strip.count()).toBe(0);

  announce();
  await strip.waitFor();
  sandbox.control.cancelMaintenance();
  await strip.waitFor({ state: 'detached' });
});

it('counts down while the exchange is offline, and returns with it', async () => {
  const { page, sandbox } = client;
  const timeLeft = page.getByTestId('maintenance-time-left');

  sandbox.control.startMaintenance({ lastsMs: 90 * MINUTE });
  // A minute may end between the two clocks.
  await timeLeft.filter({ hasText: /^1 hr (29|30) mins remaining$/ }).waitFor();
  // Only the page's clock moves: 90 - 60 leaves 30 minutes, or 29 if one has just ended.
  await page.clock.fastForward(60 * MINUTE);
  await timeLeft.filter({ hasText: /^(29|30) mins remaining$/ }).waitFor();
  // Now 91 of the 90 minutes are over, yet the sandbox has not finished, so no number is left to
  // show.
  await page.clock.fastForward(31 * MINUTE);
  await timeLeft.filter({ hasText: 'Few mins remaining' }).waitFor();

  await page.getByTestId('reload-app/button').tap();
  await timeLeft.filter({ hasText: /remaining/ }).waitFor();
  sandbox.control.finishMaintenance();
  await page.getByTestId('home-screen').waitFor();
});

it('returns with the exchange though the feed that tells of it is out of reach', async () => {
  const { page, sandbox } = client;
  // The route holds for sockets opened from now on, hence the reload below.
  await page.routeWebSocket(/\/socket-v2$/, (socket) => void socket.close());
  sandbox.control.startMaintenance({ lastsMs: 90 * MINUTE });
  await page.reload();
  await page.getByTestId('maintenance-time-left').waitFor();
  sandbox.control.finishMaintenance();
  // No message over the socket can tell of the end, so the client has to find out in another way
  // within these 31 seconds.
  await page.clock.fastForward(31_000);
  await page.getByTestId('home-screen').waitFor();
});

it('explains heavy load, asks before it closes, and leads home afterwards', async () => {
  const { page, sandbox } = client;
  const notice = page.getByTestId('degraded-mode-screen');

  // Right after the start the web application shows instead.
  await page.clock.fastForward(10_000);
  sandbox.control.setStatus({ status: 'degraded_mode' });
  await notice.waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('alertdialog').getByText('Cancel').tap();
  await notice.waitFor();

  sandbox.control.setStatus({ status: 'live' });
  await page.getByTestId('home-screen').waitFor();
  await notice.waitFor({ state: 'detached' });
});
