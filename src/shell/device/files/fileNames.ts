/** A plain name inside the folder that files are saved to, whatever the page gave. */
export function safeFileName(name: string): string {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what must go
  const plain = (name.split(/[/\\]/).pop() ?? '').replace(/[\u0000-\u001f\u007f]/g, '').trim();
  return /^\.*$/.test(plain) ? 'file' : plain;
}

/** Such as "statement_1766448000000.pdf". Without an extension given, the name keeps its own. */
export function getFilenameWithTimestamp(name: string, extension?: string): string {
  const plain = safeFileName(name);
  const [beginning] = plain.split('.');
  const ending = extension ?? extensionOf(plain);
  return safeFileName(`${beginning}_${Date.now()}${ending ? `.${ending}` : ''}`);
}

function extensionOf(name: string) {
  const dot = name.lastIndexOf('.');
  return dot < 0 ? undefined : name.slice(dot + 1);
}

/** "application/pdf" gives "pdf"; what follows the first other sign is left out. */
export const extensionOfType = (mimeType: string) => /^[^/]*\/([a-z0-9+-]+)/i.exec(mimeType)?.[1];
