/*
 * Draws a solid dot of radius 3.5 centred in an outlined circle of radius 8.5.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const RecordCircleLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0Z"
    solid="M8.5 12a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0 -7 0Z"
    {...props}
  />
);
