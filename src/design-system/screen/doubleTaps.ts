import { useEffect, useState } from 'react';
import type { Spot } from '@/platform/presses/contract';

/** The second half of a double tap comes sooner, and whoever has seen the new picture presses later. */
const REST_MS = 400;
/** A thumb that taps twice meets the same spot, within so many points. */
export const THUMB_RADIUS = 24;

type Listener = (spot: Spot) => void;

let lastPress: Spot | undefined;
let resting: { spot: Spot; until: number } | undefined;
const listeners = new Set<Listener>();

/**
 * Something else lies under the thumb now: another screen, an overlay, a strip that scrolls. The spot of the
 * last press takes no press for a moment, or the second half of a double tap would press what nobody meant.
 */
export function pictureChanged() {
  if (!lastPress) return;
  resting = { spot: lastPress, until: performance.now() + REST_MS };
  for (const listener of listeners) listener(lastPress);
}

/** `pictureChanged` whenever another `part` shows, and when its place is left. */
export function usePictureChange(part: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another part is another picture
  useEffect(() => {
    pictureChanged();
    return pictureChanged;
  }, [part]);
}

/** Asked about each press, once. */
export function isSecondTap(press: Spot): boolean {
  lastPress = press;
  const spot = restingSpot();
  return spot !== undefined && Math.hypot(press.x - spot.x, press.y - spot.y) <= THUMB_RADIUS;
}

const restingSpot = () => (resting && performance.now() < resting.until ? resting.spot : undefined);

/** Where no press counts at the moment, for what can't ask about each. */
export function useRestingSpot(): Spot | undefined {
  const [spot, setSpot] = useState(restingSpot);
  useEffect(() => {
    listeners.add(setSpot);
    return () => {
      listeners.delete(setSpot);
    };
  }, []);
  useEffect(() => {
    if (!spot) return;
    const timer = setTimeout(() => setSpot(undefined), REST_MS);
    return () => clearTimeout(timer);
  }, [spot]);
  return spot;
}
