/*
 * Checks the browser's store against the real `localStorage` and `sessionStorage`: where entries
 * are kept, that foreign ones are left alone, and when subscribers are called. Both storages are
 * emptied before each test.
 */
import { openKeyValueStore } from '@/platform/key-value-store';

const FOREIGN_KEY = 'theme-of-the-hosted-page';

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

it('keeps tokens for the tab only, everything else for good', () => {
  const store = openKeyValueStore({ tokenKeys: ['token'], userKey: 'user' });
  store.set('token', 'secret');
  store.set('theme', 'dark');
  store.set('asked', false);

  // Stands for closing the tab, which takes 'token' along because it is listed in `tokenKeys`.
  sessionStorage.clear();

  expect(store.getString('token')).toBeUndefined();
  expect(store.getString('theme')).toBe('dark');
  expect(store.getBoolean('asked')).toBe(false);
  // A stored `false` and a missing entry must stay distinct, though storage holds only texts.
  expect(store.getBoolean('never written')).toBeUndefined();
});

it('lists and clears its own entries, not those of the hosted page', () => {
  localStorage.setItem(FOREIGN_KEY, 'light');
  const store = openKeyValueStore({ tokenKeys: ['token'], userKey: 'user' });
  store.set('token', 'secret');
  store.set('theme', 'dark');

  expect(store.keys().sort()).toEqual(['theme', 'token']);
  store.clear();

  expect(store.keys()).toEqual([]);
  expect(localStorage.getItem(FOREIGN_KEY)).toBe('light');
});

it('tells the subscribers of a key of every change until they stop', () => {
  const store = openKeyValueStore({ tokenKeys: [], userKey: 'user' });
  const onTheme = jest.fn();
  const stop = store.subscribe('theme', onTheme);
  const stopAgain = store.subscribe('theme', onTheme);
  // Ends only the second subscription, although both were made with the same callback.
  stopAgain();

  store.set('theme', 'dark');
  store.set('language', 'it');
  store.remove('theme');
  store.clear();
  // One call each for setting, removing and clearing; the change of 'language' adds none.
  expect(onTheme).toHaveBeenCalledTimes(3);

  stop();
  store.set('theme', 'light');
  expect(onTheme).toHaveBeenCalledTimes(3);
});
