/*
 * Draws a bank front in outline: a closed gable, three column strokes and a ground line.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const BankLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M3.75 9.25 12 4l8.25 5.25ZM6.75 12.25v4.5M12 12.25v4.5M17.25 12.25v4.5M3.75 19.75h16.5"
    {...props}
  />
);
