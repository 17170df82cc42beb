/*
 * Draws a disc with three dots in the warning background colour, 48 by 48 unless told otherwise.
 * Only width and height can be set from outside.
 */
import { useUnistyles } from 'react-native-unistyles';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';

export function LoadingWithBackgroundIcon({ width = 48, height = 48 }) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[48, 48]}
      color={theme.colors.warning.bg.primary}
      height={height}
      shape="M4 24a20 20 0 1 0 40 0a20 20 0 1 0 -40 0ZM13 24a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM21.5 24a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM30 24a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0Z"
      width={width}
    />
  );
}
