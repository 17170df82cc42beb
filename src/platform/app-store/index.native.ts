import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { AppStore } from './contract';

const { version, android, ios } = Constants.expoConfig ?? {};
const appId = (Platform.OS === 'ios' ? ios?.bundleIdentifier : android?.package) ?? '';

export const appStore: AppStore = {
  appId,
  installedVersion: version,

  async readLatestVersion() {
    const latest = await (Platform.OS === 'ios' ? askAppStore() : readPlayStorePage());
    if (!latest) throw new Error('The store names no version.');
    return latest;
  },
};

async function askAppStore(): Promise<string | undefined> {
  const reply = await fetch(`https://itunes.apple.com/lookup?bundleId=${appId}`);
  const { results } = await reply.json();
  return results?.[0]?.version;
}

/** This store has no interface for it. Its page carries the version among the data of its scripts. */
async function readPlayStorePage() {
  const reply = await fetch(`https://play.google.com/store/apps/details?id=${appId}&hl=en`);
  const page = await reply.text();
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1];
}
