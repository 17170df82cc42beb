import type { SmsCodes } from './contract';

/** A browser gets no text messages. */
export const smsCodes: SmsCodes = {
  readAppHashes: async () => [],
  listen: () => () => {},
};
