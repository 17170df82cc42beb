/*
 * Draws a filled triangle pointing down, its corners rounded, with the theme's secondary text
 * colour as default.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

interface CaretDownIconProps extends IconProps {
  size?: 'xs' | 'sm';
}

export function CaretDownIcon({ size = 'xs', ...rest }: CaretDownIconProps) {
  const { theme } = useUnistyles();
  // The box stays at 16 units, so 'sm' shows the same shape enlarged by 20/16 = 1.25.
  const points = size === 'xs' ? 16 : 20;
  return (
    <SolidIcon
      box={[16, 16]}
      defaultColor={theme.legacy.colors.textSecondary}
      shape="M4.5 6h7a.5.5 0 0 1 .38.83l-3.12 3.6a1 1 0 0 1-1.52 0l-3.12-3.6A.5.5 0 0 1 4.5 6Z"
      width={points}
      height={points}
      {...rest}
    />
  );
}
