import type { ShareSingleOptions } from 'react-native-share';
import type { Share } from './contract';

const load = async () => (await import('react-native-share')).default;

/** Of the folders where Android's half may put a picture, other apps are let into this one alone. */
const FOLDER = { useInternalStorage: true };

export const share: Share = {
  async open(options) {
    await (await load()).open({ ...options, ...FOLDER });
  },
  async openApp(options) {
    await (await load()).shareSingle({ ...options, ...FOLDER } as ShareSingleOptions);
  },
  async isInstalled(packageName) {
    return (await (await load()).isPackageInstalled(packageName)).isInstalled;
  },
};
