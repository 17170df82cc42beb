/*
 * Draws a gift box with a bow as line art; props from the caller override the default colour and
 * lines.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const OffersVantuMoreIcon = (props: IconProps) => (
  <LineIcon
    defaultColor="#8E9298"
    lines="M4 8.25h16v3.5H4ZM5.25 11.75h13.5v8H5.25ZM12 8.25v11.5M12 8c-1.2-3.1-2.4-4.2-3.8-4-1.9.3-1.8 3.2.4 3.8 1 .2 2.1.2 3.4.2ZM12 8c1.2-3.1 2.4-4.2 3.8-4 1.9.3 1.8 3.2-.4 3.8-1 .2-2.1.2-3.4.2Z"
    {...props}
  />
);
