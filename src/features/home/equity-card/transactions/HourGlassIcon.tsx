/*
 * Draws an hourglass in lines, in a brand colour of the theme. The caller's props are spread last
 * and so win over the defaults here.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const HourGlassIcon = (props: IconProps) => (
  <LineIcon
    box={[14, 14]}
    defaultColor={useUnistyles().theme.colors.brand.text.onMuted}
    lineWidth={1.2}
    lines="M2.8 1.6h8.4M2.8 12.4h8.4M3.9 1.8v1.9c0 1.3 3.1 2.2 3.1 3.3 0-1.1 3.1-2 3.1-3.3V1.8M3.9 12.2v-1.9C3.9 9 7 8.1 7 7c0 1.1 3.1 2 3.1 3.3v1.9"
    {...props}
  />
);
