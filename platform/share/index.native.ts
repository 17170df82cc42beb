/*
 * Shares through `react-native-share`, which is imported when a method is first called and not at
 * start; later calls get the same loaded module.
 */
import type { ShareSingleOptions } from 'react-native-share';
import type { Share } from './contract';

const load = async () => (await import('react-native-share')).default;

export const share: Share = {
  async open(options) {
    await (await load()).open(options);
  },
  async openApp(options) {
    await (await load()).shareSingle({ ...options } as ShareSingleOptions);
  },
  async isInstalled(packageName) {
    return (await (await load()).isPackageInstalled(packageName)).isInstalled;
  },
};
