import { Platform } from 'react-native';
import type { ShareSingleOptions } from 'react-native-share';
import type { Share, ShareOptions } from './contract';

const load = async () => (await import('react-native-share')).default;

/** Of the folders where Android's half may put a picture, other apps are let into this one alone. */
const FOLDER = { useInternalStorage: true };

/** To a picture given as data Android's half adds an ending, also where there is one. */
function prepared<Options extends ShareOptions>(options: Options): Options {
  const { filename, url } = options;
  const hasTooMany = Platform.OS === 'android' && filename && url?.startsWith('data:');
  return {
    ...options,
    ...FOLDER,
    ...(hasTooMany && { filename: filename.replace(/\.(jpe?g|png)$/i, '') }),
  };
}

export const share: Share = {
  async open(options) {
    await (await load()).open(prepared(options));
  },
  async openApp(options) {
    await (await load()).shareSingle(prepared(options) as ShareSingleOptions);
  },
  async isInstalled(packageName) {
    return (await (await load()).isPackageInstalled(packageName)).isInstalled;
  },
};
