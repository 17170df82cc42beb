import { tFunc } from '@/config/texts/i18n';
import {
  requestPermissionAndDownloadBlob,
  requestPermissionAndDownloadFile,
  storeBase64ImagesInFilesystem,
} from '@/shell/device/files/downloads';
import type { PageHost } from './PageHost';
import type { PayloadOf } from './pageMessages';

export const downloadFile = (file: PayloadOf<'FILE_DOWNLOAD_REQUEST'>, { webView }: PageHost) =>
  requestPermissionAndDownloadFile({
    url: file.url || file.imageUrl || '',
    fileName: file.fileName,
    mimeType: file.mimeType === undefined ? 'image/png' : file.mimeType,
    webViewRef: webView,
    t: tFunc,
  });

export const saveText = (
  { data, filename }: PayloadOf<'BLOB_DOWNLOAD_REQUEST'>,
  { webView }: PageHost,
) => requestPermissionAndDownloadBlob({ data, fileName: filename, webViewRef: webView, t: tFunc });

export const savePicture = (picture: PayloadOf<'STORE_BASE64_IMAGES_IN_MEDIA'>) =>
  storeBase64ImagesInFilesystem({ ...picture, t: tFunc });
