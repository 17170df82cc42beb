import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

it('piles up the notices of a liquidation clear of the account, and spreads them on a tap', async () => {
  client = await openClient({ path: '/client/?bars=cut-out' });
  const { page, sandbox } = client;
  await logIn(page);
  // The hint that follows the first login has been closed by then.
  await page.waitForTimeout(2_000);
  await page.getByTestId('reveal-equity-off/iconButton').tap();

  for (const symbol of ['BTCUSD', 'ETHUSD']) sandbox.control.liquidate({ symbol });
  const latest = page.getByTestId('toast-title').filter({ hasText: 'ETHUSD :Pnl Realized' });
  await latest.waitFor();
  // All read at one moment.
  const areClear = `(() => {
    const equity = document.querySelector('[data-testid="inr-equity"]').getBoundingClientRect();
    const cards = [...document.querySelectorAll('[data-testid="toast-message"]')];
    return cards.length === 3 &&
      cards.every((card) => card.getBoundingClientRect().bottom < equity.top);
  })()`;
  await page.waitForFunction(areClear);

  await latest.tap();
  const areSpread = `(() => {
    const [first, second] = document.querySelectorAll('[data-testid="toast-title"]');
    return second.getBoundingClientRect().top > first.getBoundingClientRect().bottom + 30;
  })()`;
  await page.waitForFunction(areSpread);
});
