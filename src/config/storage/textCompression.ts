import { compressToBase64, decompressFromBase64 } from 'lz-string';

/** Tells compressed texts from all others. Stored texts are JSON, hence the quotes around them. */
const COMPRESSED = /^"?lz1:([A-Za-z0-9+/=]+)"?$/;

export function compress(text: string) {
  return `lz1:${compressToBase64(text)}`;
}

/** Gives the text back, or the empty text for anything that `compress` did not make. */
export function decompress(stored: string) {
  const packed = COMPRESSED.exec(stored)?.[1];
  return packed ? (decompressFromBase64(packed) ?? '') : '';
}
