import { Platform } from 'react-native';
import { appControl } from '@/platform/app-control';
import { appState } from '@/platform/app-state';
import { withChangeNotices } from './changeNotices';
import type {
  KeyValueEntries,
  KeyValueStore,
  KeyValueStoreOptions,
  OpenKeyValueStore,
} from './contract';
import { encryptedEntries } from './encryptedEntries';
import { forgetOvertakenLogin, withNotedLogins } from './loginsMeanwhile';
import { memoryEntries } from './memoryEntries';
import {
  generationBegan,
  keystoreAnswered,
  keystoreFailed,
  storeGeneration,
} from './storeGeneration';
import { withUnsavedEntries } from './unsavedEntries';

const STORE = 'client-store';
/** The file of versions that did not encrypt yet: the library's default. */
const PLAIN_FILE = 'mmkv.default';
/** A keystore that is only out of order for a while must not cost the login. */
const MOST_FAILED_STARTS = 3;

let store: KeyValueStore | undefined;

/** Everybody gets the same store: its file may be opened only once. */
export const openKeyValueStore: OpenKeyValueStore = (options) => {
  store ??= open(options);
  return store;
};

function open(options: KeyValueStoreOptions): KeyValueStore {
  const file = openFile();
  if (file) forgetOvertakenLogin(file, options);
  const entries = file ?? withNotedLogins(memoryEntries(), options);
  return { ...withChangeNotices(withUnsavedEntries(entries)).store, isPassing: !file };
}

function openFile(): KeyValueEntries | undefined {
  try {
    const entries = encryptedEntries(STORE, PLAIN_FILE);
    keystoreAnswered();
    return entries;
  } catch {
    // The client must start even while the keychain is locked or broken. The file waits untouched
    // for the next start, and nothing is written in the clear.
    if (appState.current() !== 'background') return openInSpiteOfKeystore();
    startAgainInFront();
    return undefined;
  }
}

/**
 * Some Android phones never again give out a key, for instance after an update of the system. Their users
 * would be logged out at every start, until they install the client anew.
 */
function openInSpiteOfKeystore(): KeyValueEntries | undefined {
  if (Platform.OS !== 'android') return undefined;
  try {
    if (keystoreFailed() <= MOST_FAILED_STARTS) return undefined;
    const next = storeGeneration() + 1;
    const entries = encryptedEntries(STORE, PLAIN_FILE, next);
    generationBegan(next);
    return entries;
  } catch {
    return undefined;
  }
}

/**
 * A push message can start the client while nobody has unlocked the phone since it was switched on.
 * Whoever opens that client later would find it logged out and all settings gone.
 */
function startAgainInFront() {
  const stop = appState.subscribe((state) => {
    if (state !== 'active') return;
    stop();
    appControl.restart();
  });
}
