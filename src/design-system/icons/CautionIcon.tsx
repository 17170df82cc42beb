/*
 * Draws a filled warning triangle with an exclamation mark inside, 16 points square unless the
 * caller passes a width or height.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const CautionIcon = (props: IconProps) => (
  <SolidIcon
    shape="M10.3 3.9a2 2 0 0 1 3.4 0l8 13.6a2 2 0 0 1-1.7 3H4a2 2 0 0 1-1.7-3ZM12.88 9L12.88 13A.88 .88 0 0 1 11.13 13L11.13 9A.88 .88 0 0 1 12.88 9ZM10.9 16.75a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0 -2.2 0Z"
    width={16}
    height={16}
    {...props}
  />
);
