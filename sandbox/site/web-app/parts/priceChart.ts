import { el, fill, svg } from '../dom';
import { decimal } from '../format';

export interface PricePoint {
  /** Seconds since 1970. */
  at: number;
  price: number;
}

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
      if (!first || !last) return;
      const prices = points.map(({ price }) => price);
      const low = Math.min(...prices);
      const high = Math.max(...prices);
      const room = (high - low) * 0.08 || 1;
      const top = high + room;
      const range = high - low + 2 * room;
      const x = ({ at }: PricePoint) => ((at - first.at) / (last.at - first.at || 1)) * WIDTH;
      const y = (price: number) => ((top - price) / range) * HEIGHT;
      const line = points.map((point) => `${x(point).toFixed(1)} ${y(point.price).toFixed(1)}`);
      const path = `M${line.join('L')}`;
      const levels = Array.from(
        { length: LINES },
        (_, index) => top - (range * (index + 0.5)) / LINES,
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
              decimal(level, Math.min(decimals, 2)),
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
