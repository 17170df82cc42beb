import type { AppControl } from './contract';

export const appControl: AppControl = {
  /** A page cannot close itself. The client goes out of sight until the page is loaded anew. */
  exit() {
    if (globalThis.document) document.body.hidden = true;
  },
  restart: () => location.reload(),
};
