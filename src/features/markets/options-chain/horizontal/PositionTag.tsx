/*
 * Draws the small tag in the corner of a cell whose contract the user holds. The direction comes
 * from the texts of the `pos` column, and it picks both the letter and the colour of the icon.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import { type SideName, useStrike } from '../rows/StrikeContext';
import { cellTextsOf } from './cellTextsOf';

/**
 * Strokes within the 14 by 12 box of the icon. The first starts at 6.5, 3, goes down 6 to 6.5, 9
 * and then right 3.25, which makes an L.
 */
const LETTERS = {
  /** Long */
  B: 'M6.5 3v6h3.25',
  /** Short */
  S: 'M10 4C9.6 3.3 8.900 3 8.100 3 7 3 6.200 3.600 6.200 4.500c0 2 4 .9 4 3C10.200 8.400 9.400 9 8.200 9 7.300 9 6.500 8.700 6 8',
} as const;

/** Marks a contract that the user holds: L for long, S for short. */
export function PositionTag({ side }: { side: SideName }) {
  const direction = cellTextsOf(useStrike(), 'pos', side)?.secondaryValue;
  // Also covers a missing column or side, and narrows the text to a key of `LETTERS`.
  if (direction !== 'B' && direction !== 'S') return null;
  return (
    <View style={CORNER}>
      <PositionIcon direction={direction} />
    </View>
  );
}

export function PositionIcon({ direction }: { direction: keyof typeof LETTERS }) {
  const { main, negative, positive } = useUnistyles().theme.colors;
  return (
    <Svg
      width={14}
      height={12}
      viewBox="0 0 14 12"
      fill="none"
      testID={direction === 'B' ? 'long-icon' : 'short-icon'}
    >
      <Path
        d="M4 0h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H4L0 6Z"
        fill={(direction === 'B' ? positive : negative).bg.primary}
      />
      <Path
        d={LETTERS[direction]}
        stroke={main.text.onBg}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * Out of the layout, so the tag does not push the cell's text aside.
 */
const CORNER = { position: 'absolute', right: 12, top: 2 } as const;
