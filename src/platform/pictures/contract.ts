/** What a bundler makes of an imported picture. */
export type Picture = number | { uri: string; width: number; height: number };

/** The picture in a density that looks sharp on the screen. */
export type SharpPicture = (picture: Picture) => Picture;
