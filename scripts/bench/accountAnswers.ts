import type { Page } from 'playwright-core';
import { logIn, onBusyHome } from './busyHome';
import { median } from './timing';

export const name =
  'milliseconds until a slow phone in a busy market has opened or closed My Account';
export const goal = 100;

const ROUNDS = 8;

// From the touch until a frame shows the change. A text, because the script loader would put helpers
// of its own into a function.
const TIME_SWITCHES = `
  switches = [];
  addEventListener('click', function (tap) {
    const menu = () => {
      const screen = document.querySelector('[data-testid="account-screen"]');
      return Boolean(screen && screen.checkVisibility());
    };
    const before = menu();
    requestAnimationFrame(function next() {
      if (menu() === before) return requestAnimationFrame(next);
      // The frame that has drawn it has ended when the next one begins.
      requestAnimationFrame((shown) => switches.push(shown - tap.timeStamp));
    });
  }, true);
`;

export const run = (): Promise<number> =>
  onBusyHome(async (page) => {
    await logIn(page);
    await page.evaluate(TIME_SWITCHES);
    for (let round = 1; round <= ROUNDS; round++) {
      await tapAndWait(page, 'my-account/iconButton', 2 * round - 1);
      await tapAndWait(page, 'header-cancel-btn/iconButton', 2 * round);
    }
    const switches = await page.evaluate<number[]>('switches');
    const every = (rest: number) => switches.filter((_, index) => index % 2 === rest);
    return Math.max(median(every(0)), median(every(1)));
  });

async function tapAndWait(page: Page, testID: string, count: number) {
  await page.getByTestId(testID).locator('visible=true').first().tap();
  await page.waitForFunction(`switches.length === ${count}`);
  // People look before they tap again.
  await page.waitForTimeout(500);
}
