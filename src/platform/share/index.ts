import { files } from '@/platform/files';
import type { Share, ShareOptions } from './contract';

async function open(options: ShareOptions) {
  if (!navigator.share) return keep(options);
  try {
    await navigator.share(await contentOf(options));
  } catch (error) {
    const isClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosed || options.failOnCancel) throw error;
  }
}

/** Every app counts as installed: which of them there are, the browser's own dialog knows. */
export const share: Share = {
  open,
  openApp: open,
  isInstalled: async () => true,
};

/** For browsers without a dialog: a file is saved, anything else can be pasted. */
function keep({ title, message, url, filename = 'file' }: ShareOptions) {
  const [, type, base64] = /^data:([^;,]+);base64,(.+)$/.exec(url ?? '') ?? [];
  if (base64) return files.saveBase64(filename, base64, type);
  return navigator.clipboard.writeText([title, message, url].filter(Boolean).join('\n'));
}

async function contentOf({ title, message, url, filename = 'file' }: ShareOptions) {
  const content: ShareData = { title, text: message };
  if (!url?.startsWith('data:')) return { ...content, url };
  const blob = await (await fetch(url)).blob();
  const withFile = { ...content, files: [new File([blob], filename, { type: blob.type })] };
  return navigator.canShare?.(withFile) ? withFile : content;
}
