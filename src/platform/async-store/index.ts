import { browserEntries } from '@/platform/key-value-store/browserEntries';
import type { OpenAsyncStore } from './contract';

export const openAsyncStore: OpenAsyncStore = ({ secretKeys }) => {
  const entries = browserEntries('client-async-store:', secretKeys);
  return {
    get: async (key) => entries.getString(key) ?? null,
    set: async (key, value) => entries.set(key, value),
    remove: async (key) => entries.remove(key),
    keys: async () => entries.keys(),
    getMany: async (keys) => keys.map((key) => [key, entries.getString(key) ?? null]),
    setMany: async (all) => {
      for (const [key, value] of all) entries.set(key, value);
    },
  };
};
