/*
 * Draws a small open tick in an 8 by 6 box, in the legacy secondary text colour unless the caller
 * names one.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export function TickMarkIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[8, 6]}
      defaultColor={theme.legacy.colors.textSecondary}
      lines="M1 3.1 2.9 5 7 1"
      {...props}
    />
  );
}
