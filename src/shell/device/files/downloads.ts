import { isIOS } from '@/config/layout/platformValues';
import { shellLog } from '@/config/reporting/log';
import { plainToast } from '@/design-system/toasts/plainToast';
import { files } from '@/platform/files';
import { share } from '@/platform/share';
import type { MainWebViewRef } from '@/shell/bridge/mainWebView';
import { handleAlert, mayDownload, maySaveFiles, type Translate } from './askForFiles';
import { extensionOfType, getFilenameWithTimestamp, safeFileName } from './fileNames';
import { launchShareOpen, warnOfFailure } from './nativeShare';

const FILE_SAVED = 'File downloaded. Please check your downloads folder.';
const IMAGE_SAVED = 'Image downloaded. Please check your downloads folder.';

const tell = (text: string) => plainToast.success(text, { duration: 4000, position: 'top' });

function fail(step: string, error: unknown) {
  shellLog.error(step, error);
  warnOfFailure();
}

interface Asking {
  webViewRef: MainWebViewRef;
  t: Translate;
}

interface FileRequest extends Asking {
  url: string;
  fileName: string;
  /** Null for a file of no known type. */
  mimeType: string | null;
}

export async function requestPermissionAndDownloadFile(request: FileRequest) {
  const { url, fileName, mimeType, webViewRef, t } = request;
  if (await mayDownload(webViewRef)) await downloadFileFromUrl(url, fileName, mimeType);
  else handleAlert(t);
}

async function downloadFileFromUrl(url: string, fileName: string, type: string | null) {
  try {
    // Another scheme could bring out what the client keeps to itself.
    if (!/^https?:/i.test(url)) throw new Error('Not an address of a server');
    const mimeType = type ?? undefined;
    const name = getFilenameWithTimestamp(fileName, mimeType && extensionOfType(mimeType));
    const path = await files.download({ address: url, name, mimeType });
    if (!isIOS) return void tell(FILE_SAVED);
    share
      .open({ type: mimeType, url: path })
      .catch((error) => shellLog.error('downloadFileFromUrl share', error));
  } catch (error) {
    fail('downloadFileFromUrl', error);
  }
}

interface TextFile extends Asking {
  data: string;
  fileName: string;
}

export async function requestPermissionAndDownloadBlob(request: TextFile) {
  const { data, fileName, webViewRef, t } = request;
  if (!(await mayDownload(webViewRef))) return handleAlert(t);
  try {
    await files.saveText(getFilenameWithTimestamp(fileName), data);
    tell(FILE_SAVED);
  } catch (error) {
    fail('handleBlobDownload', error);
  }
}

interface Picture {
  fileName: string;
  /** Base64, also as a data address. */
  data: string;
  t: Translate;
}

/** On iOS the user chooses in the share sheet where the picture goes. */
export async function storeBase64ImagesInFilesystem({ fileName, data, t }: Picture) {
  if (!(await maySaveFiles())) return handleAlert(t);
  const name = safeFileName(fileName);
  if (isIOS) return launchShareOpen({ filename: name, type: 'image/*', url: data });
  try {
    const [, mimeType] = /^data:([^;,]*)/.exec(data) ?? [];
    await files.saveBase64(name, data.replace(/data:.*?base64,/, ''), mimeType);
    tell(IMAGE_SAVED);
  } catch (error) {
    fail('storeBase64ImagesInFilesystem', error);
  }
}
