import type { RemoteConfig } from './contract';

/** The local exchange answers in the service's place, on the client's own origin. */
const ADDRESS = '/remote-config.json';

export const remoteConfig: RemoteConfig = {
  async fetchRemoteValues() {
    try {
      const response = await fetch(ADDRESS);
      return response.ok ? await response.json() : {};
    } catch {
      return {};
    }
  },
};
