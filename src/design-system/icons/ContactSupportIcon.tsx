/*
 * Draws a speech bubble with a question mark; the hook is stroked, while its dot is a circle
 * passed as `solid`.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ContactSupportIcon = (props: IconProps) => (
  <LineIcon
    lines="M5.5 3.75h13a2 2 0 0 1 2 2v9.5a2 2 0 0 1-2 2h-3.75L12 20.25l-2.75-3H5.5a2 2 0 0 1-2-2v-9.5a2 2 0 0 1 2-2ZM9.9 8.3a2.1 2.1 0 1 1 3.2 1.8c-.7.45-1.1.85-1.1 1.5"
    solid="M11.05 14a.95 .95 0 1 0 1.9 0a.95 .95 0 1 0 -1.9 0Z"
    {...props}
  />
);
