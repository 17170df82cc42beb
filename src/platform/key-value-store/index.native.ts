import { appControl } from '@/platform/app-control';
import { appState } from '@/platform/app-state';
import { withChangeNotices } from './changeNotices';
import type { KeyValueEntries, KeyValueStore, OpenKeyValueStore } from './contract';
import { encryptedEntries } from './encryptedEntries';
import { memoryEntries } from './memoryEntries';

/** The file of versions that did not encrypt yet: the library's default. */
const PLAIN_FILE = 'mmkv.default';

let store: KeyValueStore | undefined;

/** Everybody gets the same store: its file may be opened only once. */
export const openKeyValueStore: OpenKeyValueStore = () => {
  store ??= withChangeNotices(openEntries()).store;
  return store;
};

function openEntries(): KeyValueEntries {
  try {
    return encryptedEntries('client-store', PLAIN_FILE);
  } catch {
    // The client must start even while the keychain is locked or broken. The file waits untouched
    // for the next start, and nothing is written in the clear.
    startAgainInFront();
    return memoryEntries();
  }
}

/**
 * A push message can start the client while nobody has unlocked the phone since it was switched on.
 * Whoever opens that client later would find it logged out and all settings gone.
 */
function startAgainInFront() {
  if (appState.current() !== 'background') return;
  const stop = appState.subscribe((state) => {
    if (state !== 'active') return;
    stop();
    appControl.restart();
  });
}
