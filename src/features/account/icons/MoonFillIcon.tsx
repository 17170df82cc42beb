/*
 * Draws a crescent. The brand colour is passed as `defaultColor` ahead of the spread props, so
 * what the caller passes can replace it.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';

export function MoonFillIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[16, 17]}
      defaultColor={theme.colors.brand.text.primary}
      shape="M6.7 2.4a6.3 6.3 0 1 0 7.6 8.3a5.6 5.6 0 0 1-7.6-8.3Z"
      {...props}
    />
  );
}
