import type { Spot } from './contract';

/** Where a finger pressed last, or is about to press, unless the user has done something else since. */
export const lastPress: { spot?: Spot } = {};
