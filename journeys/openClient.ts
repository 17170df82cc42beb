import { join } from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { startSandbox } from '../sandbox/startSandbox';
import type { WorldOptions } from '../sandbox/world/createWorld';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

export interface Client {
  page: Page;
  context: BrowserContext;
  sandbox: Sandbox;
  /** What went wrong in the page so far: uncaught exceptions and lines on the error console. */
  faults: string[];
  close(): Promise<void>;
}

export interface ClientOptions {
  width?: number;
  height?: number;
  path?: string;
  exchange?: WorldOptions;
  /** A picture (.mjpeg, sides of even length) that the camera sees. It is read whenever the camera opens. */
  cameraFile?: string;
}

/** Starts an exchange of its own and opens the client on it, as on a new phone. */
export async function openClient({
  width = 390,
  height = 844,
  path = '/',
  exchange,
  cameraFile,
}: ClientOptions = {}): Promise<Client> {
  const sandbox = await startSandbox({
    port: 0,
    outsidePort: 0,
    clientDir: join(__dirname, '..', 'dist', 'browser'),
    seed: 1,
    ...exchange,
  });
  const browser = await launchBrowser(cameraFile);
  const context = await browser.newContext({
    viewport: { width, height },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(`uncaught: ${error.stack ?? error.message}`));
  page.on('console', (line) => {
    if (line.type() === 'error') faults.push(`console: ${line.text()}`);
  });
  // People look at a new screen before they tap where they have just tapped. Playwright waits until it has gone.
  await page.addLocatorHandler(page.getByTestId('resting-spot'), async () => undefined);
  await page.goto(sandbox.origin + path);
  return {
    page,
    context,
    sandbox,
    faults,
    async close() {
      await browser.close();
      await sandbox.close();
    },
  };
}

function launchBrowser(cameraFile?: string): Promise<Browser> {
  return chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--no-first-run',
      // Pages that check documents open with a camera only.
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      ...(cameraFile ? [`--use-file-for-fake-video-capture=${cameraFile}`] : []),
    ],
  });
}
