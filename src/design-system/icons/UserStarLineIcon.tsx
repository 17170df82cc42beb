/*
 * Strokes a head and part of a shoulder, and fills the star beside them through `solid` in the
 * same colour.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const UserStarLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M6.5 7.5a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM3 20.25c0-3.6 2.9-5.75 6.75-5.75"
    solid="M17 11.85L18.3 14.97L21.66 15.24L19.1 17.43L19.88 20.71L17 18.95L14.12 20.71L14.9 17.43L12.34 15.24L15.7 14.97Z"
    {...props}
  />
);
