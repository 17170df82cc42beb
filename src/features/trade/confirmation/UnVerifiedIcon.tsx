/*
 * Draws a fixed outline through LineIcon in a colour looked up in the current theme.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/**
 * The `type` of IconProps is taken out so that it can be declared anew with two colour names.
 */
interface UnVerifiedIconProps extends Omit<IconProps, 'type'> {
  type?: 'primary' | 'success';
}

/** A seal with an exclamation mark, by default in the colour of warnings. */
export function UnVerifiedIcon({ type, ...rest }: UnVerifiedIconProps) {
  const { colors } = useUnistyles().theme.legacy;
  // `rest` is spread last, so a caller's own size or colour replaces the values set here.
  return (
    <LineIcon
      color={colors[type ?? 'warning']}
      height={16}
      lines="M19.76 15.21A3.7 3.7 0 0 1 15.21 19.76A3.7 3.7 0 0 1 8.79 19.76A3.7 3.7 0 0 1 4.24 15.21A3.7 3.7 0 0 1 4.24 8.79A3.7 3.7 0 0 1 8.79 4.24A3.7 3.7 0 0 1 15.21 4.24A3.7 3.7 0 0 1 19.76 8.79A3.7 3.7 0 0 1 19.76 15.21ZM12 8.2v4.6M12 15.9h.01"
      lineWidth={1.2}
      width={16}
      {...rest}
    />
  );
}
