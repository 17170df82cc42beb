// Draws the picture that the README opens with, from the running client: npx tsx journeys/drawReadmePicture.ts
// Run it after `npm test`, which builds the client, and commit what it writes.
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { findChromium } from '../scripts/setup/chromium.mjs';
import { projectDir } from '../scripts/setup/projectDir.mjs';
import { logIn } from './logIn';
import { openClient } from './openClient';

const PHONE = { width: 390, height: 780 };

async function main() {
  process.env.CHROMIUM_PATH = findChromium();
  const client = await openClient({ path: '/client/', ...PHONE });
  const { page } = client;
  const tap = (testId: string) => page.getByTestId(testId).locator('visible=true').first().tap();

  await logIn(page);
  // A hint comes over the account by then; the next tap closes it.
  await page.waitForTimeout(2000);
  await tap('reveal-equity-off/iconButton');
  const pictures = [await atRest(page)];
  await tap('tabMarkets');
  await page.getByText('Options', { exact: true }).locator('visible=true').first().tap();
  pictures.push(await atRest(page));
  await tap('tabTrade');
  pictures.push(await atRest(page));

  const viewport = { width: 3 * PHONE.width + 96, height: PHONE.height + 48 };
  const sheet = await page.context().browser()?.newPage({ viewport });
  if (!sheet) throw new Error('The browser is gone.');
  await sheet.setContent(`
    <style>
      body { display: flex; gap: 24px; margin: 24px; }
      img { border: 1px solid #71747a; border-radius: 28px; width: ${PHONE.width - 2}px; }
    </style>
    ${pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`).join('')}
  `);
  await sheet.screenshot({ omitBackground: true, path: join(projectDir, 'docs', 'client.png') });
  await client.close();
}

/** The screen once its pictures, curves and notices have come to rest. */
async function atRest(page: Page) {
  await page.waitForTimeout(3000);
  return (await page.screenshot()).toString('base64');
}

main();
