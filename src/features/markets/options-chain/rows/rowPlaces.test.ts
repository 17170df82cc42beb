/*
 * Checks the row arithmetic with a list 500 high, without drawing anything. The first test walks
 * through the scroll offsets of differently sized chains, the second pins the offsets at which the
 * spot row starts to be cut off.
 */
import { spotRowHeight } from '../chainSizes';
import { edgeHidingSpot, heightOfRows, strikesToDraw, topOfStrike } from './rowPlaces';

const HEIGHT = 500;

it.each([
  ['few', 3, 1],
  ['many', 200, 120],
  ['tall', 40, 0],
  ['without a spot row', 200, undefined],
])(
  'draws every strike in sight, and as many at each offset: %s',
  (_name, strikeCount, strikesAboveSpot) => {
    // A height of 47 does not divide 500, so rows are cut at the edges.
    const places = { rowHeight: 47, strikeCount, strikesAboveSpot };
    const counts = new Set<number>();
    for (let offset = 0; offset <= Math.max(0, heightOfRows(places) - HEIGHT); offset += 13) {
      const { first, count } = strikesToDraw(offset, HEIGHT, places);
      counts.add(count);
      for (let index = 0; index < strikeCount; index++) {
        const top = topOfStrike(index, places) - offset;
        if (top > -places.rowHeight && top < HEIGHT) {
          expect(index).toBeGreaterThanOrEqual(first);
          expect(index).toBeLessThan(first + count);
        }
      }
    }
    // At this height 24 strikes are drawn: 11 in sight, 6 ahead on either side and one more. The
    // chain of 3 draws 3.
    expect(counts.size).toBe(1);
  },
);

it('tells behind which edge the spot row lies, even in part', () => {
  const places = { rowHeight: 50, strikeCount: 100, strikesAboveSpot: 20 };
  const edgeAt = (offset: number) => edgeHidingSpot(offset, HEIGHT, places);
  // The spot row starts at 20 * 50 = 1000, so one step further cuts its top.
  expect([1000, 1001].map(edgeAt)).toEqual([undefined, 'top']);
  const lowest = Math.ceil(1000 + spotRowHeight - HEIGHT);
  expect([lowest, lowest - 1].map(edgeAt)).toEqual([undefined, 'bottom']);
});
