import { cpSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { startSandbox } from '../../sandbox/startSandbox';
import { findChromium } from '../setup/chromium.mjs';
import { browserClientDir, exportBrowserClient } from '../setup/exportClient.mjs';
import { projectDir } from '../setup/projectDir.mjs';
import { buildEmptyClient } from './emptyClient';
import { median } from './timing';

export const name = 'from opening the page to a usable Home, against an empty client';
export const goal = 1.6;

const ROUNDS = 9;
const HOME = '[data-testid="home-screen"]';
const READY = '[data-testid="ready"]';

/** Both clients start in the same browser, one after the other, each time with an empty cache. */
export async function run(): Promise<number> {
  exportBrowserClient();
  const emptyClientDir = join(projectDir, 'build/bench/empty-browser');
  buildEmptyBrowserClient(emptyClientDir);
  const client = await startSandbox({ port: 0, outsidePort: 0, clientDir: browserClientDir });
  const empty = await startSandbox({ port: 0, outsidePort: 0, clientDir: emptyClientDir });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const times: { client: number[]; empty: number[] } = { client: [], empty: [] };
  for (let round = 0; round < ROUNDS; round++) {
    times.client.push(await timeUntil(browser, `${client.origin}/client/`, HOME));
    times.empty.push(await timeUntil(browser, `${empty.origin}/client/`, READY));
  }
  await browser.close();
  await Promise.all([client.close(), empty.close()]);
  return median(times.client) / median(times.empty);
}

function buildEmptyBrowserClient(folder: string) {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  cpSync(browserClientDir, folder, { recursive: true });
  buildEmptyClient('web', join(folder, 'empty.js'));
  const page = readFileSync(join(browserClientDir, 'index.html'), 'utf8')
    .replaceAll(/<script[^>]*src=[^>]*><\/script>/g, '')
    .replace('</body>', '<script src="/client/empty.js" defer></script></body>');
  writeFileSync(join(folder, 'index.html'), page);
}

/** Milliseconds from the start of the navigation until the element can be seen. */
async function timeUntil(browser: Browser, address: string, selector: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const seen = await page.waitForFunction(
    (wanted) => {
      const element = document.querySelector(wanted);
      return element?.checkVisibility() && performance.now();
    },
    selector,
    { polling: 'raf' },
  );
  const time = Number(await seen.jsonValue());
  await context.close();
  return time;
}
