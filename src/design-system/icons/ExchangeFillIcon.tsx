/*
 * Draws a disc holding two opposed horizontal arrows, all in one shape; the upper arrow points
 * right and the lower one left.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const ExchangeFillIcon = (props: IconProps) => (
  <SolidIcon
    shape="M2.75 12a9.25 9.25 0 1 0 18.5 0a9.25 9.25 0 1 0 -18.5 0ZM8 9.5L13.94 9.5L12.72 8.28A.75 .75 0 0 1 13.78 7.22L16.28 9.72A.75 .75 0 0 1 15.75 11L8 11A.75 .75 0 0 1 8 9.5ZM16 14.5L10.06 14.5L11.28 15.72A.75 .75 0 0 1 10.22 16.78L7.72 14.28A.75 .75 0 0 1 8.25 13L16 13A.75 .75 0 0 1 16 14.5Z"
    {...props}
  />
);
