import { spotRowHeight } from '../chainSizes';

/** How the rows of a chain lie below each other. All heights are known before anything is drawn. */
export interface RowPlaces {
  strikeCount: number;
  rowHeight: number;
  /** How many strikes stand above the spot row; nothing without such a row. */
  strikesAboveSpot: number | undefined;
}

export const heightOfRows = ({ strikeCount, rowHeight, strikesAboveSpot }: RowPlaces) =>
  strikeCount * rowHeight + (strikesAboveSpot === undefined ? 0 : spotRowHeight);

export const topOfStrike = (index: number, { rowHeight, strikesAboveSpot }: RowPlaces) =>
  index * rowHeight +
  (strikesAboveSpot !== undefined && index >= strikesAboveSpot ? spotRowHeight : 0);

/** The nearest offset to which a list of this height can be scrolled. */
export const reachableOffset = (offset: number, height: number, places: RowPlaces) =>
  Math.max(0, Math.min(offset, heightOfRows(places) - height));

/** Drawn above and below the visible part, so that a quick finger finds rows there. */
const DRAWN_AHEAD = 250;

/** Which strikes to draw. As many at every offset, because each view takes over another strike. */
export function strikesToDraw(offset: number, height: number, places: RowPlaces) {
  const { rowHeight, strikeCount } = places;
  const ahead = Math.ceil(DRAWN_AHEAD / rowHeight);
  const count = Math.min(Math.ceil(height / rowHeight) + 2 * ahead + 1, strikeCount);
  const first = Math.floor(offset / rowHeight) - ahead;
  return { first: Math.max(0, Math.min(first, strikeCount - count)), count };
}

/** At which edge of the list the spot row is, even partly, out of sight. */
export function edgeHidingSpot(offset: number, height: number, places: RowPlaces) {
  const { rowHeight, strikesAboveSpot } = places;
  if (strikesAboveSpot === undefined) return undefined;
  const top = strikesAboveSpot * rowHeight - offset;
  if (top < 0) return 'top';
  return top + spotRowHeight > height ? 'bottom' : undefined;
}
