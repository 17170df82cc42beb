/*
 * Draws a warning triangle as a solid icon in an 18 by 18 box; props are spread last, so a
 * caller's value replaces a default.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';

export const WarningTriangleIcon = (props: IconProps) => (
  <SolidIcon
    box={[18, 18]}
    shape="M7.7 2.25a1.5 1.5 0 0 1 2.6 0l6.5 11.25a1.5 1.5 0 0 1-1.3 2.25h-13a1.5 1.5 0 0 1-1.3-2.25ZM9 3 2.5 14.25h13ZM8.25 7.25a.75.75 0 0 1 1.5 0v2.5a.75.75 0 0 1-1.5 0ZM8.25 11.25h1.5v1.5h-1.5Z"
    {...props}
  />
);
