/*
 * Draws a rounded box with a tick in the brand text colour. `color` comes after the spread props,
 * so a caller can change the size but not the colour.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';

export function CheckboxFillIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[24, 25]}
      shape="M5.5 3.5h13a2.25 2.25 0 0 1 2.25 2.25v13.5a2.25 2.25 0 0 1-2.25 2.25h-13a2.25 2.25 0 0 1-2.25-2.25V5.75A2.25 2.25 0 0 1 5.5 3.5ZM10.75 14.3 8.1 11.65 6.9 12.85l3.85 3.85 6.4-6.4-1.2-1.2Z"
      {...props}
      color={theme.colors.brand.text.primary}
    />
  );
}
