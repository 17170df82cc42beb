import { showSystemAlert } from '@/platform/system-alert';
import type { Links } from './contract';

export const links: Links = {
  async open(address) {
    // What opens Google's store on phones has a page there for browsers.
    const page = address.replace(/^market:\/\//, 'https://play.google.com/store/apps/');
    globalThis.open(page, '_blank', 'noopener');
  },
  async openAppSettings() {
    showSystemAlert('Settings', 'Change this in the site settings of your browser.', [
      { text: 'OK' },
    ]);
    return true;
  },
  /** The page's address carries it: `?link=` and the whole link, encoded. */
  readInitial: async () =>
    new URLSearchParams(globalThis.location?.search).get('link') ?? undefined,
  // A link to a running client opens another page.
  subscribe: () => () => {},
};
