import { timeAnswers } from './answers';
import { logIn, onBusyHome } from './busyHome';
import { median } from './timing';

export const name = 'milliseconds until a slow phone in a busy market shows a letter of a search';
export const goal = 100;

const TEXTS = ['btc', 'eth', 'doge', 'c-btc-9'];

export const run = (): Promise<number> =>
  onBusyHome(async (page) => {
    await logIn(page);
    await page.getByTestId('search-box/button').tap();
    const field = page.getByTestId('search-bar/searchBar');
    await field.waitFor();
    const answers = await timeAnswers(page);
    for (const text of TEXTS) {
      await field.pressSequentially(text, { delay: 150 });
      // The results come while the next text is typed.
      await page.waitForTimeout(450);
      await field.fill('');
    }
    return median(await answers());
  });
