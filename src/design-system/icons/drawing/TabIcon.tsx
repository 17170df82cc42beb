/*
 * Turns the `active` flag of a tab into a line colour of the legacy theme and leaves the drawing
 * to LineIcon. The props are typed without `color` and `fill`, so callers steer the colour through
 * `active` and `inactiveColor`.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './iconProps';
import { LineIcon } from './LineIcon';

export interface TabIconProps extends Omit<IconProps, 'color' | 'fill'> {
  active?: boolean;
}

interface TabDrawingProps extends TabIconProps {
  lines: string;
  inactiveColor?: 'subText' | 'textSecondary';
}

export function TabIcon({ active, inactiveColor = 'textSecondary', ...drawing }: TabDrawingProps) {
  const { colors } = useUnistyles().theme.legacy;
  return <LineIcon color={active ? colors.primary : colors[inactiveColor]} {...drawing} />;
}
