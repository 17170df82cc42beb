import { WEB_VIEW_URL } from '@app/config/environment/environment';

const webAppOrigin = new URL(WEB_VIEW_URL).origin;

/** Whether a page is the exchange's web application. The web view can show pages of anybody. */
export function isWebAppAddress(address: string): boolean {
  try {
    return new URL(address).origin === webAppOrigin;
  } catch {
    return false;
  }
}
