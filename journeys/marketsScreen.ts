import type { Page } from 'playwright-core';
import { logIn } from './logIn';

/** From the home screen of a new phone to the markets of a user. */
export async function openMarkets(page: Page) {
  await logIn(page);
  await page.getByTestId('tabMarkets').tap();
  await page.getByTestId('futures-table').waitFor();
}
