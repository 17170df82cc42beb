import BlobUtil from 'react-native-blob-util';

const EXCLUSION_DELAY_MS = 5000;

/**
 * The library would choose the folder that the Files app shows and that backups hold. The system's
 * folder for an app's own data is in neither, once it is told so.
 */
export const privateFolder: string | undefined =
  `${BlobUtil.fs.dirs.LibraryDir}/Application Support/client-store`;

// There is nothing to exclude before the first entry has been written.
setTimeout(() => {
  BlobUtil.ios.excludeFromBackupKey(`${privateFolder}`).catch(() => {});
}, EXCLUSION_DELAY_MS);
