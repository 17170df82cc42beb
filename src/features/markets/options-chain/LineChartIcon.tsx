/*
 * Draws two axes and a rising line in a 13 by 13 box; the props are spread last, so a caller can
 * replace any preset, even the default colour.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export function LineChartIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[13, 13]}
      lines="M1.75 1.5v9.75h9.75M4 8.25 6.25 5.5l2 1.75 3-4"
      lineWidth={1.25}
      defaultColor={theme.colors.misc.uiItems.onHighContrast}
      {...props}
    />
  );
}
