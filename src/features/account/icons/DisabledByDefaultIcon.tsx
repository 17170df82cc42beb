/*
 * Outlines a rounded box with a cross in the quaternary text colour, which comes after the spread
 * and so wins over a caller's `color`.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export function DisabledByDefaultIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[24, 25]}
      lines="M6 4.5h12a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-12a2 2 0 0 1 2-2ZM9 9.5l6 6M15 9.5l-6 6"
      {...props}
      color={theme.colors.main.text.quaternary}
    />
  );
}
