import { WEB_VIEW_URL } from '@/config/environment/environment';

export const webAppOrigin = new URL(WEB_VIEW_URL).origin;

/** Whether a page comes from where the web application does. The web view can show pages of anybody. */
export const isWebAppAddress = (address: string) => parsed(address) !== undefined;

/**
 * What the web application itself calls one of its pages: the part of the address behind "/app".
 * Absent for every other page, also for those beside it, which know nothing of the client.
 */
export function webAppPathOf(address: string | undefined): string | undefined {
  const url = address ? parsed(address) : undefined;
  if (!url?.pathname.startsWith('/app/')) return undefined;
  return url.pathname.slice('/app'.length) + url.search + url.hash;
}

function parsed(address: string): URL | undefined {
  try {
    const url = new URL(address);
    // A `blob:` address names the origin of whoever made it, and may hold anything.
    return `${url.protocol}//${url.host}` === webAppOrigin ? url : undefined;
  } catch {
    return undefined;
  }
}
