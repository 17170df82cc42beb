/*
 * Draws a bell in outline, with a closed body and a separate short line below it.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const NotificationThreeLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M4.75 17.25h14.5c-1.2-1.3-1.75-2.75-1.75-4.75V9.75a5.5 5.5 0 0 0-11 0v2.75c0 2-.55 3.45-1.75 4.75ZM10 20.5h4"
    {...props}
  />
);
