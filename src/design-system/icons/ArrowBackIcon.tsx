/*
 * Draws a long arrow to the left in a box of 20 by 14, by default in the legacy secondary text
 * colour of the active theme.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export function ArrowBackIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      lines="M19.25 7H.75M7 .75.75 7 7 13.25"
      box={[20, 14]}
      defaultColor={theme.legacy.colors.textSecondary}
      {...props}
    />
  );
}
