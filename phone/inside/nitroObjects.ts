/*
 * Sets up `NitroModulesProxy`, through which the script creates native objects by name, and throws
 * for a name without a maker. The store factory keeps its entries in `host.disk.files`, so they
 * outlive the store object that wrote them. The style objects come from `makeStyleRuntime`, called
 * once here, and therefore share one state.
 */
import type { Any } from '../any';
import type { NativeHalf } from './phone';
import { makeStyleRuntime } from './styleRuntime';

const LONGEST_KEY = { 'AES-128': 16, 'AES-256': 32 };

interface StoreSettings {
  id: string;
  encryptionKey?: string;
  encryptionType?: keyof typeof LONGEST_KEY;
}

/** Libraries whose native half hands objects to the script: the encrypted store and the style runtime. */
export function installNitroObjects(half: NativeHalf) {
  const makers: Record<string, () => object> = {
    MMKVFactory: () => makeStoreFactory(half),
    MMKVPlatformContext: () => ({ getBaseDirectory: () => '/mmkv' }),
    ...makeStyleRuntime(half.facts),
  };
  const engine: Any = globalThis;
  engine.NitroModulesProxy = {
    createHybridObject(name: string) {
      const make = makers[name];
      if (!make) throw new Error(`The app has no native object ${name}`);
      return make();
    },
  };
}

function makeStoreFactory({ host }: NativeHalf) {
  const { disk } = host;
  const { files } = disk;
  return {
    defaultMMKVInstanceId: 'mmkv.default',
    initializeMMKV() {},
    existsMMKV: (id: string) => id in files,
    deleteMMKV: (id: string) => delete files[id],
    createMMKV({ id, encryptionKey: key = '', encryptionType = 'AES-128' }: StoreSettings) {
      // The limit counts characters: with AES-128 a key of 16 passes and one of 17 throws, before
      // any file is touched.
      if (key.length > LONGEST_KEY[encryptionType]) throw new Error('The key is too long');
      // With another key nothing in the file can be read.
      const file = files[id]?.key === key ? files[id] : { key, entries: {} };
      // The file exists from here on, even while empty. Where the key differed, this replaces the
      // old entries for good.
      files[id] = file;
      const { entries } = file;
      const read = (name: string) => entries[name];
      return {
        id,
        set(name: string, value: Any) {
          if (disk.isFull) throw new Error(`Failed to set ${name}`);
          entries[name] = value;
        },
        getString: read,
        getNumber: read,
        getBoolean: read,
        contains: (name: string) => name in entries,
        remove: (name: string) => delete entries[name],
        getAllKeys: () => Object.keys(entries),
        clearAll() {
          // Emptied in place, because `files` and other stores opened with the same id and key
          // hold this same object.
          for (const name of Object.keys(entries)) delete entries[name];
        },
        importAllFrom(other: { getAllKeys(): string[]; getString(name: string): Any }) {
          for (const name of other.getAllKeys()) entries[name] = other.getString(name);
        },
        trim() {},
        checkContentChanged() {},
      };
    },
  };
}
