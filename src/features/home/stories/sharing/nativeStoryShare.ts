import { isAndroid } from '@/config/layout/platformValues';
import { plainToast } from '@/design-system/toasts/plainToast';
import { files } from '@/platform/files';
import { share } from '@/platform/share';
import type { ShareOptions } from '@/platform/share/contract';
import sharedApps from '@/shell/device/files/sharedApps.json';

export type ShareTarget = keyof typeof sharedApps;

export const ShareErrorType = {
  APP_NOT_INSTALLED: 'APP_NOT_INSTALLED',
  SHARE_FAILED: 'SHARE_FAILED',
} as const;

type ShareResult = { success: true } | { success: false; error: keyof typeof ShareErrorType };

/** Straight to one app. Never fails. */
export async function launchShareSingle(
  request: ShareOptions & { social: ShareTarget },
): Promise<ShareResult> {
  try {
    if (isAndroid && !(await share.isInstalled(sharedApps[request.social]))) {
      return { success: false, error: ShareErrorType.APP_NOT_INSTALLED };
    }
    await share.openApp(request);
    return { success: true };
  } catch {
    return { success: false, error: ShareErrorType.SHARE_FAILED };
  }
}

/** Through the system's dialog. Never fails; a user who closes the dialog is told nothing. */
export async function launchShareOpen(request: ShareOptions) {
  try {
    await share.open({ failOnCancel: false, ...request });
  } catch (error) {
    if (isAppNotInstalledErrorNativeShare(error)) return;
    const text = 'Something went wrong. Please try again in sometime';
    plainToast.error(text, { duration: 2000, position: 'top' });
  }
}

/** So iOS tells that there is no app for it. */
export function isAppNotInstalledErrorNativeShare(error: unknown): boolean {
  const cause = (error as { error?: { userInfo?: { NSLocalizedFailureReason?: unknown } } } | null)
    ?.error;
  return cause?.userInfo?.NSLocalizedFailureReason === 'Not installed';
}

const LONGEST_DOWNLOAD_MS = 15_000;

/** The picture as a data address. Empty when there is none to be had: then the words go alone. */
export async function convertImageToBase64(address = ''): Promise<string> {
  if (!/^https?:/i.test(address)) return '';
  try {
    return `data:image/jpeg;base64,${await files.readBase64(address, LONGEST_DOWNLOAD_MS)}`;
  } catch {
    return '';
  }
}
