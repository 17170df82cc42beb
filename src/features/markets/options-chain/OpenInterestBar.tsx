/*
 * Draws a bar behind or over a cell, as wide as the percentage change in open interest for one
 * side of the strike. The strike comes from context, so the caller names only the side and the
 * edge.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { PlainView } from '@/design-system/layout/PlainView';
import { testProps } from '@/design-system/layout/testProps';
import { radius } from '@/design-system/theme/sizes';
import { type SideName, useStrike } from './rows/StrikeContext';

interface OpenInterestBarProps {
  side: SideName;
  /** The edge of the cell at which the bar begins. */
  from: 'left' | 'right';
  top?: number | `${number}%`;
}

/** By how much the open interest has grown: the whole cell stands for 100 %. */
export function OpenInterestBar({ side, from, top = 0 }: OpenInterestBarProps) {
  // A side without a contract gives NaN here. The test below is written as "not above 0" because
  // NaN fails every comparison, so missing, zero and falling values all draw nothing.
  const percent = Number(useStrike()[side]?.oi_percent_change);
  if (!(percent > 0)) return null;
  // Growth of 37.5 fills 37.5% of the cell, and 250 is held at 100% so the bar cannot outgrow it.
  return (
    <PlainView style={[BAR, { [from]: 0, top, width: `${Math.min(percent, 100)}%` }]}>
      <View style={styles.ink(side, from)} {...testProps('oi-indicator')} />
    </PlainView>
  );
}

const BAR = {
  height: scaleSize(16, 'height'),
  pointerEvents: 'none',
  position: 'absolute',
} as const;

const styles = StyleSheet.create(({ colors: { misc } }) => ({
  // Only the far end is rounded: a bar that begins at the left has round corners on its right.
  ink: (side: SideName, from: 'left' | 'right') => ({
    backgroundColor: side === 'call' ? misc.uiItems.twentyNegative : misc.uiItems.twentyPositive,
    flex: 1,
    ...(from === 'left'
      ? { borderBottomRightRadius: radius.circle, borderTopRightRadius: radius.circle }
      : { borderBottomLeftRadius: radius.circle, borderTopLeftRadius: radius.circle }),
  }),
}));
