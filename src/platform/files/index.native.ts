/*
 * Saves downloads and given contents on the phone, and reads remote content as base64. `download`
 * and `save` both write to the path from `workingPath` and then call `publish`, which depends on
 * the same platform checks, so the two functions must change together. The blob library is
 * imported when a method first needs it.
 */
import { Platform } from 'react-native';
import type { FetchBlobResponse } from 'react-native-blob-util';
import type { Files } from './contract';

const ANY_TYPE = 'application/octet-stream';

const isAndroid = Platform.OS === 'android';
/** From Android 10 on files come into the public folder through the system's media store. */
const hasMediaStore = isAndroid && Number(Platform.Version) >= 29;

const load = async () => (await import('react-native-blob-util')).default;
type Library = Awaited<ReturnType<typeof load>>;

/**
 * Android 33 gives the cache folder, where the file only waits to be copied into the media store;
 * Android 28 gives the public downloads folder itself.
 */
function workingPath({ fs }: Library, name: string) {
  if (Platform.OS === 'ios') return `${fs.dirs.DocumentDir}/${name}`;
  return `${hasMediaStore ? fs.dirs.CacheDir : fs.dirs.LegacyDownloadDir}/${name}`;
}

/** Lets other apps see the file. */
async function publish(library: Library, path: string, name: string, mimeType = ANY_TYPE) {
  if (Platform.OS === 'ios') return;
  if (!hasMediaStore) return library.fs.scanFile([{ path, mime: mimeType }]);
  try {
    const entry = { name, parentFolder: '', mimeType };
    await library.MediaCollection.copyToMediaStore(entry, 'Download', path);
  } finally {
    // The waiting copy goes whether or not the media store took it; an error from the copying
    // still reaches the caller.
    await library.fs.unlink(path);
  }
}

async function save(name: string, content: string, encoding: 'utf8' | 'base64', mimeType?: string) {
  const library = await load();
  const path = workingPath(library, name);
  await library.fs.writeFile(path, content, encoding);
  await publish(library, path, name, mimeType);
}

function assertGiven(response: FetchBlobResponse) {
  // The library also fulfils its promise for a 404, so without this check an error page would pass
  // for the file.
  const { status } = response.info();
  if (status < 200 || status > 299) throw new Error(`The server answered ${status}`);
}

export const files: Files = {
  needsPermission: isAndroid && !hasMediaStore,

  async download({ address, name, mimeType }) {
    const library = await load();
    const path = workingPath(library, name);
    const headers: Record<string, string> = mimeType ? { 'Content-Type': mimeType } : {};
    try {
      assertGiven(await library.config({ path }).fetch('GET', address, headers));
    } catch (error) {
      // With `path` set, the body is already on disk when the status is checked. A failure to
      // delete is swallowed so that the first error is the one thrown.
      await library.fs.unlink(path).catch(() => {});
      throw error;
    }
    await publish(library, path, name, mimeType);
    return path;
  },

  async readBase64(address, timeoutMs) {
    const library = await load();
    const response = await library.config({ timeout: timeoutMs }).fetch('GET', address);
    assertGiven(response);
    return response.base64();
  },

  saveText: (name, text) => save(name, text, 'utf8'),
  saveBase64: (name, base64, mimeType) => save(name, base64, 'base64', mimeType),
};
