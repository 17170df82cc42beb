/*
 * Draws a clock face centred at 9, 9 in its box of 18 by 18, in the tertiary text colour by
 * default; the props come last and win.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A clock. */
export function TimelineIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[18, 18]}
      defaultColor={theme.colors.main.text.tertiary}
      lines="M2.25 9a6.75 6.75 0 1 0 13.5 0a6.75 6.75 0 1 0-13.5 0ZM9 5.25V9l2.5 1.5"
      {...props}
    />
  );
}
