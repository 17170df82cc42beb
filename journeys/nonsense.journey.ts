import { NONSENSE_HEADER } from '../sandbox/control/restFaults';
import { logIn } from './logIn';
import { openClient } from './openClient';

/** What the walk below reads. Home shows the account, Markets the contracts. */
const READS = [
  '/v2/settings',
  '/v2/products/redacted',
  '/v2/assets',
  '/v2/tickers',
  '/v2/profile',
  '/v2/users/profile',
  '/v2/users/trading_preferences',
  '/v2/user_bank_details',
  '/v2/wallet/balances',
  '/v2/wallet/fiat_deposits',
  '/v2/withdrawals',
  '/v2/positions/margined',
  '/v2/orders',
  '/v2/bell_alerts',
  '/v2/banners',
  '/v2/offers/applied',
  '/v2/stories/user_progress',
  '/v2/chart/history',
  '/v2/market/futures',
  '/web/tickers',
  '/web/options/info',
  '/web/options_chain',
  '/v2/events/summary',
  '/v2/recent_product_search',
  '/v2/products/universal_search/eth',
];

it.concurrent.each([
  ['an empty record', '{"success":true,"result":{}}'],
  ['a text', '{"success":true,"result":"none"}'],
  ['a list of empty records', '{"success":true,"result":[{},{}]}'],
  ['nothing', ''],
])('fills by itself after each address has first answered with %s', async (_name, body) => {
  const client = await openClient({ path: '/client/' });
  const { page, sandbox, faults } = client;
  const part = (testId: string) => page.getByTestId(testId);
  const showing = (testId: string, text: string | RegExp) => part(testId).filter({ hasText: text });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  try {
    await logIn(page);
    const replaced = new Set<string>();
    page.on('response', (response) => {
      if (response.headers()[NONSENSE_HEADER]) replaced.add(new URL(response.url()).pathname);
    });
    // What is under way to the former page would use up its turn unseen.
    const address = page.url();
    await page.goto('about:blank');
    sandbox.control.talkNonsense({ path: '*', method: 'GET', body });
    await page.goto(address);

    await part('reveal-equity-off/iconButton').tap();
    await showing('usd-equity', /\$\d/).waitFor();
    await showing('positions-orders-count', '6 / 2').waitFor();
    await showing('contract-card', 'DOGEUSD').waitFor();

    await tab('Markets').tap();
    await part('futures-table').getByText('DOGEUSD').waitFor();
    await part('MarketsOptionsTab-tab-label').tap();
    await part('call-trades-nav').first().waitFor();
    // A second visit reads positions and orders too.
    await tab('Home').tap();
    await showing('positions-orders-count', '6 / 2').waitFor();
    await tab('Markets').tap();

    await part('search-icon/iconButton').tap();
    const searched = page.waitForResponse(/universal_search/);
    await part('search-bar/searchBar').fill('eth');
    await searched;
    // An empty record is the right answer to a search without a match, so the next one has to do.
    sandbox.control.behave();
    await part('search-bar/searchBar').fill('et');
    await showing('search-result', 'P-ETH-').first().waitFor();
    expect(READS.filter((path) => !replaced.has(path))).toEqual([]);
    expect(faults).toEqual([]);
  } finally {
    await client.close();
  }
});
