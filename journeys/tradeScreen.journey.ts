/*
 * Looks at the trade screen around the order form: its information sheets and contract drawer, a
 * contract that expires, and the order book filled with frames made by hand. One logged-in client
 * serves all tests, and each test loads the page anew for the contract it needs. The tests change
 * the sandbox's market directly, and those changes last until the client is closed.
 */
import type { Contract } from '../sandbox/world/contract';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

let client: Client;
beforeAll(async () => {
  client = await openClient({ path: '/client/?bars=android' });
  await logIn(client.page);
});
afterAll(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId);

async function openTrade(contract: string) {
  await client.page.goto(`${client.sandbox.origin}/client/?bars=android&trade=${contract}`);
  // A row of the order book shows that the contract's data has arrived, not just the screen.
  await part('buy-size').first().waitFor();
}

it('tells about the account and the contract, and leads to all others', async () => {
  await openTrade('');
  // The login of the other screens holds here.
  await part('show-account-info/iconButton').tap();
  await part('info-tooltip').first().tap();
  const explanation = client.page.getByText(/^Changing account is currently not supported/);
  await explanation.waitFor();
  // The explanation lies over the sheet, so it is closed first and the sheet after it.
  await client.page.keyboard.press('Escape');
  await explanation.waitFor({ state: 'detached' });
  await part('dismiss-bottom-sheet/iconButton').last().tap();

  await part('info/button-group').tap();
  await part('see-less/button').tap();
  await client.page.getByText('100,000 contracts').waitFor();
  await part('go-back/iconButton').tap();
  await part('show-password-on/iconButton').tap();

  await part('toggle-contract-drawer/iconButton').tap();
  await part('futures-table').getByText('ETHUSD', { exact: true }).waitFor();
  await part('search-box/button').tap();
  await part('cancel-search/button').tap();
  await part('futures-table').waitFor();
});

it('tells of a contract that expired unseen, and leads on to one that is traded', async () => {
  const { page, sandbox } = client;
  const { market } = sandbox.world;
  const put = market.contracts.find(({ id }) => id === 211) as Contract;
  // Thirty minutes ahead on the sandbox's clock; the page is later put forward by 31.
  put.settlesAt = market.now + 30 * 60_000;
  // Installed before the page loads, so that the page's timers run on the clock that is moved
  // below.
  await page.clock.install();
  await openTrade('211');

  // The disturbance encloses the expiry and ends right after it, so the page gets no word of the
  // expiry and has to notice by the time.
  sandbox.control.disturbFeed({ lost: 1 });
  sandbox.control.expireProduct({ symbol: put.symbol });
  sandbox.control.behave();
  await page.clock.fastForward('31:00');
  await page.getByText('This contract has expired').waitFor();
  await part('back-to-trading/button').tap();
  await part('back-to-trading/button').waitFor({ state: 'detached' });
  await page.getByText('BTCUSD', { exact: true }).waitFor();
});

it('keeps a call selected that the address asks for, and takes its levels over at a press', async () => {
  await openTrade('212');
  const { page, sandbox } = client;
  const symbol = [...sandbox.world.market.contracts.values()].find(({ id }) => id === 212)?.symbol;
  await page.getByText(symbol ?? '').waitFor();

  // With the clock stopped, the market sends no book of its own over the frames made here.
  sandbox.control.stopClock();
  const level = (limit_price: string, size: number) => ({ limit_price, size });
  const send = (...sell: object[]) =>
    sandbox.control.sendFrame({
      frame: { type: 'l2_orderbook', symbol, buy: [level('2500', 7)], sell },
    });
  // The feed may leave a list out, or a row in it.
  for (const trades of [undefined, [null]]) {
    // An undefined list drops out when the frame is turned into JSON, while [null] arrives as a
    // list with an empty row. The book frame below leaves out its sell side as well.
    sandbox.control.sendFrame({ frame: { type: 'all_trades_snapshot', symbol, trades } });
    sandbox.control.sendFrame({ frame: { type: 'l2_orderbook', symbol, buy: trades } });
  }
  send(level('2600', 11), level('2610', 12), level('2620', 13));
  // Waiting for the third row proves two things: the screen has survived the odd frames, and it
  // draws the new book.
  await part('sell-price').nth(2).filter({ hasText: '2620' }).waitFor();

  // Rows count from 0, so this is the second level: a press on its price gives 2610, one on its
  // size gives 12.
  await part('sell-price').nth(1).tap();
  await part('sell-size').nth(1).tap();
  expect(await part('limit-price').inputValue()).toBe('2610');
  expect(await part('qty-input').inputValue()).toBe('12');
});
