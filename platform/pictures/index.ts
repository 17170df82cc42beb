import type { SharpPicture } from './contract';

/** All pictures of the client have three pixels for each layout point. */
const SUFFIX = '@3x';

/** The browser's bundler leaves the density out of the address, where no file lies. */
export const sharpPicture: SharpPicture = (picture) =>
  typeof picture === 'object' && picture.uri
    ? { ...picture, uri: picture.uri.replace(/(?=\.\w+$)/, SUFFIX) }
    : picture;
