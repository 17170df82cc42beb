/*
 * Places orders through the trade form and compares what the page says with what the sandbox's
 * account then holds. All tests share one client and one login, so positions, orders and leverage
 * carry over from test to test and the order of the tests matters. A typical path is choose,
 * review and confirm: pick the order type, fill the form, then send it and wait for the message.
 * Loading the page anew before each test resets the form but not the account.
 */
import type { Order } from '../sandbox/world/account';
import { accountOf } from '../sandbox/world/interventions';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

const BTCUSD = 27;

let client: Client;
beforeAll(async () => {
  // Prices hold still, so each order meets the market that it was made for.
  client = await openClient({ path: '/client/', exchange: { movesPerSecond: 0 } });
  await logIn(client.page);
});
beforeEach(async () => {
  await client.page.goto(`${client.sandbox.origin}/client/?trade=`);
});
afterAll(async () => {
  // Faults with status 400, 401 or 500 are expected from the refusals below and are left out;
  // anything else still fails.
  await client.close();
  // Browsers report each request that is refused or cut off as an error of its own.
  expect(client.faults.filter((fault) => !/status of (40[01]|500)/.test(fault))).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId);
/**
 * Read straight from the sandbox's world, not through the page, so it shows what the exchange
 * really did.
 */
const account = () => accountOf(client.sandbox.world);
/**
 * No entry counts as a position of 0; a short position is negative.
 */
const position = () => account().positions.get(BTCUSD)?.size ?? 0;
/**
 * A Map keeps the order of insertion, so the last value is the order added last.
 */
const lastOrder = () => [...account().orders.values()].at(-1) as Order;

async function choose(type: string) {
  await client.page.getByRole('button', { name: /^Order Type/ }).tap();
  await part(`${type}/button`).tap();
  // The list of types has to be gone before the fields are filled, or it could still lie over
  // them.
  await part(`${type}/button`).waitFor({ state: 'detached' });
}

/** Fills the fields in, by their names, and opens the confirmation. */
async function review(side: 'buy' | 'sell', fields: Record<string, number>) {
  await part(`${side}-order/button-group`).tap();
  // Fields are filled in the order in which the object names them.
  for (const [field, value] of Object.entries(fields)) await part(field).fill(String(value));
  await part('place-order/button').tap();
  await part('confirm-order/button').waitFor();
}

async function confirm(title: string, text: string) {
  await part('confirm-order/button').tap();
  // An earlier message may still be on the page, so the last match is the one that counts.
  await client.page.getByText(title).last().waitFor();
  await client.page.getByText(text).last().waitFor();
}

/** The confirmation stays for two seconds after an order, unless it is closed. */
async function closeConfirmation() {
  await part('dismiss-bottom-sheet/iconButton').tap();
  await part('confirm-order/button').waitFor({ state: 'detached' });
  // An accepted order empties the quantity; a refused one keeps it, as the next test shows.
  expect(await part('qty-input').inputValue()).toBe('');
}

it('places an order of each type as it was confirmed', async () => {
  // Later checks compare with this number, so the test does not depend on what the account held
  // before.
  const held = position();
  await review('buy', { 'qty-input': 3 });
  await confirm('Order submitted', 'Buy 3 contract of BTCUSD at market');
  expect(position()).toBe(held + 3);
  await closeConfirmation();

  // Each row gives the type's button, the side, the price fields, the ending of the message and
  // the part of the order to expect. A trail of 500 on a sell, for example, has to be stored as
  // -500.
  const waiting = [
    ['limit', 'buy', { 'limit-price': 95_000 }, '95000 USD', { limitPrice: 95_000 }],
    [
      'stop-limit',
      'buy',
      { 'stop-price': 97_000, 'limit-price': 97_100 },
      '97100 USD',
      { limitPrice: 97_100, stop: { kind: 'stop_loss_order', price: 97_000 } },
    ],
    [
      'stop-market',
      'buy',
      { 'stop-price': 97_500 },
      'stop-market',
      { stop: { kind: 'stop_loss_order', price: 97_500 } },
    ],
    ['trailing-stop', 'sell', { 'trail-amount': 500 }, 'trailing-stop', { stop: { trail: -500 } }],
    [
      'take-profit-limit',
      'sell',
      { 'stop-price': 98_000, 'limit-price': 97_900 },
      '97900 USD',
      { limitPrice: 97_900, stop: { kind: 'take_profit_order', price: 98_000 } },
    ],
    [
      'take-profit-market',
      'sell',
      { 'stop-price': 98_500 },
      'take-profit-market',
      { stop: { kind: 'take_profit_order', price: 98_500 } },
    ],
  ] as const;
  for (const [type, side, prices, price, order] of waiting) {
    // The type comes first, because it decides which price fields the form has.
    await choose(type);
    await review(side, { ...prices, 'qty-input': 2 });
    const word = side === 'buy' ? 'Buy' : 'Sell';
    await confirm('Order submitted', `${word} 2 contract of BTCUSD at ${price}`);
    // Only the listed properties are compared; others on the order are ignored.
    expect(lastOrder()).toMatchObject({ side, size: 2, ...order });
    await closeConfirmation();
  }
});

it('closes a position, changes the leverage and says why the exchange refuses an order', async () => {
  const { page } = client;
  await part('reduce-only').tap();
  // Selling exactly what is held brings the position to 0, which the refusal further down relies
  // on.
  await review('sell', { 'qty-input': position() });
  await confirm('Order submitted', 'contract of BTCUSD at market');
  expect(position()).toBe(0);
  // Closes by itself.
  await part('confirm-order/button').waitFor({ state: 'detached' });

  // The accepted order has switched this off again, so the tap turns it on; with nothing left to
  // reduce, the exchange must refuse.
  await part('reduce-only').tap();
  await review('sell', { 'qty-input': 1 });
  await confirm('Order Rejected', 'only when you have an open position of opposite side');
  await part('confirm-order/button').waitFor({ state: 'detached' });
  expect(await part('qty-input').inputValue()).toBe('1');
  // After a refusal the form stays as it was, so this tap turns the switch off.
  await part('reduce-only').tap();

  await choose('limit');
  await part('post-only').tap();
  // A buy at 97,000 would meet a seller at once, and that is what post-only forbids.
  await review('buy', { 'limit-price': 97_000, 'qty-input': 1 });
  await confirm('Order Rejected', 'it will lead to immediate execution');
  await part('confirm-order/button').waitFor({ state: 'detached' });

  await review('buy', { 'limit-price': 95_000.3, 'qty-input': 1 });
  await confirm('Order Rejected', 'Not a multiple of the tick size');
  await part('confirm-order/button').waitFor({ state: 'detached' });

  await part('leverage-selector').tap();
  await part('increase-leverage/iconButton').tap();
  await part('confirm-margin-type/button').tap();
  await page.getByText('Order leverage changed').waitFor();
  await part('leverage-selector').filter({ hasText: '11x' }).waitFor();
  // The page and the sandbox must agree, so a label that changed by itself would not pass.
  expect(account().leverages.get(BTCUSD)).toBe(11);
});

it('lets an order through that costs less since another device has raised the leverage', async () => {
  // Too many contracts for the balance at the 11x that the test before has left behind.
  await part('qty-input').fill('300');
  const refusal = client.page.getByText('Insufficient balance.');
  await refusal.waitFor();
  // Set behind the page's back, as another device would. At 100x the same order needs 11 / 100 of
  // the margin it needed at 11x.
  account().leverages.set(BTCUSD, 100);
  // The first press only makes the outdated refusal go away; the second one opens the
  // confirmation.
  await part('place-order/button').tap();
  await refusal.waitFor({ state: 'detached' });
  await part('place-order/button').tap();
  await part('confirm-margin').filter({ hasText: '@ 100x' }).waitFor();
});

it('lets a portfolio account hedge with an order that needs no margin', async () => {
  client.sandbox.control.setMarginMode({ mode: 'portfolio' });
  client.sandbox.control.setBalance({ balance: 800 });
  // The page has to load again to start from the new mode and balance.
  await client.page.reload();
  await review('sell', { 'qty-input': 100 });
  // The pattern wants something other than a digit before the 0, so an amount such as 100 USD does
  // not match.
  await part('confirm-estimatedMargin')
    .filter({ hasText: /\D0 USD/ })
    .waitFor();
  await confirm('Order submitted', 'Sell 100 contract of BTCUSD at market');
  // The account is shared, so the mode is put back for the tests that follow.
  client.sandbox.control.setMarginMode({ mode: 'isolated' });
});

it('warns of trying again when the answer to an order is lost', async () => {
  const held = position();
  await review('buy', { 'qty-input': 4 });
  const path = '/v2/orders';
  // Set only once the confirmation is open, so that the single loss hits the order itself.
  client.sandbox.control.loseAnswer({ path, method: 'POST', times: 1, loss: 'server fault' });
  await confirm('Request Failed', 'check your orders and positions before you try again');
  expect(await part('dismiss-toast/iconButton').count()).toBe(1);
  // The order was carried out although the page heard of a failure; sending it again blindly would
  // double it.
  expect(position()).toBe(held + 4);
});

it('says once that the login has expired, and keeps the order that did not leave', async () => {
  await review('buy', { 'qty-input': 4 });
  // The token ends between filling in and confirming, so the order is the request that meets the
  // refusal.
  client.sandbox.control.expireToken();
  await part('confirm-order/button').tap();
  await client.page.getByText('Your login session has expired').waitFor();
  await part('confirm-order/button').waitFor({ state: 'detached' });
  expect(await part('dismiss-toast/iconButton').count()).toBe(1);
  expect(await part('qty-input').inputValue()).toBe('4');
});
