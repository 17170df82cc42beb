import BlobUtil from 'react-native-blob-util';

const EXCLUSION_DELAY_MS = 5000;

/**
 * The library would choose the folder that the Files app shows and that backups hold. The system's
 * folder for an app's own data is in neither, once it is told so.
 */
export const privateFolder: string | undefined =
  `${BlobUtil.fs.dirs.LibraryDir}/Application Support/client-store`;

// There is nothing to exclude before the first entry has been written. The library makes an address of
// the path, and before iOS 17 one with a space in it is none: nothing would happen, without an error.
setTimeout(() => {
  BlobUtil.ios.excludeFromBackupKey(encodeURI(`${privateFolder}`)).catch(() => {});
}, EXCLUSION_DELAY_MS);
