/*
 * Checks how remote values get into the store, how they outlast a restart and what the two readers
 * make of them. Each expectation is a pair, first the plain function, then the hook. A restart is
 * imitated by writing a text to storage and letting the store read it again.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { firebaseKeyMarkets } from '@/config/environment/environment';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage, setItemToStorage } from '@/config/storage/keyValueStorage';
import { renderWithApi } from '@/data/api/testing/scriptedServer';
import { remoteConfig } from '@/platform/remote-config';
import { useFirebaseRemoteConfig } from './FirebaseRemoteConfig';
import {
  isEnableNativeMarketsScreen,
  useIsEnableNativeMarketsScreen,
  useRemoteConfigStore,
} from './remoteConfigStore';

/** What code outside of components reads, then what components read. */
const answers = () => [
  isEnableNativeMarketsScreen(),
  renderHook(useIsEnableNativeMarketsScreen).result.current,
];
const store = (text: string) => {
  setItemToStorage(STORAGE_KEYS.REMOTE_CONFIG, text);
  return useRemoteConfigStore.persist.rehydrate();
};

// The store is shared by the whole file, so each test has to leave the defaults behind.
afterEach(() => useRemoteConfigStore.setState(useRemoteConfigStore.getInitialState()));

it('takes what the server sets, and keeps it for the next start', async () => {
  jest
    .spyOn(remoteConfig, 'fetchRemoteValues')
    .mockResolvedValueOnce({ [firebaseKeyMarkets]: 'false' });
  expect(answers()).toEqual([true, true]);
  renderWithApi(useFirebaseRemoteConfig);
  await waitFor(() => expect(answers()).toEqual([false, false]));

  const { values } = useRemoteConfigStore.getState();
  const stored = getItemFromStorage(STORAGE_KEYS.REMOTE_CONFIG, '') ?? '';
  // The actions are not stored, as functions have no place in JSON. Version 0 is what persist
  // writes when none is set.
  expect(JSON.parse(stored)).toEqual({ state: { values }, version: 0 });
});

// 'TRUE' is not 'true', so it turns the screen off. An empty set of values leaves the default in
// place, which turns it on.
it.each([
  ['the exact text alone', { [firebaseKeyMarkets]: 'TRUE' }, [false, false]],
  ['nothing about the screen', {}, [true, true]],
])('reads %s', async (_name, values, expected) => {
  await store(JSON.stringify({ state: { values }, version: 0 }));
  expect(answers()).toEqual(expected);
});

// Nothing at all, a text that is not JSON, and valid JSON without usable values.
it.each(['', 'broken', '{"state":{"values":null},"version":0}'])(
  'keeps the defaults when "%s" is stored',
  async (text) => {
    await store(text);
    expect(answers()).toEqual([true, true]);
  },
);
