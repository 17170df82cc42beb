import { WEB_VIEW_URL } from '@/config/environment/environment';

const webAppOrigin = new URL(WEB_VIEW_URL).origin;

/** Whether a page comes from where the web application does. The web view can show pages of anybody. */
export function isWebAppAddress(address: string): boolean {
  try {
    return new URL(address).origin === webAppOrigin;
  } catch {
    return false;
  }
}

/** Whether it is the web application itself. Beside it lie other pages, which know nothing of the client. */
export const isWebAppPage = (address: string) =>
  isWebAppAddress(address) && new URL(address).pathname.startsWith('/app/');
