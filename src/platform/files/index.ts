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

export const files: Files = {
  needsPermission: false,

  async download({ address, name, mimeType }) {
    const response = await fetch(address, {
      headers: mimeType ? { 'Content-Type': mimeType } : {},
      credentials: 'omit',
    });
    if (!response.ok) throw new Error(`The server answered ${response.status}`);
    saveBlob(name, await response.blob());
    return undefined;
  },

  async saveText(name, text) {
    saveBlob(name, new Blob([text], { type: 'text/plain;charset=utf-8' }));
  },

  async saveBase64(name, base64, mimeType) {
    const bytes = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
    saveBlob(name, new Blob([bytes], { type: mimeType }));
  },
};
