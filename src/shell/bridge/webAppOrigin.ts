import { APP_URL, WEB_VIEW_URL } from '@/config/environment/environment';

export const webAppOrigin = new URL(WEB_VIEW_URL).origin;
const standardOrigin = new URL(APP_URL).origin;

/** Whether a page comes from where the web application does. The web view can show pages of anybody. */
export const isWebAppAddress = (address: string) => parsed(address, webAppOrigin) !== undefined;

/**
 * What the web application itself calls one of its pages: the part of the address behind "/app".
 * Absent for every other page, also for those beside it, which know nothing of the client.
 */
export function webAppPathOf(address?: string, origin = webAppOrigin): string | undefined {
  const url = address ? parsed(address, origin) : undefined;
  if (!url?.pathname.startsWith('/app/')) return undefined;
  return url.pathname.slice('/app'.length) + url.search + url.hash;
}

/**
 * The same for a way to a page. The client's own list of pages and links from elsewhere name the standard
 * site, in whose place a development build can show another.
 */
export const linkedWebAppPath = (address?: string): string | undefined =>
  webAppPathOf(address) ?? webAppPathOf(address, standardOrigin);

function parsed(address: string, origin: string): URL | undefined {
  try {
    const url = new URL(address);
    // A `blob:` address names the origin of whoever made it, and may hold anything.
    return `${url.protocol}//${url.host}` === origin ? url : undefined;
  } catch {
    return undefined;
  }
}
