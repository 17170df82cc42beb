/*
 * Draws a series of prices as an SVG line with a filled area, level lines with their values, and
 * three times below. Each call to `show` works out the scale from all the points and draws
 * everything again, so the caller passes the whole series, oldest first.
 */
import { el, fill, svg } from '../dom';
import { decimal } from '../format';

export interface PricePoint {
  /** Seconds since 1970. */
  at: number;
  price: number;
}

/**
 * Units of the drawing, not pixels: the SVG is stretched to its box without keeping its
 * proportions. The level names are therefore HTML, placed in percent, and are not distorted.
 */
const WIDTH = 400;
const HEIGHT = 200;
const LINES = 4;
const TIME = new Intl.DateTimeFormat('en-GB', { hour: '2-digit', minute: '2-digit' });

/** The course of a price. The newest point moves with the market. */
export function priceChart(decimals: number) {
  const element = el('figure', { class: 'chart', testId: 'web-chart' });
  return {
    element,
    show(points: readonly PricePoint[]) {
      const first = points[0];
      const last = points.at(-1);
      // With no points the chart stays as it was.
      if (!first || !last) return;
      const prices = points.map(({ price }) => price);
      const low = Math.min(...prices);
      const high = Math.max(...prices);
      // Leaves 8 percent free above and below. A flat series would give a range of 0 and a
      // division by zero, so it gets a margin of 1.
      const room = (high - low) * 0.08 || 1;
      const top = high + room;
      const range = high - low + 2 * room;
      // Places a point by its time, so gaps in the series stay visible. For a single point the
      // span is 0, and dividing by 1 puts it at the left edge.
      const x = ({ at }: PricePoint) => ((at - first.at) / (last.at - first.at || 1)) * WIDTH;
      const y = (price: number) => ((top - price) / range) * HEIGHT;
      const line = points.map((point) => `${x(point).toFixed(1)} ${y(point.price).toFixed(1)}`);
      const path = `M${line.join('L')}`;
      // Prices from 100 to 110 give a room of 0.8 and a range of 11.6, so at least 2.9 per step,
      // rounded to 5. The levels then start at 100, the first multiple above 99.2, and are 100,
      // 105 and 110.
      const step = roundStep(range / LINES);
      const lowest = Math.ceil((top - range) / step) * step;
      const levels = Array.from(
        { length: Math.ceil((top - lowest) / step) },
        (_, index) => lowest + index * step,
      );
      fill(
        element,
        el(
          'div',
          {},
          svg(
            'svg',
            {
              viewBox: `0 0 ${WIDTH} ${HEIGHT}`,
              preserveAspectRatio: 'none',
              class: last.price < first.price ? 'down' : 'up',
              role: 'img',
              'aria-label': `Price from ${decimal(first.price)} to ${decimal(last.price)}`,
            },
            ...levels.map((level) =>
              svg('path', { class: 'grid', d: `M0 ${y(level).toFixed(1)}H${WIDTH}` }),
            ),
            svg('path', { class: 'area', d: `${path}V${HEIGHT}H0Z` }),
            svg('path', { class: 'line', d: path }),
          ),
          levels.map((level) =>
            el(
              'span',
              { class: 'level-name', style: `top:${(y(level) / HEIGHT) * 100}%` },
              decimal(level, step < 1 ? decimals : 0),
            ),
          ),
        ),
        el(
          'figcaption',
          {},
          [first.at, (first.at + last.at) / 2, last.at].map((at) =>
            el('span', {}, TIME.format(at * 1000)),
          ),
        ),
      );
    },
  };
}

/** The next larger step of which people can read the multiples: 1, 2 or 5 times a power of ten. */
function roundStep(least: number): number {
  // `least` must be above 0, which the margin in `show` ensures. For 0.03 the power is 0.01 and
  // the step 0.05; for 70 not even 5 times 10 is enough, and the fallback of 10 gives 100.
  const power = 10 ** Math.floor(Math.log10(least));
  return power * ([1, 2, 5].find((factor) => factor * power >= least) ?? 10);
}
