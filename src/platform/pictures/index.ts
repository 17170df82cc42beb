import type { SharpPicture } from './contract';

/** Beside each picture of the client lies one with three pixels for each layout point. */
const SUFFIX = '@3x';

/** The browser's bundler knows only the address of the coarse one. */
export const sharpPicture: SharpPicture = (picture) =>
  typeof picture === 'object' && picture.uri
    ? { ...picture, uri: picture.uri.replace(/(?=\.\w+$)/, SUFFIX) }
    : picture;
