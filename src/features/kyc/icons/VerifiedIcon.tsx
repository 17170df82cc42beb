/*
 * Draws an outlined verification badge whose default colour follows its type. Without a type it
 * looks like a success, so a caller with a lesser state has to say so.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

interface VerifiedIconProps extends IconProps {
  type?: 'primary' | 'success' | 'warning';
}

/** A rosette with a tick. */
export function VerifiedIcon({ type = 'success', ...rest }: VerifiedIconProps) {
  const { colors, legacy } = useUnistyles().theme;
  // Only sets the default: type is taken out of the props, and the rest are spread after it.
  const color = {
    primary: legacy.colors.primary,
    success: legacy.colors.success,
    warning: colors.warning.text.onPrimary,
  }[type];
  return (
    <LineIcon
      box={[16, 16]}
      defaultColor={color}
      lineWidth={1.2}
      lines="M8 1.75l1.7 1.25 2.1 0 .65 2 1.7 1.25-.65 2 .65 2-1.7 1.25-.65 2-2.1 0L8 14.75 6.3 13.5l-2.1 0-.65-2-1.7-1.25.65-2-.65-2L3.55 5l.65-2 2.1 0ZM5.75 8.25l1.6 1.6 3-3.1"
      {...rest}
    />
  );
}
