import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { isExchangeAddress } from '@/config/web-app/exchangeSites';
import { authTokenMap } from '@/data/api/session/authTokenMap';
import { linkedWebAppPath } from '@/shell/bridge/webAppOrigin';

/** Two slashes or three: the system writes a link without a host either way. */
const WEB_VIEW_LINK = /^vedadavedizizuzoze:\/{2,3}webview(?:\/([^/?#]*))?\/?(?:[?#]|$)/;

/** What a link to the client asks for. Anybody can write one. */
export type LinkTarget =
  /** The web application, at its own place or at the page with this address. */
  { opens: 'client'; appUrl?: string } | { opens: 'browser'; address: string };

/** Absent for a link that leads nowhere. */
export function readDeepLink(link: string): LinkTarget | undefined {
  const match = WEB_VIEW_LINK.exec(link);
  if (!match) return undefined;

  const page = parseAddress(match[1] ?? '');
  if (!page) return { opens: 'client' };
  if (isExchangeAddress(page)) return { opens: 'client', appUrl: page.href };
  // Pages of others must not stand under the client's own header.
  if (page.protocol === 'https:') return { opens: 'browser', address: page.href };
  return { opens: 'client' };
}

/** Whether a link leads to a login or sign-up that the user no longer needs. */
export const isNeedlessLogin = (address: string) =>
  Boolean(authTokenMap.get(STORAGE_KEYS.AUTH)) &&
  /^\/(login|signup)/.test(linkedWebAppPath(address) ?? '');

function parseAddress(encoded: string): URL | undefined {
  try {
    return new URL(decodeURIComponent(encoded));
  } catch {
    return undefined;
  }
}
