/*
 * Lays its children out in a column, or in a row if asked to, with short names for the alignment.
 * The two tables translate these names to flexbox values, and their keys are also the names that
 * the props accept. Later entries of the style array win, so the caller's style holds over the
 * props.
 */
import { View, type ViewProps } from 'react-native';
import { type SizeKey, sizes } from '../theme/sizes';
import { commonStyles } from './commonStyles';

/**
 * The names differ from those of `ALIGN`: only here can children be spread along the main axis.
 */
const JUSTIFY = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  between: 'space-between',
  around: 'space-around',
  evenly: 'space-evenly',
} as const;

const ALIGN = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  stretch: 'stretch',
} as const;

export interface StackProps extends ViewProps {
  horizontal?: boolean;
  justify?: keyof typeof JUSTIFY;
  align?: keyof typeof ALIGN;
  /**
   * The name of a step in `sizes`, not a number of pixels; the same goes for `padding`.
   */
  gap?: SizeKey;
  padding?: SizeKey;
  grow?: boolean;
  shrink?: boolean;
  /**
   * Zero adds no style.
   */
  flex?: number;
  fullWidth?: boolean;
  fullHeight?: boolean;
}

export function Stack({
  horizontal,
  justify,
  align,
  gap,
  padding,
  grow,
  shrink,
  flex,
  fullWidth,
  fullHeight,
  style,
  ...rest
}: StackProps) {
  return (
    <View
      style={[
        { display: 'flex', flexDirection: horizontal ? 'row' : 'column' },
        justify && { justifyContent: JUSTIFY[justify] },
        align && { alignItems: ALIGN[align] },
        gap && { gap: sizes[gap] },
        padding && { padding: sizes[padding] },
        grow && commonStyles.flexGrow1,
        shrink && commonStyles.flexShrink1,
        flex ? { flex } : undefined,
        fullWidth && commonStyles.fullWidth,
        fullHeight && commonStyles.fullHeight,
        style,
      ]}
      {...rest}
    />
  );
}
