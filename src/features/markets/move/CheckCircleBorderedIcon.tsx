/*
 * Draws a tick inside a circle of radius 8.25, centred in a 20 by 20 box; props come last and
 * override the values set here.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export function CheckCircleBorderedIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      lines="M1.75 10a8.25 8.25 0 1 0 16.5 0a8.25 8.25 0 1 0 -16.5 0ZM6.25 10.25l2.5 2.5L14 7.5"
      box={[20, 20]}
      defaultColor={theme.colors.main.text.tertiary}
      {...props}
    />
  );
}
