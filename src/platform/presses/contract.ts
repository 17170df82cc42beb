import type { GestureResponderEvent } from 'react-native';

/** In points, from the corner of the window. */
export interface Spot {
  x: number;
  y: number;
}

/**
 * Asks about each press of a finger before anything on the screen hears of it; what is refused presses
 * nothing. Screen readers and keyboards are never asked about: they name what they press. Returns what the
 * root view answers when a touch begins: whether it keeps the touch to itself.
 */
export type UseRefusedPresses = (
  isRefused: (spot: Spot) => boolean,
) => (event: GestureResponderEvent) => boolean;
