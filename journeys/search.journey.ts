/*
 * Tests the search on the markets screen: from typed letters to a result, and from there to the
 * contract in the web view. The later tests change how the sandbox answers and then reload, so
 * that the client starts under those conditions; the reload also means that they have to open the
 * markets tab again.
 */
import { openMarkets } from './marketsScreen';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
  await openMarkets(client.page);
});
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId);
const found = (symbol: string | RegExp) => part('search-result').filter({ hasText: symbol });
const contractOnPage = (symbol: string) =>
  part('main-web-view')
    .frameLocator('iframe')
    .getByTestId('web-contract')
    .filter({ hasText: symbol });

it('leads from a letter to a contract, and again from the recent searches', async () => {
  await part('search-icon/iconButton').tap();
  // Types key by key, so the search meets 'e' before 'et', which fill would skip.
  await part('search-bar/searchBar').pressSequentially('et');
  await found('P-ETH-').first().waitFor();
  // Matches rows that start like ETHUSD-250926, but neither a plain ETHUSD nor the P-ETH- options.
  await found(/^ETHUSD-\d{6}/).tap();
  await contractOnPage('ETHUSD-').waitFor();

  // Stands for the phone's back button.
  await client.page.keyboard.press('Escape');
  await part('futures-table').waitFor();
  await part('search-icon/iconButton').tap();
  await part('recent-search').filter({ hasText: 'ETHUSD-' }).tap();
  await contractOnPage('ETHUSD-').waitFor();
});

it('finds contracts while nobody knows which are trending, and forgets a cleared text', async () => {
  const { page, sandbox } = client;
  sandbox.control.refuse({ path: '/v2/market/futures', status: 503 });
  await page.reload();
  await part('tabMarkets').tap();
  await part('search-icon/iconButton').tap();
  await part('search-bar/searchBar').fill('doge');
  await found('DOGEUSD').waitFor();

  await part('search-bar/searchBar').fill('xrp');
  await part('clear-search/iconButton').tap();
  await found('DOGEUSD').waitFor({ state: 'detached' });
  // The text was cleared right after it was filled in, so a search for it may still be under way.
  // The pause gives a late result time to appear before it is counted.
  await page.waitForTimeout(600);
  expect(await found('XRPUSD').count()).toBe(0);
  // The test has caused the 503 faults itself. They are taken out because afterEach expects the
  // list to be empty.
  client.faults = client.faults.filter((fault) => !fault.includes('503'));
});

it('opens what was pressed before the catalogue had come', async () => {
  const { page, sandbox } = client;
  // Four seconds leave time to tap the result before this answer is there. The contract still has
  // to open.
  sandbox.control.delay({ path: '/v2/products/redacted', delay: 4000, times: 1 });
  await page.reload();
  await part('tabMarkets').tap();
  await part('search-icon/iconButton').tap();
  await part('search-bar/searchBar').fill('doge');
  await found('DOGEUSD').tap();
  await contractOnPage('DOGEUSD').waitFor();
});
