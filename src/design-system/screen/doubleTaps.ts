import { useEffect } from 'react';
import { create } from 'zustand';
import type { Spot } from '@/platform/presses/contract';
import { lastPress } from '@/platform/presses/lastPress';

/** The second half of a double tap comes sooner, and whoever has seen the new picture presses later. */
const REST_MS = 400;
/** A thumb that taps twice meets the same spot, within so many points. */
export const THUMB_RADIUS = 24;

/** A thumb on its way to a button that has pressed itself may meet the next screen with any spot. */
export const ANYWHERE: Spot = { x: 0, y: 0 };

/** Where no press counts at the moment. */
export const useRest = create<{ spot?: Spot }>(() => ({}));
let end: ReturnType<typeof setTimeout> | undefined;

/**
 * Something else lies under the thumb now: another screen, an overlay, a strip that scrolls. The spot of the
 * last press takes no press for a moment, or the second half of a double tap would press what nobody meant.
 */
export function pictureChanged() {
  const { spot } = lastPress;
  if (!spot) return;
  useRest.setState({ spot });
  clearTimeout(end);
  // Not a time to compare with: while the client is busy drawing, presses wait, and this waits behind them.
  end = setTimeout(() => {
    useRest.setState({ spot: undefined });
    // The thumb has arrived by now. Later changes are a surprise only where it presses then.
    if (spot === ANYWHERE) lastPress.spot = undefined;
  }, REST_MS);
}

/** `pictureChanged` when the component comes and goes, and whenever it shows another `part`. */
export function usePictureChange(part?: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another part is another picture
  useEffect(() => {
    pictureChanged();
    return pictureChanged;
  }, [part]);
}

/** Asked about each press, once. One elsewhere is meant, and so is the next, wherever it is. */
export function isSecondTap(press: Spot): boolean {
  const { spot } = useRest.getState();
  const isResting = spot !== undefined && spot === lastPress.spot;
  if (isResting && isMet(spot, press)) return true;
  lastPress.spot = press;
  return false;
}

const isMet = (spot: Spot, press: Spot) =>
  spot === ANYWHERE || Math.hypot(press.x - spot.x, press.y - spot.y) <= THUMB_RADIUS;

/** A form has sent itself, and the user may be about to press its button. */
export function notePressToCome() {
  lastPress.spot = ANYWHERE;
}

/** Whoever types has seen what to type into. */
export function noteTyping() {
  lastPress.spot = undefined;
}
