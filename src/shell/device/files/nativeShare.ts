import { isIOS } from '@/config/layout/platformValues';
import { plainToast } from '@/design-system/toasts/plainToast';
import { share } from '@/platform/share';
import type { ShareOptions } from '@/platform/share/contract';
import { safeFileName } from './fileNames';
import sharedApps from './sharedApps.json';

/** Android's names of the apps that the hosted page shares to. */
const PACKAGES = new Map(Object.entries(sharedApps));

const warn = (text: string) => plainToast.error(text, { duration: 2000, position: 'top' });
export const warnOfFailure = () => warn('Something went wrong. Please try again in sometime');

/** A picture given as data becomes a file of this name among the client's own. */
const withPlainName = <Options extends ShareOptions>(options: Options): Options =>
  options.filename ? { ...options, filename: safeFileName(options.filename) } : options;

/** Opens the share sheet. Closing it without a choice is no failure, unless the options say so. */
export async function launchShareOpen(options: ShareOptions) {
  try {
    await share.open({ failOnCancel: false, ...withPlainName(options) });
  } catch (error) {
    if (!isAppNotInstalledErrorNativeShare(error)) warnOfFailure();
  }
}

export async function launchShareSingle(options: ShareOptions & { social: string }) {
  try {
    if (!isIOS && !(await isAppInstalled(options.social))) {
      warn('App unavailable. Try downloading or use other apps');
      return;
    }
    await share.openApp(withPlainName(options));
  } catch {
    warnOfFailure();
  }
}

async function isAppInstalled(social: string) {
  const packageName = PACKAGES.get(social);
  return packageName !== undefined && share.isInstalled(packageName);
}

/** The reason stands among what iOS tells of an error. */
export function isAppNotInstalledErrorNativeShare(error: unknown): boolean {
  const { userInfo } = (error ?? {}) as { userInfo?: { NSLocalizedFailureReason?: unknown } };
  return userInfo?.NSLocalizedFailureReason === 'Not installed';
}
