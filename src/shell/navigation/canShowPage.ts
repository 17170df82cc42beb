import { sandboxOrigin } from '@/config/environment/servers';
import { log } from '@/config/reporting/log';

/** The local exchange and the pages around it have no certificates. */
const localHost = sandboxOrigin && new URL(sandboxOrigin).hostname;

/**
 * Whether the client may show the address under its own header. Addresses also come from banners and
 * stories, and a `data:` one would bring a page of its own that looks like the exchange's.
 */
export function canShowPage(address: string) {
  const isShowable = /^https:\/\//i.test(address) || isLocal(address);
  if (!isShowable) log.warn('canShowPage', 'An address of this kind is not shown.');
  return isShowable;
}

const isLocal = (address: string) =>
  localHost !== '' &&
  /^http:\/\//i.test(address) &&
  URL.canParse(address) &&
  new URL(address).hostname === localHost;
