import type { TurnFontScalingOff } from './contract';

/** Browsers enlarge whole pages, which is the reader's affair. */
export const turnFontScalingOff: TurnFontScalingOff = () => {};
