import { useEffect, useState } from 'react';
import type { Spot } from '@/platform/presses/contract';
import { lastPress } from '@/platform/presses/lastPress';

/** The second half of a double tap comes sooner, and whoever has seen the new picture presses later. */
const REST_MS = 400;
/** A thumb that taps twice meets the same spot, within so many points. */
export const THUMB_RADIUS = 24;

interface Rest {
  spot: Spot;
  until: number;
}
let resting: Rest | undefined;
const listeners = new Set<(rest: Rest) => void>();

/**
 * Something else lies under the thumb now: another screen, an overlay, a strip that scrolls. The spot of the
 * last press takes no press for a moment, or the second half of a double tap would press what nobody meant.
 */
export function pictureChanged() {
  const { spot } = lastPress;
  if (!spot) return;
  resting = { spot, until: performance.now() + REST_MS };
  for (const listener of listeners) listener(resting);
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
  const spot = presentRest()?.spot;
  if (spot && Math.hypot(press.x - spot.x, press.y - spot.y) <= THUMB_RADIUS) return true;
  lastPress.spot = press;
  return false;
}

/** Whoever types has seen what to type into. */
export function noteTyping() {
  lastPress.spot = undefined;
}

const presentRest = () =>
  resting && resting.spot === lastPress.spot && performance.now() < resting.until
    ? resting
    : undefined;

/** Where no press counts at the moment, for what can't ask about each. */
export function useRestingSpot(): Spot | undefined {
  const [rest, setRest] = useState(presentRest);
  useEffect(() => {
    listeners.add(setRest);
    return () => {
      listeners.delete(setRest);
    };
  }, []);
  useEffect(() => {
    if (!rest) return;
    const timer = setTimeout(() => setRest(undefined), REST_MS);
    return () => clearTimeout(timer);
  }, [rest]);
  return rest?.spot;
}
