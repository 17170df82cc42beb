/*
 * Draws a five-pointed star in one of two sizes, coloured by whether it is selected.
 */
import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';

interface FavoriteIconProps extends Omit<IconProps, 'color' | 'fill'> {
  size?: 'sm' | 'xs';
  variant?: 'select' | 'unselect';
  selectedColor?: string;
  unSelectedColor?: string;
}

export function FavoriteIcon({
  size = 'sm',
  variant,
  selectedColor,
  unSelectedColor,
  ...rest
}: FavoriteIconProps) {
  const { colors } = useUnistyles().theme.legacy;
  // Anything but 'select' counts as unselected, a missing `variant` included. Each override serves
  // its own state only: `selectedColor` has no effect on an unselected star.
  const color =
    variant === 'select'
      ? (selectedColor ?? colors.warning)
      : (unSelectedColor ?? colors.separator);
  // The small star is also stroked in its fill colour with round joins, which softens the points
  // and adds 0.75 units around the path. The large one is filled only.
  return size === 'sm' ? (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...rest}>
      <Path
        d="M10 1.4L12.38 7.33L18.75 7.76L13.85 11.85L15.41 18.04L10 14.65L4.59 18.04L6.15 11.85L1.25 7.76L7.62 7.33Z"
        fill={color}
      />
    </Svg>
  ) : (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...rest}>
      <Path
        d="M8 2.5L9.73 6.01L13.61 6.58L10.81 9.31L11.47 13.17L8 11.35L4.53 13.17L5.19 9.31L2.39 6.58L6.27 6.01Z"
        fill={color}
        stroke={color}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
