/*
 * Runs the storage hook against the real key-value store under one key, comparing what it returns
 * with the text that is stored. Covered are the reading of envelopes, the sharing of a key between
 * hooks, and the writes caused by changed arguments.
 */
import { act, renderHook } from '@testing-library/react-native';
import { keyValueStore, setItemToStorage } from '@/config/storage/keyValueStorage';
import { useLocalStorage } from './useLocalStorage';

const KEY = 'vantu/test';
const storedText = () => keyValueStore.getString(KEY);
const render = (defaultValue: string, overrideValue?: string) =>
  renderHook((inputs: [string, string?]) => useLocalStorage(KEY, ...inputs), {
    initialProps: [defaultValue, overrideValue],
  });

// All cases share one key, so an entry left behind would change what the next one reads.
afterEach(() => keyValueStore.remove(KEY));

// Version 0 is below the current 1, so the override wins if given. A missing version becomes NaN,
// which is never smaller, so "a" stands. The text "dark" fails to parse and counts as nothing
// stored.
it.each([
  ['nothing stored', undefined, 'new', 'default'],
  ['the current version', '{"value":"a","version":1}', 'new', 'a'],
  ['an older version', '{"value":"a","version":0}', 'new', 'new'],
  ['an older version without an override', '{"value":"a","version":0}', undefined, 'a'],
  ['no version', '{"value":"a"}', 'new', 'a'],
  ['a text that is no envelope', 'dark', 'new', 'default'],
])('reads %s and writes nothing at mount', (_name, text, override, expected) => {
  if (text) keyValueStore.set(KEY, text);
  const { result } = render('default', override);
  expect(result.current[0]).toBe(expected);
  expect(storedText()).toBe(text);
});

it('follows every writer of the key', () => {
  const first = render('default').result;
  const second = render('default').result;

  // Nothing is stored yet, so the updater receives the default and writes "default+1".
  act(() => first.current[1]((previous) => `${previous}+1`));
  expect([first.current[0], second.current[0]]).toEqual(['default+1', 'default+1']);
  act(() => setItemToStorage(KEY, 'elsewhere'));
  expect([first.current[0], second.current[0]]).toEqual(['elsewhere', 'elsewhere']);
  act(() => second.current[2]());
  expect([first.current[0], second.current[0]]).toEqual(['default', 'default']);
});

it('stores an override that changes, and a default that replaces the stored one', () => {
  // The override "x" present at mount is not stored; only the change to "y" writes.
  const { result, rerender } = render('light', 'x');
  rerender(['light', 'y']);
  expect(result.current[0]).toBe('y');
  // Storing "light" makes the value equal the old default, which is the condition for the new
  // default "dark" to replace it. The override stays "y", so its branch is skipped.
  act(() => result.current[1]('light'));
  rerender(['dark', 'y']);
  expect(storedText()).toBe('{"value":"dark","version":1}');
});
