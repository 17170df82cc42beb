/*
 * Saves files through the browser's own download and reads remote content as base64. `download`,
 * `saveText` and `saveBase64` each make a blob and leave the rest to `saveBlob`, which clicks a
 * temporary link.
 */
import type { Files } from './contract';

function saveBlob(name: string, blob: Blob) {
  const address = URL.createObjectURL(blob);
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  // The browser reads the file a little after the click.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}

/**
 * `fetch` rejects when the network fails, but not for a 404 or 500.
 */
function assertGiven({ ok, status }: Response) {
  if (!ok) throw new Error(`The server answered ${status}`);
}

export const files: Files = {
  needsPermission: false,

  async download({ address, name, mimeType }) {
    const response = await fetch(address, {
      headers: mimeType ? { 'Content-Type': mimeType } : {},
      credentials: 'omit',
    });
    assertGiven(response);
    saveBlob(name, await response.blob());
    return undefined;
  },

  async readBase64(address, timeoutMs) {
    const signal = AbortSignal.timeout(timeoutMs);
    const response = await fetch(address, { credentials: 'omit', signal });
    assertGiven(response);
    const bytes = new Uint8Array(await response.arrayBuffer());
    // `btoa` takes only characters up to 255, so each byte becomes one character: 72 and 105 give
    // "Hi", and that gives "SGk=".
    return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  },

  async saveText(name, text) {
    saveBlob(name, new Blob([text], { type: 'text/plain;charset=utf-8' }));
  },

  async saveBase64(name, base64, mimeType) {
    // The way back: `atob` returns one character for each byte.
    const bytes = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
    saveBlob(name, new Blob([bytes], { type: mimeType }));
  },
};
