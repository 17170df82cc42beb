/*
 * Draws an arrow to the left, centred at 12.5 in a box 25 high.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ArrowBackNewIcon = (props: IconProps) => (
  <LineIcon box={[24, 25]} lines="M19.5 12.5h-15M11 6l-6.5 6.5L11 19" {...props} />
);
