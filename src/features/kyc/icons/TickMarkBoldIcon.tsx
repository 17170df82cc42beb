/*
 * Draws a tick with a thick stroke, in the legacy secondary text colour by default; props are
 * spread last, so a caller can override each setting.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export function TickMarkBoldIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[16, 16]}
      defaultColor={theme.legacy.colors.textSecondary}
      lines="M3.25 8.5 6.5 11.75 12.75 4.75"
      lineWidth={2.4}
      {...props}
    />
  );
}
