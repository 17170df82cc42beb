/*
 * Draws an arrow to the right, 20 by 20 unless the caller says otherwise.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ArrowForwardIcon = (props: IconProps) => (
  <LineIcon lines="M4.5 12h15M13 5.5l6.5 6.5-6.5 6.5" width={20} height={20} {...props} />
);
