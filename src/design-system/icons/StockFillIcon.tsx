/*
 * Fills three candlesticks, each a rounded body with a narrow wick above and below. The nine
 * outlines meet at their edges without overlapping: the first wick ends at 8.5, where its body
 * starts. An overlap would be cut out by the even-odd rule of SolidIcon.
 */
import type { IconProps } from './drawing/iconProps';
import { SolidIcon } from './drawing/SolidIcon';

export const StockFillIcon = (props: IconProps) => (
  <SolidIcon
    shape="M3.75 8.5h3a1 1 0 0 1 1 1v6.5a1 1 0 0 1 -1 1h-3a1 1 0 0 1 -1 -1v-6.5a1 1 0 0 1 1 -1ZM4.5 5.5h1.5a0 0 0 0 1 0 0v3a0 0 0 0 1 0 0h-1.5a0 0 0 0 1 0 0v-3a0 0 0 0 1 0 0ZM4.5 17h1.5a0 0 0 0 1 0 0v3a0 0 0 0 1 0 0h-1.5a0 0 0 0 1 0 0v-3a0 0 0 0 1 0 0ZM10.5 6h3a1 1 0 0 1 1 1v6a1 1 0 0 1 -1 1h-3a1 1 0 0 1 -1 -1v-6a1 1 0 0 1 1 -1ZM11.25 3h1.5a0 0 0 0 1 0 0v3a0 0 0 0 1 0 0h-1.5a0 0 0 0 1 0 0v-3a0 0 0 0 1 0 0ZM11.25 14h1.5a0 0 0 0 1 0 0v3a0 0 0 0 1 0 0h-1.5a0 0 0 0 1 0 0v-3a0 0 0 0 1 0 0ZM17.25 9.5h3a1 1 0 0 1 1 1v5.5a1 1 0 0 1 -1 1h-3a1 1 0 0 1 -1 -1v-5.5a1 1 0 0 1 1 -1ZM18 6.5h1.5a0 0 0 0 1 0 0v3a0 0 0 0 1 0 0h-1.5a0 0 0 0 1 0 0v-3a0 0 0 0 1 0 0ZM18 17h1.5a0 0 0 0 1 0 0v4a0 0 0 0 1 0 0h-1.5a0 0 0 0 1 0 0v-4a0 0 0 0 1 0 0Z"
    {...props}
  />
);
