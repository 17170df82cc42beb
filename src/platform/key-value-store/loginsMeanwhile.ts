import { createMMKV, existsMMKV } from 'react-native-mmkv';
import type { KeyValueEntries, KeyValueStoreOptions } from './contract';

/** Lies in the clear: who has logged in last while the keystore failed. Empty after their logout. */
const RECORD = 'client-store.meanwhile';
const USER = 'user';

/** For a run without the keystore, whose file still holds the login from before. */
export const withNotedLogins = (
  entries: KeyValueEntries,
  { userKey }: KeyValueStoreOptions,
): KeyValueEntries => ({
  ...entries,
  set(key, value) {
    entries.set(key, value);
    if (key === userKey) note(value);
  },
  remove(key) {
    if (key === userKey && entries.contains(key)) note('');
    entries.remove(key);
  },
});

function note(user: string | boolean) {
  try {
    createMMKV({ id: RECORD }).set(USER, user);
  } catch {
    // The disk is full.
  }
}

/** Nobody may find the login of another user, nor one that they have ended since. */
export function forgetOvertakenLogin(
  entries: KeyValueEntries,
  { tokenKeys, userKey }: KeyValueStoreOptions,
) {
  if (!existsMMKV(RECORD)) return;
  const record = createMMKV({ id: RECORD });
  const lastUser = record.getString(USER);
  if (lastUser === undefined) return;
  if (lastUser !== entries.getString(userKey)) for (const key of tokenKeys) entries.remove(key);
  record.remove(USER);
}
