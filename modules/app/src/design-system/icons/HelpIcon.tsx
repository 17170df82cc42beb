/*
 * Draws a question mark in a circle, in the secondary text colour or, for `warn`, in that of
 * warnings.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

interface HelpIconProps extends Omit<IconProps, 'type'> {
  type?: 'warn';
}

/**
 * The remaining props are spread last, so a colour or size among them replaces the one set here.
 */
export function HelpIcon({ type, ...rest }: HelpIconProps) {
  const { main, warning } = useUnistyles().theme.colors;
  return (
    <LineIcon
      color={type === 'warn' ? warning.text.primary : main.text.secondary}
      lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0ZM9.6 9.6a2.4 2.4 0 1 1 3.65 2.05c-.8.5-1.25 1-1.25 1.85"
      solid="M11 16.25a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z"
      width={16}
      height={16}
      {...rest}
    />
  );
}
