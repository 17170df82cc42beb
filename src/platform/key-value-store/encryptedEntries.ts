import { uuid } from 'expo-modules-core';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import type { KeyValueEntries } from './contract';
import { privateFolder } from './privateFolder';
import { storeGeneration } from './storeGeneration';

/** Readable for notifications that start the app behind a locked screen; never leaves the phone. */
const KEY_ACCESS = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

/**
 * Entries in an encrypted file whose key is made at first start and kept in the phone's keychain
 * or keystore. What an older version left in the plain file of the given name moves over once.
 * Throws while the keychain does not answer, as before the first unlock after a restart.
 */
export function encryptedEntries(
  id: string,
  plainId?: string,
  generation = storeGeneration(),
): KeyValueEntries {
  const file = openEncrypted(generation === 0 ? id : `${id}-${generation}`, plainId, generation);
  return {
    getString: (key) => file.getString(key),
    getBoolean: (key) => file.getBoolean(key),
    set: (key, value) => file.set(key, value),
    remove: (key) => void file.remove(key),
    clear: () => file.clearAll(),
    keys: () => file.getAllKeys(),
    contains: (key) => file.contains(key),
  };
}

function openEncrypted(id: string, plainId: string | undefined, generation: number): MMKV {
  const keyName = `${id}.key`;
  // The keystore may go on refusing the service of a former generation.
  const access = { ...KEY_ACCESS, ...(generation > 0 && { keychainService: id }) };
  const knownKey = SecureStore.getItem(keyName, access);
  if (knownKey) {
    // Emptied at the start that made the key, and free to be deleted since nobody opened it again.
    if (plainId && existsMMKV(plainId)) deleteMMKV(plainId);
    const file = createFile(id, knownKey);
    if (privateFolder) moveFromDocuments(file, id, knownKey);
    return file;
  }

  // Nobody can read a file whose key is gone: a backup of another phone, or a move cut short.
  if (existsMMKV(id)) deleteMMKV(id);
  const newKey = uuid.v4().replaceAll('-', '');
  const encrypted = createFile(id, newKey);
  const plain = plainId && existsMMKV(plainId) ? createMMKV({ id: plainId }) : undefined;
  if (plain) encrypted.importAllFrom(plain);
  // Last, so that a move cut short starts over.
  SecureStore.setItem(keyName, newKey, access);
  plain?.clearAll();
  return encrypted;
}

const createFile = (id: string, encryptionKey: string) =>
  createMMKV({
    id,
    encryptionKey,
    encryptionType: 'AES-256',
    ...(privateFolder && { path: privateFolder }),
  });

/** What earlier versions left in the other folder moves once; the next start deletes the empty file. */
function moveFromDocuments(file: MMKV, id: string, encryptionKey: string) {
  if (!existsMMKV(id)) return;
  if (file.getAllKeys().length > 0) return void deleteMMKV(id);
  const former = createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
  file.importAllFrom(former);
  former.clearAll();
}
