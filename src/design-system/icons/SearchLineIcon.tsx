/*
 * Draws a circle with a handle as an outline in a 16 by 16 box. The theme's tertiary text colour
 * applies unless the caller names one.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export function SearchLineIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      lines="M1.75 7a5.25 5.25 0 1 0 10.5 0a5.25 5.25 0 1 0 -10.5 0ZM10.85 10.85 14.5 14.5"
      box={[16, 16]}
      defaultColor={theme.colors.main.text.tertiary}
      {...props}
    />
  );
}
