import type { SharpPicture } from './contract';

/** Phones choose the file themselves. */
export const sharpPicture: SharpPicture = (picture) => picture;
