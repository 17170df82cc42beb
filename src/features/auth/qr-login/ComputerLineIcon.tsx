/*
 * Draws a computer screen on its stand, 32 by 32, in the brand's text colour; the props are spread
 * last, so a caller's values win.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export function ComputerLineIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[32, 32]}
      defaultColor={theme.colors.brand.text.primary}
      lines="M6 5.5h20A1.5 1.5 0 0 1 27.5 7v13a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 20V7A1.5 1.5 0 0 1 6 5.5ZM16 21.5v5M10.5 26.5h11"
      lineWidth={2}
      {...props}
    />
  );
}
