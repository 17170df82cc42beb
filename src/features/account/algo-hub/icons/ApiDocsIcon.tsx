/*
 * Draws a page with code brackets through LineIcon instead of HubIcon, so it has no accent in a
 * second colour.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const ApiDocsIcon = (props: IconProps) => (
  <LineIcon
    lines="M6.75 3.75h6.75l5 5v10a1.5 1.5 0 0 1-1.5 1.5H6.75a1.5 1.5 0 0 1-1.5-1.5V5.25a1.5 1.5 0 0 1 1.5-1.5ZM13.5 3.75v5h5M10.25 12l-2 2 2 2M13.5 12l2 2-2 2"
    {...props}
  />
);
