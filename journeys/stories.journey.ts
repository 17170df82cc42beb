/*
 * Goes through the picture stories that open from the research tile: sharing a slide, resuming
 * after a reload, and recovering from a picture that failed to load. Each test logs in on a fresh
 * client and finds the slides by number, where 111 is the first to appear. The slide helper
 * matches visible images only, so waiting for it also waits for the picture.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { logIn } from './logIn';
import { type Client, openClient } from './openClient';

const PICTURES = join(__dirname, '..', 'sandbox', 'site', 'pictures');

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(() => client.close());

/** The slide on show, once its picture is there. */
const slide = (id: number) =>
  client.page.getByTestId(`slide-${id}`).locator('img').and(client.page.locator(':visible'));

it('shares the picture of a slide', async () => {
  const { page, faults } = client;
  await logIn(page);
  await page.getByTestId('research').tap();
  await slide(111).waitFor();
  // Without a box the division below gives 0 / 1 and the check fails; otherwise the ratio must lie
  // within 0.005 of 5 / 7.
  const frame = await slide(111).boundingBox();
  // The form of all pictures: none is cut off.
  expect((frame?.width ?? 0) / (frame?.height ?? 1)).toBeCloseTo(5 / 7, 2);
  await page.getByTestId('next-slide').tap();
  await page.getByTestId('share-story-viewer/iconButton').tap();
  // The download may begin right at the tap, so the wait for it has to exist before.
  const saving = page.waitForEvent('download');
  await page.getByTestId('share-to-telegram').tap();

  const file = await saving;
  expect(file.suggestedFilename()).toMatch(/^story_112_\d+\.jpg$/);
  // Compared byte for byte, so a picture that was scaled or encoded anew would fail.
  expect(readFileSync(await file.path())).toEqual(readFileSync(join(PICTURES, 'story-112.jpg')));
  await page.getByText('Share via').waitFor({ state: 'detached' });
  expect(faults).toEqual([]);
});

it('goes on after a restart where the reader stopped', async () => {
  const { page, faults } = client;
  await logIn(page);
  await page.getByTestId('research').tap();
  await slide(111).waitFor();
  await page.getByTestId('next-slide').tap();
  await slide(112).waitFor();
  // Slide 112 has been seen by now, which is why the viewer has to open at 113 after the reload.
  await page.keyboard.press('Escape');
  await page.getByTestId('story-viewer').waitFor({ state: 'detached' });

  await page.reload();
  await page.getByTestId('research').tap();
  await slide(113).waitFor();
  expect(faults).toEqual([]);
});

it('asks again for a picture that did not come, and waits behind the page it leads to', async () => {
  const { page, context } = client;
  const hosted = page.getByTestId('main-web-view').frameLocator('iframe');
  await context.route('**/pictures/story-*', (route) => route.abort());
  await logIn(page);
  await page.getByTestId('research').tap();
  await page.getByTestId('retry-slide/button').waitFor();
  // The pictures must be within reach again before the retry, or the second attempt would fail
  // like the first.
  await context.unroute('**/pictures/story-*');
  await page.getByTestId('retry-slide/button').tap();
  await slide(111).waitFor();

  await page.getByTestId('story-cta/button').tap();
  await hosted.getByTestId('web-tab-home').waitFor();
  // Longer than a slide is shown.
  await page.waitForTimeout(6500);
  await hosted.getByTestId('web-tab-home').tap();
  // Still the same slide: had its time run on behind the page, the viewer would have moved past
  // it.
  await slide(111).waitFor();
});
