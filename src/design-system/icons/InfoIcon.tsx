import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LINE_WIDTH, LineIcon } from './drawing/LineIcon';

// The sign stays readable in the smallest size and does not get lost in the largest.
const SIZES = {
  xxs: { points: 12, lineWidth: 1.25 },
  xs: { points: 16, lineWidth: LINE_WIDTH },
  sm: { points: 20, lineWidth: LINE_WIDTH },
  md: { points: 24, lineWidth: LINE_WIDTH },
  lg: { points: 48, lineWidth: 2 * LINE_WIDTH },
};

interface InfoIconProps extends Omit<IconProps, 'type'> {
  size?: keyof typeof SIZES;
  type?: 'error' | 'warn';
  /** Holds over the colour of the type. */
  iconColor?: string;
}

export function InfoIcon({ size = 'md', type, iconColor, ...rest }: InfoIconProps) {
  const { negative, warning, main } = useUnistyles().theme.colors;
  const { points, lineWidth } = SIZES[size] ?? SIZES.md;
  const colors = { error: negative.text.primary, warn: warning.text.primary };
  return (
    <LineIcon
      color={iconColor ?? (type ? colors[type] : main.text.secondary)}
      lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM12 11.75v4.5M12 7.9h.01"
      lineWidth={lineWidth}
      width={points}
      height={points}
      {...rest}
    />
  );
}
