import type { Page } from 'playwright-core';

// From the touch until the screen shows what it changed. A text, because the script loader would
// put helpers of its own into a function.
const TIME_ANSWERS = `
  answers = [];
  new PerformanceObserver(function (list) {
    for (const { name, duration } of list.getEntries())
      if (name === 'click' || name === 'keydown') answers.push(duration);
  }).observe({ type: 'event', durationThreshold: 16 });
`;

/** Returns what tells how many milliseconds each tap and letter has taken since it was asked last. */
export async function timeAnswers(page: Page) {
  await page.evaluate(TIME_ANSWERS);
  return () => page.evaluate<number[]>('answers.splice(0)');
}
