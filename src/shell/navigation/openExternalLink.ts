import { log } from '@/config/reporting/log';
import { pictureChanged } from '@/design-system/screen/doubleTaps';
import { links } from '@/platform/links';

/** Addresses also come from banners of the server, and others could start anything on the phone. */
const OPENABLE = /^(https?|mailto|tel|market):/i;

/** Opens an address outside the client: in the browser, or in the app that is there for it. */
export function openExternalLink(address: string) {
  if (!OPENABLE.test(address)) {
    log.warn('openExternalLink', 'An address of this kind is not opened.');
    return;
  }
  // Another app comes to the front, or a browser's tab.
  pictureChanged();
  links.open(address).catch((error) => log.info('openExternalLink', error));
}
