/*
 * Draws a dashed line as a row or column of small views, their number worked out from the length
 * that its own layout reports. The first draw has no dashes; the layout event stores the length,
 * and the next draw counts from it.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';

export interface DashedLineProps {
  axis?: 'horizontal' | 'vertical';
  dashLength?: number;
  dashGap?: number;
  dashThickness?: number;
  /** Taken off the length before the dashes are counted. */
  adjustFactor?: number;
  dashColor?: string;
  dashStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Fills the length it is given with dashes. */
export function DashedLine({
  axis = 'horizontal',
  dashLength = 4,
  dashGap = 2,
  dashThickness = 1,
  adjustFactor = 2,
  dashColor,
  dashStyle,
  style,
  testID = 'dashed-line',
}: DashedLineProps) {
  const { theme } = useUnistyles();
  // Measured along the axis. Zero until the first layout event.
  const [length, setLength] = useState(0);
  const isVertical = axis === 'vertical';
  // A dash and its gap take 6 by default, and a part of that counts as a whole: a length of 51
  // gives ceil(49 / 6) = 9. A line shorter than `adjustFactor` stops at zero.
  const count = Math.max(0, Math.ceil((length - adjustFactor) / (dashGap + dashLength)));
  // `dashStyle` is applied after this and can override it, but the count still goes by the props.
  const dash = {
    backgroundColor: dashColor ?? theme.legacy.colors.textSecondary,
    ...(isVertical
      ? { height: dashLength, marginBottom: dashGap, width: dashThickness }
      : { height: dashThickness, marginRight: dashGap, width: dashLength }),
  };
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setLength(isVertical ? layout.height : layout.width)
      }
      style={[{ alignItems: 'baseline', flexDirection: isVertical ? 'column' : 'row' }, style]}
      testID={testID}
    >
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: all dashes are alike
        <View key={index} style={[dash, dashStyle]} testID="dashed-line-dash" />
      ))}
    </View>
  );
}
DashedLine.displayName = 'DashedLine';
