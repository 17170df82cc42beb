/*
 * Draws a disc with a dollar sign as contours of the same shape; the S is a closed band, and the
 * bar ends are separate pieces.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const MoneyDollarCircleFilledIcon = (props: IconProps) => (
  <SolidIcon
    shape="M2.75 12a9.25 9.25 0 1 0 18.5 0a9.25 9.25 0 1 0 -18.5 0ZM14.5 7.5h-3.75a2.62 2.62 0 0 0 0 5.25h2.5a1.12 1.12 0 0 1 0 2.25H9.5a.75.75 0 0 0 0 1.5h3.75a2.62 2.62 0 0 0 0-5.25h-2.5a1.12 1.12 0 0 1 0-2.25h3.75a.75.75 0 0 0 0-1.5ZM11.25 6.5a.75.75 0 0 1 1.5 0v1h-1.5ZM11.25 16.5h1.5v1a.75.75 0 0 1-1.5 0Z"
    {...props}
  />
);
