/*
 * Draws four corner brackets with a bar across the middle, at 12.5 of the box's height of 25.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const QrScanTwoLineIcon = (props: IconProps) => (
  <LineIcon
    box={[24, 25]}
    lines="M4 8.75V5.5a1 1 0 0 1 1-1h3.25M15.75 4.5H19a1 1 0 0 1 1 1v3.25M20 16.25v3.25a1 1 0 0 1-1 1h-3.25M8.25 20.5H5a1 1 0 0 1-1-1v-3.25M3.5 12.5h17"
    {...props}
  />
);
