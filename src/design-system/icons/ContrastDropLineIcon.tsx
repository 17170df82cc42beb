/*
 * Draws an outlined drop whose right half is also solid, the second path closing along x = 12.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ContrastDropLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M12 3.25c3.75 3.6 6.75 7 6.75 10.5a6.75 6.75 0 0 1-13.5 0c0-3.5 3-6.9 6.75-10.5Z"
    solid="M12 3.25c3.75 3.6 6.75 7 6.75 10.5a6.75 6.75 0 0 1-6.75 6.75Z"
    {...props}
  />
);
