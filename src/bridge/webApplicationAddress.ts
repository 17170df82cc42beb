import { WEB_VIEW_URL } from '@app/config/environment/environment';

const webApplicationOrigin = originOf(WEB_VIEW_URL);

/** Whether the address is on the web application's own origin. What only begins like it is not. */
export const isWebApplicationAddress = (address: string) =>
  webApplicationOrigin !== undefined && originOf(address) === webApplicationOrigin;

function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
