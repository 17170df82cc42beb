/*
 * Turns layout props into one style array for a View. Later entries win over earlier ones, so the
 * order of the array is the order of precedence: the row or column first, the single props after
 * it, the caller's style last. A prop that is left out leaves a falsy entry, which React Native
 * skips.
 */
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type SizeKey, sizes } from '../theme/sizes';
import { commonStyles } from './commonStyles';

export interface FlexProps extends ViewProps {
  /** A column instead of a row. */
  vertical?: boolean;
  /**
   * Both `wrapReverse` and `wrap-reverse` are understood; an empty string counts as `nowrap`.
   */
  wrap?: ViewStyle['flexWrap'] | 'wrapReverse' | '';
  alignItems?: ViewStyle['alignItems'];
  alignSelf?: ViewStyle['alignSelf'];
  alignContent?: ViewStyle['alignContent'];
  justifyContent?: ViewStyle['justifyContent'];
  /** As wide as the parent. */
  block?: boolean;
  /** As high as the parent. */
  blockHeight?: boolean;
  /**
   * Zero adds no style, as the check is for a truthy value.
   */
  flex?: number;
  grow?: boolean;
  shrink?: boolean;
  autoWidthAdjust?: boolean;
  flexGap?: SizeKey;
  /**
   * Mirrors by `transform`, which a later style replaces as a whole, so both flags together do not
   * mirror twice.
   */
  invertX?: boolean;
  /** Holds over `invertX`. */
  invertY?: boolean;
}

export function Flex({
  vertical = false,
  wrap,
  alignItems,
  alignSelf,
  alignContent,
  justifyContent,
  block,
  blockHeight,
  flex,
  grow,
  shrink,
  autoWidthAdjust,
  flexGap,
  invertX = false,
  invertY = false,
  style,
  ...rest
}: FlexProps) {
  return (
    <View
      style={[
        {
          display: 'flex',
          flexDirection: vertical ? 'column' : 'row',
          flexWrap: wrap === 'wrapReverse' ? 'wrap-reverse' : wrap || 'nowrap',
        },
        alignContent && { alignContent },
        alignItems && { alignItems },
        alignSelf && { alignSelf },
        justifyContent && { justifyContent },
        block && commonStyles.fullWidth,
        blockHeight && commonStyles.fullHeight,
        flex ? { flex } : undefined,
        grow && commonStyles.flexGrow1,
        shrink && commonStyles.flexShrink1,
        invertX && commonStyles.invertHorizontal,
        invertY && commonStyles.invertVertical,
        flexGap && { gap: sizes[flexGap] },
        autoWidthAdjust && commonStyles.autoWidthAdjust,
        style,
      ]}
      {...rest}
    />
  );
}
