import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueEntries } from '@/platform/key-value-store/contract';
import { encryptedEntries } from '@/platform/key-value-store/encryptedEntries';
import type { OpenAsyncStore } from './contract';

export const openAsyncStore: OpenAsyncStore = ({ secretKeys }) => {
  const isSecret = (key: string) => secretKeys.includes(key);
  const isPlain = (key: string) => !isSecret(key);
  let opening: Promise<KeyValueEntries> | undefined;

  /** The encrypted entries; a failure, such as a locked keychain, is tried again at the next call. */
  function secrets() {
    opening ??= openSecrets(secretKeys).catch((error) => {
      opening = undefined;
      throw error;
    });
    return opening;
  }

  return {
    async get(key) {
      if (isPlain(key)) return AsyncStorage.getItem(key);
      return (await secrets()).getString(key) ?? null;
    },
    async set(key, value) {
      if (isPlain(key)) await AsyncStorage.setItem(key, value);
      else (await secrets()).set(key, value);
    },
    async remove(key) {
      if (isPlain(key)) await AsyncStorage.removeItem(key);
      else (await secrets()).remove(key);
    },
    async keys() {
      const secretEntries = await secrets();
      return [...(await AsyncStorage.getAllKeys()), ...secretEntries.keys()];
    },
    async getMany(keys) {
      const secretEntries = await secrets();
      const plain = new Map(await AsyncStorage.multiGet(keys.filter(isPlain)));
      return keys.map((key) => [
        key,
        (isSecret(key) ? secretEntries.getString(key) : plain.get(key)) ?? null,
      ]);
    },
    async setMany(entries) {
      const secretEntries = await secrets();
      await AsyncStorage.multiSet(entries.filter(([key]) => isPlain(key)));
      for (const [key, value] of entries) if (isSecret(key)) secretEntries.set(key, value);
    },
  };
};

/** Takes along what versions that did not encrypt yet left among the plain entries. */
async function openSecrets(secretKeys: readonly string[]) {
  const secrets = encryptedEntries('client-secrets');
  for (const [key, value] of await AsyncStorage.multiGet(secretKeys)) {
    if (value === null) continue;
    if (!secrets.contains(key)) secrets.set(key, value);
    await AsyncStorage.removeItem(key);
  }
  return secrets;
}
