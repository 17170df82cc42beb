import { logIn, onBusyHome } from './busyHome';

export const name = 'milliseconds a frame, scrolling Home on a slow phone in a busy market';
export const goal = 20;

const SWIPES = 10;

// A text, because the script loader would put helpers of its own into a function.
const COUNT_FRAMES = `
  frameTimes = [];
  requestAnimationFrame(function next(time) {
    frameTimes.push(time);
    requestAnimationFrame(next);
  });
`;

export const run = (): Promise<number> =>
  onBusyHome(async (page) => {
    await logIn(page);
    const devTools = await page.context().newCDPSession(page);
    await page.evaluate(COUNT_FRAMES);
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 600,
      yDistance: -400,
      speed: 800,
      repeatCount: SWIPES,
      repeatDelayMs: 0,
      gestureSourceType: 'touch',
    });
    const times = await page.evaluate<number[]>('frameTimes');
    return ((times.at(-1) ?? 0) - (times[0] ?? 0)) / (times.length - 1);
  });
