import type { Share, ShareOptions } from './contract';

export const share: Share = {
  async open(options) {
    const content = await contentOf(options);
    if (!navigator.share) {
      const text = [content.title, content.text, content.url].filter(Boolean).join('\n');
      return navigator.clipboard.writeText(text);
    }
    try {
      await navigator.share(content);
    } catch (error) {
      const isClosed = error instanceof DOMException && error.name === 'AbortError';
      if (!isClosed || options.failOnCancel) throw error;
    }
  },
  async openApp() {
    throw new Error('A browser cannot choose the app');
  },
  isInstalled: async () => false,
};

async function contentOf({ title, message, url, filename = 'file' }: ShareOptions) {
  const content: ShareData = { title, text: message };
  if (!url?.startsWith('data:')) return { ...content, url };
  const blob = await (await fetch(url)).blob();
  const withFile = { ...content, files: [new File([blob], filename, { type: blob.type })] };
  return navigator.canShare?.(withFile) ? withFile : content;
}
