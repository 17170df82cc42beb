import { BTN_TABS } from '../../src/data/api/home/homeMarketTabs';
import { timeAnswers } from './answers';
import { logIn, onBusyHome } from './busyHome';
import { median } from './timing';

export const name = 'milliseconds until a slow phone in a busy market answers a tap or a letter';
export const goal = 100;

const ROUNDS = 5;

export const run = (): Promise<number> =>
  onBusyHome(async (page) => {
    const answers = await timeAnswers(page);
    await logIn(page);
    const letters = await answers();
    for (let round = 0; round < ROUNDS; round++) {
      for (const { testID } of BTN_TABS) {
        await page.getByTestId('home-scroll').getByTestId(testID).tap();
        // People look before they tap again.
        await page.waitForTimeout(500);
      }
    }
    return Math.max(median(letters), median(await answers()));
  });
