import { accountOf } from '../sandbox/world/interventions';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  // Lets hours of the client pass at a word. Otherwise its clock runs as ever.
  await client.page.clock.install();
  await client.page.reload();
  await logIn(client.page);
  await part('reveal-equity-off/iconButton').tap();
  await showsTheAccount();
});
afterEach(() => client.close());

const part = (testId: string) => client.page.getByTestId(testId);

/** Waits for as many positions and open orders as the exchange holds at this moment. */
async function showsTheAccount() {
  const { positions, orders } = accountOf(client.sandbox.world);
  const open = [...orders.values()].filter(({ state }) => state === 'open');
  const counts = `${positions.size} / ${open.length}`;
  await part('positions-orders-count').filter({ hasText: counts }).waitFor();
}

function closeOnePosition() {
  const { control, world } = client.sandbox;
  const [position] = accountOf(world).positions.values();
  control.liquidate({ symbol: position?.contract.symbol ?? '' });
}

it('misses nothing while the exchange cuts it off, refuses it or falls silent', async () => {
  const { page, sandbox } = client;
  const { control, world } = sandbox;

  let price = 96_000;
  for (const trouble of [
    { isClosed: true },
    { tokenAnswer: 'refuse' },
    { isSilent: true },
  ] as const) {
    control.disturbFeed(trouble);
    control.dropSockets();
    await part('degraded-mode-notice').waitFor();
    closeOnePosition();

    control.behave();
    // A refused login is tried again after a minute.
    await page.clock.fastForward('01:00');
    await part('degraded-mode-notice').waitFor({ state: 'detached' });
    await showsTheAccount();

    const equity = await part('usd-equity').innerText();
    // So much that it shows in an account value of three digits, whatever is still held.
    price += 5000;
    control.setPrice({ symbol: 'BTCUSD', price });
    await part('usd-equity').filter({ hasNotText: equity }).waitFor();
  }
  expect(accountOf(world).positions.size).toBe(3);
  expect(client.faults.filter((fault) => fault.startsWith('uncaught'))).toEqual([]);
});

it('renews its login in time, and starts anew after one that the exchange has ended', async () => {
  const { page, sandbox } = client;
  const { control, world } = sandbox;
  const firstTokens = [...world.sessions.values()];

  const renewal = page.waitForResponse((reply) => reply.url().includes('/refresh_token'));
  await page.clock.fastForward('02:00:00');
  await renewal;
  for (const session of firstTokens) session.expiresAt = 0;
  closeOnePosition();
  control.dropSockets();
  await showsTheAccount();

  // The menu of the account goes with the login.
  await part('my-account/iconButton').tap();
  await part('profile-card').waitFor();
  control.expireToken();
  control.dropSockets();
  await part('account-equity-card').waitFor({ state: 'detached' });
  await page.getByText('Your login session has expired').waitFor();
  // The notices lie over the login button for a while.
  await page.clock.fastForward('00:10');
  closeOnePosition();
  await logIn(page);
  await showsTheAccount();
});

it('shows the account late, but right, when nothing was answered at its start', async () => {
  const { page, sandbox } = client;
  sandbox.control.refuse({ path: '/v2/*', status: 503 });
  await page.reload();
  await part('account-placeholder').waitFor();
  await page.clock.fastForward('00:05');
  sandbox.control.behave();
  await page.clock.fastForward('00:15');
  await showsTheAccount();
  await part('upnl-usd').filter({ hasNotText: '$0.00' }).waitFor();

  closeOnePosition();
  await showsTheAccount();
});

it('never shows a value of the account that lacks one of its parts', async () => {
  const { page, sandbox } = client;
  const { control } = sandbox;
  control.setSpeed({ movesPerSecond: 0 });
  await page.waitForTimeout(500);
  const value = await part('usd-equity').innerText();

  await page.addInitScript(() => {
    const shown = new Set<string>();
    Object.assign(globalThis, { valuesShown: () => [...shown] });
    const look = () => {
      const text = document.querySelector('[data-testid="usd-equity"]')?.textContent;
      if (text) shown.add(text);
      requestAnimationFrame(look);
    };
    look();
  });
  control.delay({ path: '/v2/wallet/balances', delay: 600 });
  control.delay({ path: '/v2/products/redacted', delay: 900 });
  control.delay({ path: '/v2/settings', delay: 1200 });
  await page.reload();
  await part('usd-equity').waitFor();
  await page.waitForTimeout(1000);
  expect(await page.evaluate('valuesShown()')).toEqual([value]);
});
