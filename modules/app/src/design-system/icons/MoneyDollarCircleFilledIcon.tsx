/*
 * Draws a dollar sign in a circle as one solid shape; props given by the caller are applied last
 * and win.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const MoneyDollarCircleFilledIcon = (props: IconProps) => (
  <SolidIcon
    shape="M2.75 12a9.25 9.25 0 1 0 18.5 0a9.25 9.25 0 1 0 -18.5 0ZM15 7.5h-4.25a2.25 2.25 0 0 0 0 4.5h2.5a.75.75 0 0 1 0 1.5H9v1.5h4.25a2.25 2.25 0 0 0 0-4.5h-2.5a.75.75 0 0 1 0-1.5H15ZM11.25 6h1.5v1.5h-1.5ZM11.25 15h1.5v1.5h-1.5Z"
    {...props}
  />
);
