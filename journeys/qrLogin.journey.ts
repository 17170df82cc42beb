/*
 * Tests letting a computer in by scanning its code with the phone. A second browser context plays
 * the computer, and the phone's camera shows what is in one MJPEG file. lookAt writes a screenshot
 * of the computer's page to that file, so the tests that scan call it before openScanner. Before
 * each test the phone logs in as the demo user, and the folder with the file goes away after the
 * last one.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import QRCode from 'qrcode';
import { newPhoneForEachTest } from './newPhoneForEachTest';

/**
 * mkdtemp makes a folder with a unique name, so runs at the same time do not overwrite each
 * other's picture.
 */
const folder = mkdtempSync(join(tmpdir(), 'camera-'));
const cameraFile = join(folder, 'view.mjpeg');
afterAll(() => rmSync(folder, { recursive: true }));

const phone = newPhoneForEachTest({ cameraFile });
const { expectLoggedIn, logIn, openLogin, ownFaults, part } = phone;
const text = (words: string) => phone.client.page.getByText(words);

/** Another device, with the exchange's login page on its screen. */
async function openComputer(): Promise<Page> {
  // A new context shares neither cookies nor storage with the phone's, so this page starts without
  // a login.
  const context = await phone.client.context.browser()?.newContext({
    viewport: { width: 640, height: 900 },
  });
  if (!context) throw new Error('The browser is gone');
  const page = await context.newPage();
  await page.goto(`${phone.client.sandbox.origin}/app/auth/login`);
  return page;
}

/** Holds the phone in front of the computer. */
async function lookAt(computer: Page) {
  const code = computer.getByTestId('web-qr-code');
  await code.scrollIntoViewIfNeeded();
  // Cuts 100 pixels from both sides of the 640 wide viewport and keeps x 100 to 540 at the full
  // height of 900. The code has to lie inside that strip to be seen.
  const view = { x: 100, y: 0, width: 440, height: 900 };
  writeFileSync(cameraFile, await computer.screenshot({ type: 'jpeg', quality: 95, clip: view }));
  return code.getAttribute('data-token');
}

async function openScanner() {
  await part('home-scroll').waitFor();
  await part('qr-login/iconButton').first().click();
}

beforeEach(async () => {
  await openLogin();
  await logIn('demo@example.com');
  await expectLoggedIn();
});

// Comes first: afterwards the browser has the scanner.
it('says that it needs a connection, and leaves with its login', async () => {
  const { context, sandbox } = phone.client;
  await context.setOffline(true);
  await openScanner();
  await text('You seem to be offline!').waitFor();
  // The token ends while the phone is offline, so the client can learn of it only when the
  // connection is back. Then the scanner has to close and the login button to show.
  sandbox.control.expireToken();
  await context.setOffline(false);
  await part('qr-login-close').waitFor({ state: 'detached' });
  await part('log-in/button').first().waitFor();
});

it('lets a computer in whose code it has scanned, also after a restart', async () => {
  // After the reload the client runs on its stored login, and the scan has to work with that.
  await phone.client.page.reload();
  await part('account-equity-card').waitFor();
  const computer = await openComputer();
  await lookAt(computer);
  await openScanner();
  await text('Chrome on Windows').waitFor();
  await part('approve-qr-login/button').dblclick();
  await text('Authorization Successful').waitFor();
  await computer.getByText('Hello, Demo').waitFor();
  await text('Authorization Successful').waitFor({ state: 'detached' });
  await part('home-screen').waitFor();
  expect(ownFaults()).toEqual([]);
});

it('says so when a code is none of the exchange, or has run out before the approval', async () => {
  const computer = await openComputer();
  // A readable QR code that just says 'menu'. Encoding is needed because the quotes and # signs of
  // an SVG would break the attribute and the data address.
  const menu = encodeURIComponent(await QRCode.toString('menu', { type: 'svg' }));
  await computer.setContent(
    `<img data-testid="web-qr-code" width="300" style="margin: 60px 160px" src="data:image/svg+xml,${menu}">`,
  );
  await lookAt(computer);
  await openScanner();
  await text('Make sure you are scanning a QR code displayed on').waitFor();
  await text('OK').tap();
  await part('qr-login-close').tap();

  // setContent has replaced the document but not its address, so a reload brings back the login
  // page with a real code.
  await computer.reload();
  await lookAt(computer);
  await openScanner();
  await part('approve-qr-login/button').waitFor();
  // The code is scanned in time, and 61 seconds pass on the sandbox's clock before the approval is
  // tapped.
  phone.client.sandbox.control.advance({ ms: 61_000 });
  await part('approve-qr-login/button').tap();
  await text('QR code has expired, please try again').waitFor();
  await computer.getByTestId('web-qr-expired').waitFor();
  expect(ownFaults()).toEqual([]);
});

it('says that the computer may be logged in when no answer tells', async () => {
  const computer = await openComputer();
  await lookAt(computer);
  await openScanner();
  const { context, sandbox } = phone.client;
  await part('approve-qr-login/button').waitFor();
  // This approval cannot leave the phone, so it may simply be repeated after the message.
  await context.setOffline(true);
  await part('approve-qr-login/button').tap();
  await text('You seem to be offline!').waitFor();
  await context.setOffline(false);
  await text('OK').tap();

  // Here the approval does arrive and only its answer is lost. The computer greets the user in the
  // end, which is why the phone must not claim that the login failed.
  sandbox.control.loseAnswer({
    path: '/v2/login/qrcode/approve_token',
    loss: 'server fault',
  });
  await part('approve-qr-login/button').tap();
  await text('The other device may be logged in already').waitFor();
  await computer.getByText('Hello, Demo').waitFor();
});
