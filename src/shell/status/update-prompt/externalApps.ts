import { devError } from '@/config/layout/developmentHooks';
import { isIOS } from '@/config/layout/platformValues';
import { links } from '@/platform/links';
import { openExternalLink } from '@/shell/navigation/openExternalLink';

export const openAppInPlayStore = (appId: string) =>
  openStorePage(`market://details?id=${encodeURIComponent(appId)}`, 'openAppInPlayStore');

export const openAppInAppStore = (appId: string) =>
  openStorePage(`https://apps.apple.com/app/id${encodeURIComponent(appId)}`, 'openAppInAppStore');

/** Opens the page of an app in the store of this platform. */
export function openExternalApp(androidAppId: string, iosAppId: string) {
  if (isIOS) openAppInAppStore(iosAppId);
  else openAppInPlayStore(androidAppId);
}

/** For web addresses. Never fails. */
export async function openLinkInBrowser(address: string) {
  openExternalLink(address);
}

/** Without asking first whether it can be opened: Android answers that for declared addresses only. */
function openStorePage(address: string, caller: string) {
  links.open(address).catch(() => devError(false, caller, `Cannot handle URL: ${address}`));
}
