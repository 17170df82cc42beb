import { scaleSize } from '@/config/layout/scaleSize';

export const columnHeaderHeight = scaleSize(36, 'height');
/** Of the strikes beside the columns that slide. */
export const strikeWidth = scaleSize(65);
export const strikeWidthTShape = scaleSize(50);
/** Of one contract. */
export const cellHeight = scaleSize(50, 'height');
export const spotRowHeight = scaleSize(23, 'height');
