/*
 * Draws a warning triangle on a 16 by 16 box; the theme's negative text colour is only the
 * default, and a caller's value for the same prop wins because the props are spread last.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export function AlertTriangleIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[16, 16]}
      defaultColor={theme.colors.negative.text.primary}
      lines="M6.86 2.57 1.2 12a1.33 1.33 0 0 0 1.14 2h11.32a1.33 1.33 0 0 0 1.14-2L9.14 2.57a1.33 1.33 0 0 0-2.28 0ZM8 6v2.67M8 11.33h.01"
      lineWidth={1.4}
      {...props}
    />
  );
}
