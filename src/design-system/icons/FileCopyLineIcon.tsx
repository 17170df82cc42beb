/*
 * Draws two overlapping rounded sheets, the back one left open where the front one covers it, with
 * the theme's brand text colour as default.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export function FileCopyLineIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      lines="M5.75 8.25h8a2 2 0 0 1 2 2v9a2 2 0 0 1 -2 2h-8a2 2 0 0 1 -2 -2v-9a2 2 0 0 1 2 -2ZM8.25 8.25v-2.5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-2.5"
      box={[24, 25]}
      defaultColor={theme.colors.brand.text.primary}
      {...props}
    />
  );
}
