import type { Page } from 'playwright-core';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../sandbox/world/users';

/** From the home screen through the login form, until the account is shown. */
export async function logIn(page: Page) {
  // It lies over the home screen from a second after the first login until it is closed.
  const hint = page.getByText('Scan QR code to log into your other devices.');
  // Its own button: another notice may have come at the same time.
  const toast = 'xpath=ancestor::*[.//*[@data-testid="dismiss-toast/iconButton"]][1]';
  const close = hint.locator(toast).getByTestId('dismiss-toast/iconButton');
  // A notice may lie over the button for a while, and the hint leaves with the home screen. A tap
  // that went on waiting then would get in the way of later steps, up to holding one back for good.
  const closeHint = async () => {
    const hidden = new AbortController();
    const tapped = close.tap({ signal: hidden.signal });
    const left = hint.waitFor({ state: 'hidden' }).finally(() => hidden.abort());
    await Promise.allSettled([tapped, left]);
  };
  await page.addLocatorHandler(hint, closeHint, { times: 1 });

  await page.getByTestId('home-scroll').getByTestId('log-in/button').tap();
  await page.getByTestId('user-email').fill(DEMO_EMAIL);
  await page.getByTestId('user-password').fill(DEMO_PASSWORD);
  await page.getByTestId('submit-login/button').tap();
  await page.getByTestId('account-equity-card').waitFor();
}
