import { BTN_TABS } from '../../src/data/api/home/homeMarketTabs';
import { logIn, onBusyHome } from './busyHome';
import { median } from './timing';

export const name = 'milliseconds until a slow phone in a busy market answers a tap or a letter';
export const goal = 100;

const ROUNDS = 5;

// From the touch until the screen shows what it changed. A text, because the script loader would
// put helpers of its own into a function.
const TIME_ANSWERS = `
  answers = [];
  new PerformanceObserver(function (list) {
    for (const { name, duration } of list.getEntries())
      if (name === 'click' || name === 'keydown') answers.push(duration);
  }).observe({ type: 'event', durationThreshold: 16 });
`;

export const run = (): Promise<number> =>
  onBusyHome(async (page) => {
    await page.evaluate(TIME_ANSWERS);
    await logIn(page);
    const letters = await page.evaluate<number[]>('answers.splice(0)');
    for (let round = 0; round < ROUNDS; round++) {
      for (const { testID } of BTN_TABS) {
        await page.getByTestId('home-scroll').getByTestId(testID).tap();
        // People look before they tap again.
        await page.waitForTimeout(500);
      }
    }
    const taps = await page.evaluate<number[]>('answers');
    return Math.max(median(letters), median(taps));
  });
