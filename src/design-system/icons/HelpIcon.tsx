/*
 * Draws a question mark inside an outlined circle, 16 points square by default, in the warning or
 * the secondary text colour.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

interface HelpIconProps extends Omit<IconProps, 'type'> {
  type?: 'warn';
}

export function HelpIcon({ type, ...rest }: HelpIconProps) {
  const { main, warning } = useUnistyles().theme.colors;
  return (
    <LineIcon
      color={type === 'warn' ? warning.text.primary : main.text.secondary}
      lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM9.75 9.5a2.25 2.25 0 1 1 3.4 1.95c-.75.45-1.15.8-1.15 1.55M12 16.4h.01"
      width={16}
      height={16}
      {...rest}
    />
  );
}
