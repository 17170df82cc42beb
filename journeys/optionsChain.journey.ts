import dayjs from 'dayjs';
import type { Page } from 'playwright-core';
import { openMarkets } from './marketsScreen';
import { type Client, openClient } from './openClient';

let client: Client;
afterEach(async () => {
  await client.close();
  expect(client.faults).toEqual([]);
});

const part = (testId: string) => client.page.getByTestId(testId);
const strike = (price: string) => client.page.getByText(price, { exact: true });

async function openChain(options: Parameters<typeof openClient>[0] = {}) {
  client = await openClient({ path: '/client/', ...options });
  await openMarkets(client.page);
  await part('MarketsOptionsTab-tab-label').tap();
  await part('options-t-shape-table').waitFor();
}

/** Moves the finger up by so much, and waits until the list has come to rest. */
async function scroll(page: Page, distance: number) {
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 195, y }],
    });
  await touch('touchStart', 700);
  for (let way = 20; way <= distance; way += 20) await touch('touchMove', 700 - way);
  // A finger that stays before it lifts gives the list no speed.
  await page.waitForTimeout(200);
  await touch('touchEnd');
  await devTools.detach();
}

/** Where a strike stands once the table moves no more. */
async function placeAtRest(price: string) {
  await strike(price).waitFor();
  for (let last = ''; ; await client.page.waitForTimeout(200)) {
    const place = await strike(price).boundingBox();
    if (place && last === JSON.stringify(place)) return place;
    last = JSON.stringify(place);
  }
}

it.each([
  ['T-shape', 't-shape', { x: 330, below: 0 }],
  ['horizontal table', 'all', { x: 250, below: 25 }],
])('leads from the %s to a put and back to its strike', async (_name, table, put) => {
  await openChain();
  const { page } = client;
  await part(`table-type-${table}`).tap();
  // The table scrolls to the price of the coin first.
  await placeAtRest('96000');
  await scroll(page, 400);
  const place = await placeAtRest('101000');

  await page.touchscreen.tap(put.x, place.y + 8 + put.below);
  const contract = page.frameLocator('iframe').getByTestId('web-contract');
  await contract.filter({ hasText: 'P-BTC-101000-' }).waitFor();
  await part('chain-rows').waitFor({ state: 'hidden' });

  // Stands for the phone's back button.
  await page.keyboard.press('Escape');
  const returned = await placeAtRest('101000');
  // Lists scroll to whole dots.
  expect(Math.abs(returned.y - place.y)).toBeLessThanOrEqual(2);
});

it('moves on to the next expiry when one ends in front of the user', async () => {
  await openChain({ exchange: { firstExpiryInMs: 20_000 } });
  const [today, tomorrow] = [0, 1].map((days) => dayjs().add(days, 'day').format('D MMM YY'));
  const shownDay = part('toggle-expiry-sheet');
  await shownDay.filter({ hasText: today }).waitFor();
  await shownDay.filter({ hasText: tomorrow }).waitFor();
  await part('call-trades-nav').first().waitFor();
});
