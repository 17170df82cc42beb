import type { Page } from 'playwright-core';

const MOVES = 12;
const MOVE_MS = 16;

// A text, because the script loader would put helpers of its own into a function.
const COUNT_FRAMES = `
  if (!globalThis.frameTimes)
    requestAnimationFrame(function next(time) {
      frameTimes.push(time);
      requestAnimationFrame(next);
    });
  frameTimes = [];
`;

interface Way {
  /** Where the finger comes down. */
  from: readonly [x: number, y: number];
  by: readonly [x: number, y: number];
}

/**
 * Milliseconds a frame while a finger swipes again and again, and the list runs on. Each touch is sent on
 * its own: the browser's ready-made gesture scrolls nothing here.
 */
export async function frameTimeOfSwipes(page: Page, ways: readonly Way[]): Promise<number> {
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x = 0, y = 0) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x, y }],
    });

  await page.evaluate(COUNT_FRAMES);
  for (const { from, by } of ways) {
    const [x, y] = from;
    await touch('touchStart', x, y);
    for (let move = 1; move <= MOVES; move++) {
      await touch('touchMove', x + (by[0] * move) / MOVES, y + (by[1] * move) / MOVES);
      await page.waitForTimeout(MOVE_MS);
    }
    await touch('touchEnd');
    await page.waitForTimeout(300);
  }
  const times = await page.evaluate<number[]>('frameTimes');
  await devTools.detach();
  return ((times.at(-1) ?? 0) - (times[0] ?? 0)) / (times.length - 1);
}

/** Fails when what should have moved stands still: then the frames tell nothing. */
export async function makeSureItMoves<Result>(
  position: () => Promise<unknown>,
  action: () => Promise<Result>,
): Promise<Result> {
  const before = await position();
  const result = await action();
  if ((await position()) === before) throw new Error('Nothing has moved under the finger.');
  return result;
}
