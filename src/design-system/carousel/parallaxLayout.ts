import { Extrapolation, interpolate } from 'react-native-reanimated';

interface ParallaxBase {
  /** Width of an item, or its height when vertical. */
  size: number;
  vertical: boolean;
}

interface ParallaxLook {
  /** How far a neighbour is pulled toward the centre. */
  parallaxScrollingOffset?: number;
  /** Scale of the item in the centre. */
  parallaxScrollingScale?: number;
  parallaxAdjacentItemScale?: number;
}

const SLOTS = [-1, 0, 1];

/**
 * The style of an item by its place: 0 in the centre, -1 one slot before it, 1 one slot after it.
 * Runs on the animation thread.
 */
export function parallaxLayout(
  { size, vertical }: ParallaxBase,
  {
    parallaxScrollingOffset = 100,
    parallaxScrollingScale = 0.8,
    parallaxAdjacentItemScale = parallaxScrollingScale ** 2,
  }: ParallaxLook = {},
) {
  const distance = size - parallaxScrollingOffset;
  const scales = [parallaxAdjacentItemScale, parallaxScrollingScale, parallaxAdjacentItemScale];

  return (place: number) => {
    'worklet';
    const translate = place * distance;
    return {
      transform: [
        vertical ? { translateY: translate } : { translateX: translate },
        { scale: interpolate(place, SLOTS, scales, Extrapolation.CLAMP) },
      ],
      zIndex: Math.round(interpolate(place, SLOTS, [0, size, 0], Extrapolation.CLAMP)),
    };
  };
}
