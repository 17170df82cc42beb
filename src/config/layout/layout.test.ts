/*
 * Checks size scaling and tablet detection for made-up windows. Both modules read the window while
 * they load, so `layoutIn` loads them afresh for every case.
 */
import type { AppWindow } from '@/platform/window/contract';

type Layout = typeof import('./platformValues') & typeof import('./scaleSize');

function layoutIn(window: Partial<AppWindow>): Layout {
  let layout: Layout | undefined;
  jest.isolateModules(() => {
    // Unlike `jest.mock`, `doMock` is not hoisted, so it can use the `window` argument, but it
    // must run before the `require` calls.
    jest.doMock('@/platform/window', () => ({
      appWindow: { width: 360, height: 827, pixelRatio: 3, platform: 'android', ...window },
    }));
    layout = { ...require('./platformValues'), ...require('./scaleSize') };
  });
  if (!layout) throw new Error('The layout values were not read.');
  return layout;
}

it('scales by the width, and by the height for any other axis', () => {
  const { scaleSize } = layoutIn({ width: 411.43, height: 1654 });
  // 10 × 411.43 / 360 is 11.4286, kept to two decimals; 1654 is twice the design height.
  expect(scaleSize(10)).toBe(11.43);
  expect(scaleSize(10, 'height')).toBe(20);
  expect(scaleSize(10, 'Width')).toBe(20);
  expect(scaleSize(-10)).toBe(-11.43);
});

it.each([
  [1000, 600, 1, true],
  [800, 600, 1, false],
  [960, 600, 2, true],
  [1280, 800, 3, false],
])('a window of %s × %s at ratio %s is a tablet: %s', (width, height, pixelRatio, expected) => {
  expect(layoutIn({ width, height, pixelRatio }).isTablet).toBe(expected);
});
