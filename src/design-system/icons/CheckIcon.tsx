/*
 * Draws a stroked tick in the theme's brand text colour; the props type leaves out `color` and
 * `fill`, so callers are not offered either.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export function CheckIcon(props: Omit<IconProps, 'color' | 'fill'>) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[20, 21]}
      color={theme.colors.brand.text.primary}
      lines="M4 10.75l4.25 4.25L16.25 6.25"
      {...props}
    />
  );
}
