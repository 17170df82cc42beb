/** What a bundler makes of an imported picture. */
export type Picture = number | { uri: string; width: number; height: number };

/** The picture in the density that it was drawn in. */
export type SharpPicture = (picture: Picture) => Picture;
