import type { Links } from './contract';

export const links: Links = {
  async open(address) {
    globalThis.open(address, '_blank', 'noopener');
  },
  openAppSettings: async () => false,
  /** The page's address carries it: `?link=` and the whole link, encoded. */
  readInitial: async () =>
    new URLSearchParams(globalThis.location?.search).get('link') ?? undefined,
  // A link to a running client opens another page.
  subscribe: () => () => {},
};
