import type { AppStateName } from '@/platform/app-state/contract';
import type { KeyValueStore } from './contract';

/** The phone's files and keychain, which outlive the process. */
const mockPhone = {
  files: new Map<string, { key?: string; entries: Map<string, unknown> }>(),
  keychain: new Map<string, string>(),
  privateFolder: undefined as string | undefined,
  isLocked: false,
  appState: 'active' as AppStateName,
  reportAppState: (_state: AppStateName) => {},
  restart: jest.fn(),
};

// Jest moves these calls above the other code and lets their factories use outside variables only
// if the names begin with `mock`, hence `mockPhone`.
jest.mock('./privateFolder', () => ({
  get privateFolder() {
    return mockPhone.privateFolder;
  },
}));

jest.mock('@/platform/app-control', () => ({ appControl: { restart: () => mockPhone.restart() } }));

jest.mock('@/platform/app-state', () => ({
  appState: {
    current: () => mockPhone.appState,
    subscribe(onChange: (state: AppStateName) => void) {
      mockPhone.reportAppState = onChange;
      return () => {
        mockPhone.reportAppState = () => {};
      };
    },
  },
}));

jest.mock('expo-secure-store', () => {
  // A locked keychain refuses reading and writing alike by throwing, which the store has to catch
  // to start at all.
  const whenUnlocked = () => {
    if (mockPhone.isLocked) throw new Error('The keychain is locked');
    return mockPhone.keychain;
  };
  return {
    getItem: (name: string) => whenUnlocked().get(name) ?? null,
    setItem: (name: string, value: string) => void whenUnlocked().set(name, value),
  };
});

jest.mock('react-native-mmkv', () => {
  // Belongs to one run of the factory, so every `startApp` begins with nothing open and may delete
  // a file that the start before had in use.
  const opened = new Set<string>();
  return {
    existsMMKV: (id: string) => mockPhone.files.has(id),
    deleteMMKV(id: string) {
      // The real library frees the file under whoever still holds it.
      if (opened.has(id)) throw new Error(`${id} is in use`);
      return mockPhone.files.delete(id);
    },
    createMMKV({ id, encryptionKey, path }: Record<'id' | 'encryptionKey' | 'path', string>) {
      // A file in a folder is kept under folder and id, while `existsMMKV` and `deleteMMKV` look
      // for the bare id. So they find only the file in the default folder, which the move to the
      // private one relies on.
      const name = path ? `${path}/${id}` : id;
      const file = mockPhone.files.get(name) ?? { key: encryptionKey, entries: new Map() };
      // The first opening fixes the key of a file. A plain file has none and must be opened
      // without one.
      if (file.key !== encryptionKey) throw new Error(`Wrong key for ${name}`);
      mockPhone.files.set(name, file);
      opened.add(name);
      const { entries } = file;
      return {
        entries,
        getString: (key: string) => entries.get(key),
        set: (key: string, value: unknown) => entries.set(key, value),
        remove: (key: string) => entries.delete(key),
        clearAll: () => entries.clear(),
        getAllKeys: () => [...entries.keys()],
        importAllFrom(other: { entries: typeof entries }) {
          for (const [key, value] of other.entries) entries.set(key, value);
        },
      };
    },
  };
});

/** A new process: modules are loaded afresh, files and keychain are those of before. */
function startApp(): KeyValueStore {
  let store: KeyValueStore | undefined;
  jest.isolateModules(() => {
    const { openKeyValueStore } =
      jest.requireActual<typeof import('./index.native')>('./index.native');
    const options = { tokenKeys: ['token', 'user'], userKey: 'user' };
    store = openKeyValueStore(options);
    // A second opening must give the same store, since the file may be opened only once in a
    // process.
    expect(openKeyValueStore(options)).toBe(store);
  });
  if (!store) throw new Error('No store');
  return store;
}

beforeEach(() => {
  mockPhone.files.clear();
  mockPhone.keychain.clear();
  mockPhone.privateFolder = undefined;
  mockPhone.isLocked = false;
  mockPhone.appState = 'active';
  mockPhone.reportAppState = () => {};
  mockPhone.restart.mockClear();
});

it('moves what lay in the clear into the encrypted store, once', () => {
  mockPhone.files.set('mmkv.default', { entries: new Map([['token', 'old']]) });

  const first = startApp();
  expect(first.getString('token')).toBe('old');
  // Only emptied at this start, because the file is still open; the next start deletes it, as the
  // last line of the test checks.
  expect(mockPhone.files.get('mmkv.default')?.entries.size).toBe(0);
  first.set('token', 'new');

  expect(startApp().getString('token')).toBe('new');
  expect(mockPhone.files.has('mmkv.default')).toBe(false);
});

it('moves the store into the folder that nobody else sees, once', () => {
  startApp().set('token', 'old');
  mockPhone.privateFolder = '/private';

  const moved = startApp();
  expect(moved.getString('token')).toBe('old');
  expect(mockPhone.files.get('client-store')?.entries.size).toBe(0);
  moved.set('token', 'new');

  expect(startApp().getString('token')).toBe('new');
  expect([...mockPhone.files.keys()]).toEqual(['/private/client-store']);
});

it('starts over when the key of the store is gone', () => {
  startApp().set('token', 'of another phone');
  // The file stays but its key is gone, so the next start deletes it and makes a new one instead
  // of failing on the old.
  mockPhone.keychain.clear();

  expect(startApp().getString('token')).toBeUndefined();
});

it('starts without the keychain and loses nothing by it', () => {
  startApp().set('theme', 'dark');

  mockPhone.isLocked = true;
  const locked = startApp();
  // Held for this run only: 'light' never reaches the file, so the unlocked start finds 'dark'
  // again.
  locked.set('theme', 'light');
  expect(locked.getString('theme')).toBe('light');

  mockPhone.isLocked = false;
  expect(startApp().getString('theme')).toBe('dark');
});

it.each([
  ['nobody has logged in', [], 'old'],
  ['the same user has logged in', ['asha'], 'old'],
  ['somebody else has logged in', ['ravi'], undefined],
  ['the same user has logged in and out', ['asha', undefined], undefined],
])(
  'keeps only the login that still holds when, without the keychain, %s',
  (_case, users, token) => {
    const store = startApp();
    store.set('user', 'asha');
    store.set('token', 'old');

    mockPhone.isLocked = true;
    const locked = startApp();
    // As each start does that finds nobody logged in.
    locked.remove('user');
    // Played on top of the removal above, which alone must not count as a logout. 'asha' matches
    // the user in the file, so the token stays; 'ravi' does not, and 'asha' followed by a removal
    // is a real logout, so both cost the token.
    for (const user of users) user ? locked.set('user', user) : locked.remove('user');

    mockPhone.isLocked = false;
    expect(startApp().getString('token')).toBe(token);
    // What was noted during the locked run counts once: a token written after that must outlast
    // the next start.
    startApp().set('token', 'new');
    expect(startApp().getString('token')).toBe('new');
  },
);

it.each<[AppStateName, number]>([
  ['background', 1],
  ['active', 0],
])('started without the keychain in state %s, restarts %i times in front', (state, restarts) => {
  mockPhone.isLocked = true;
  mockPhone.appState = state;
  startApp();

  mockPhone.reportAppState('inactive');
  expect(mockPhone.restart).not.toHaveBeenCalled();
  mockPhone.reportAppState('active');
  // The second report must change nothing, since the subscription ends with the first. A client
  // started in front never subscribes, hence 0.
  mockPhone.reportAppState('active');
  expect(mockPhone.restart).toHaveBeenCalledTimes(restarts);
});
