/*
 * Draws an "i" in a circle, with its size picked by name and its colour by `type`.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

/**
 * Width and height alike: without a `size` the icon takes `md`, which is 24.
 */
const POINTS = { xxs: 12, xs: 16, sm: 20, md: 24, lg: 48 };

interface InfoIconProps extends Omit<IconProps, 'type'> {
  size?: keyof typeof POINTS;
  type?: 'error' | 'warn';
  /** Holds over the colour of the type. */
  iconColor?: string;
}

/**
 * The colour is `iconColor` if given, then that of `type`, then the secondary text colour.
 */
export function InfoIcon({ size = 'md', type, iconColor, ...rest }: InfoIconProps) {
  const { negative, warning, main } = useUnistyles().theme.colors;
  const colors = { error: negative.text.primary, warn: warning.text.primary };
  return (
    <LineIcon
      color={iconColor ?? (type ? colors[type] : main.text.secondary)}
      lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM12 11.25v5"
      solid="M11 8a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z"
      width={POINTS[size]}
      height={POINTS[size]}
      {...rest}
    />
  );
}
