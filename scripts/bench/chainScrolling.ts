import type { Page } from 'playwright-core';
import { onBusyHome } from './busyHome';
import { frameTimeOfSwipes, makeSureItMoves } from './fingers';

export const name = 'milliseconds a frame, sliding an options chain of 200 strikes every way';
export const goal = 20;

const UP = { from: [195, 700], by: [0, -300] } as const;
const DOWN = { from: [195, 450], by: [0, 280] } as const;
const LEFT = { from: [340, 600], by: [-250, 0] } as const;
const RIGHT = { from: [120, 600], by: [200, 0] } as const;

const REST_MS = 2000;

/** The slowest of its tables and ways. */
export const run = (): Promise<number> =>
  onBusyHome(
    async (page) => {
      await openChain(page);
      const scrolling = async (table: string) =>
        makeSureItMoves(
          () => page.getByTestId(table).evaluate((element) => element.scrollTop),
          () => frameTimeOfSwipes(page, [UP, UP, DOWN, UP, UP, DOWN, UP]),
        );
      const tShape = await scrolling('options-t-shape-table');
      // A touch on a list that still runs only stops it.
      await page.waitForTimeout(REST_MS);
      await page.getByTestId('table-type-all').tap();
      const horizontal = await scrolling('options-horizontal-table');
      const sideways = await makeSureItMoves(
        async () => (await page.getByTestId('options-horizontal-headers').boundingBox())?.x,
        () => frameTimeOfSwipes(page, [LEFT, LEFT, RIGHT, LEFT, RIGHT, LEFT]),
      );
      console.log({ tShape, horizontal, sideways });
      return Math.max(tShape, horizontal, sideways);
    },
    { strikeCount: 200 },
  );

async function openChain(page: Page) {
  await page.getByTestId('tabMarkets').tap();
  await page.getByTestId('MarketsOptionsTab-tab-label').tap();
  await page.getByTestId('options-t-shape-table').waitFor();
}
