import type { Page } from 'playwright-core';

/** What Chrome's own tools take for a phone of the middle class. */
const PHONE_SCORE = 1000;

// Their measure too: how often, in a tenth of a second, a text can be built and a list copied. A text,
// because the script loader would put helpers of its own into a function.
const MEASURE_SPEED = `(() => {
  const score = (work) => {
    const start = performance.now();
    let times = 0;
    while (performance.now() - start < 500) for (let i = 0; i < 10; i++) work(times++);
    return (times / (performance.now() - start)) * 100;
  };
  const buildText = () => {
    let text = '';
    for (let i = 0; i < 10000; i++) text += 'a';
    if (text.length === 1) throw new Error('Keeps the engine from leaving the work out.');
  };
  const lists = [0, 1].map(() => Array.from({ length: 100000 }, (_, i) => i));
  const copyList = (times) => {
    const from = lists[times % 2];
    const to = lists[(times + 1) % 2];
    for (let i = 0; i < from.length; i++) to[i] = from[i];
  };
  return (score(buildText) + score(copyList)) / 2;
})()`;

/** How much slower a phone is than this machine is now: machines differ, and others may work on this one. */
export const phoneSlowdown = async (emptyPage: Page) =>
  Math.max(1, (await emptyPage.evaluate<number>(MEASURE_SPEED)) / PHONE_SCORE);
