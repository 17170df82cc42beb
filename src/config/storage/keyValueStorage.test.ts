/*
 * Pins down what the key-value storage leaves in the store as well as what it returns. Most cases
 * put a raw text under one shared key, read it through `getItemFromStorage` and then look at the
 * raw text again, because a read may rewrite an older envelope. The others go through the writer
 * or the persistor first.
 */
import {
  createKeyValuePersistor,
  getItemFromStorage,
  keyValueStore,
  setItemToStorage,
} from './keyValueStorage';

const KEY = 'vantu/test';

// All cases share one key. Without this, the row for nothing stored would find the envelope that
// the test before it wrote and read 'en'.
beforeEach(() => keyValueStore.clear());

// The comparison is by exact text, so a renamed field, another field order or a raised version
// number fails here.
it('writes the envelope that other versions read', () => {
  setItemToStorage(KEY, 'en');
  expect(keyValueStore.getString(KEY)).toBe('{"value":"en","version":1}');
});

// The columns are the stored text, the value read, and the text left behind. Version "0" becomes
// the number 0, which is below 1, so the entry is rewritten with a numeric 1. Version "x" becomes
// NaN, which is not below 1, so it counts as current and stays. A list passes the object check but
// has neither value nor version, so it reads as the default and is not overwritten.
it.each([
  ['nothing', undefined, 'default', undefined],
  ['an empty text', '', 'default', ''],
  ['a current envelope', '{"value":"en","version":1}', 'en', '{"value":"en","version":1}'],
  ['a newer envelope', '{"value":5,"version":2}', 5, '{"value":5,"version":2}'],
  ['an envelope without a value', '{"version":1}', undefined, '{"version":1}'],
  ['an older envelope', '{"value":5,"version":0}', 5, '{"value":5,"version":1}'],
  ['an older version as a text', '{"value":5,"version":"0"}', 5, '{"value":5,"version":1}'],
  ['a version that is no number', '{"value":5,"version":"x"}', 5, '{"value":5,"version":"x"}'],
  ['an envelope without a version', '{"value":5}', 5, '{"value":5,"version":1}'],
  ['a record without an envelope', '{"theme":"dark"}', 'default', '{"theme":"dark"}'],
  ['a list', '[1,2]', 'default', '[1,2]'],
  ['a bare JSON text', '"abc"', 'default', '"abc"'],
  ['a bare null', 'null', 'default', 'null'],
  ['no JSON', 'abc', 'default', 'abc'],
])('reads %s', (_name, stored, expected, storedAfterwards) => {
  // An undefined text leaves the key missing, which differs from storing an empty one: both read
  // as the default, but the last column tells them apart.
  if (stored !== undefined) keyValueStore.set(KEY, stored);
  expect(getItemFromStorage<unknown>(KEY, 'default')).toBe(expected);
  expect(keyValueStore.getString(KEY)).toBe(storedAfterwards);
});

// Null counts as a passed migration value, since only undefined means that there is none. Version
// 0 is therefore replaced by null, while version 1 returns its 5 before the migration value is
// looked at.
it.each([
  ['an older value', '{"value":5,"version":0}', null, '{"value":null,"version":1}'],
  ['but not a current one', '{"value":5,"version":1}', 5, '{"value":5,"version":1}'],
])('puts the migration value in place of %s', (_name, stored, expected, storedAfterwards) => {
  keyValueStore.set(KEY, stored);
  expect(getItemFromStorage<unknown>(KEY, 'default', null)).toBe(expected);
  expect(keyValueStore.getString(KEY)).toBe(storedAfterwards);
});

it('gives persisted state stores an empty text when nothing is stored', () => {
  const persistor = createKeyValuePersistor();
  expect(persistor.getItem(KEY)).toBe('');
  // The state is itself JSON, but it is stored as a string inside the envelope. Reading parses
  // only the envelope, so the text comes back unparsed.
  persistor.setItem(KEY, '{"state":1}');
  expect(persistor.getItem(KEY)).toBe('{"state":1}');
});
