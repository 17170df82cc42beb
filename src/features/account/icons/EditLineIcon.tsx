/*
 * Outlines a pencil above a line in the tertiary text colour. Set after the spread props, it
 * overrides a `color` from the caller.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export function EditLineIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[24, 25]}
      lines="M5.5 17.5v-3.25L15.25 4.5l3.25 3.25L8.75 17.5ZM13 6.75 16.25 10M4 21h16"
      {...props}
      color={theme.colors.main.text.tertiary}
    />
  );
}
