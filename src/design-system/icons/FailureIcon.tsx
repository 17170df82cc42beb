/*
 * Draws a disc 40 units wide with an exclamation mark in it, in the theme's negative text colour;
 * the props type offers callers no `color` or `fill`.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export function FailureIcon(props: Omit<IconProps, 'color' | 'fill'>) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[40, 41]}
      color={theme.colors.negative.text.primary}
      shape="M0 20.5a20 20 0 1 0 40 0a20 20 0 1 0 -40 0ZM21.5 12L21.5 22A1.5 1.5 0 0 1 18.5 22L18.5 12A1.5 1.5 0 0 1 21.5 12ZM18 28.25a2 2 0 1 0 4 0a2 2 0 1 0 -4 0Z"
      {...props}
    />
  );
}
