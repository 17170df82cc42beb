/*
 * Fetches texts through Firebase and keeps only those whose source is the server; without Firebase
 * there are none.
 */
import { buildManifest } from '@/platform/build-manifest';
import type { RemoteConfig } from './contract';

export const remoteConfig: RemoteConfig = {
  async fetchRemoteValues({ defaults, minimumIntervalMs }) {
    if (!buildManifest.hasFirebase) return {};
    const sdk = await import('@react-native-firebase/remote-config');
    const config = sdk.getRemoteConfig();
    config.settings = { ...config.settings, minimumFetchIntervalMillis: minimumIntervalMs };
    config.defaultConfig = { ...defaults };
    // A failed fetch is not passed on, so the values activated earlier are still read below.
    await sdk.fetchAndActivate(config).catch(() => {});

    const remote = Object.entries(sdk.getAll(config)).filter(
      ([, value]) => value.getSource() === 'remote',
    );
    return Object.fromEntries(remote.map(([key, value]) => [key, value.asString()]));
  },
};
