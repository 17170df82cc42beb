import { chromium, type Page } from 'playwright-core';
import { type SandboxOptions, startSandbox } from '../../sandbox/startSandbox';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../sandbox/world/users';
import { findChromium } from '../setup/chromium.mjs';
import { browserClientDir, exportBrowserClient } from '../setup/exportClient.mjs';
import { phoneSlowdown } from './phoneSpeed';

const PRICE_CHANGES_PER_SECOND = 300;

/** Measures on the home screen of a slow phone while the whole market moves. */
export async function onBusyHome(
  measure: (page: Page) => Promise<number>,
  chains?: Pick<SandboxOptions, 'strikeCount'>,
): Promise<number> {
  exportBrowserClient();
  const exchange = await startSandbox({
    port: 0,
    outsidePort: 0,
    clientDir: browserClientDir,
    movesPerSecond: PRICE_CHANGES_PER_SECOND,
    seed: 1,
    ...chains,
  });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  const rate = await phoneSlowdown(page);
  await page.goto(`${exchange.origin}/client/`);
  await page.getByTestId('contract-card').first().waitFor();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate });
  try {
    return await measure(page);
  } finally {
    await browser.close();
    await exchange.close();
  }
}

/** Types the address letter by letter, as people do. */
export async function logIn(page: Page) {
  await page.getByTestId('home-scroll').getByTestId('log-in/button').tap();
  await page.getByTestId('user-email').pressSequentially(DEMO_EMAIL, { delay: 50 });
  await page.getByTestId('user-password').fill(DEMO_PASSWORD);
  await page.getByTestId('submit-login/button').tap();
  await page.getByTestId('dismiss-toast/iconButton').tap();
}
