/*
 * Saves a snapshot and restores it on a stub of the root navigation, to show that a link's target
 * is dropped from the parameters of the tabs and that the snapshot is spent by one use.
 */
import type { NavigationState } from '@react-navigation/native';
import { resetNavigationSnapshot, saveNavigationSnapshot } from './navigationSnapshot';
import { webViewObjects } from './webViewObjects';

const stateWith = (params: object | undefined) =>
  ({
    index: 1,
    routes: [
      { key: 'm', name: 'Main', params, state: { index: 0 } },
      { key: 'p', name: 'Profile', params: { initial: true } },
    ],
  }) as unknown as NavigationState;

it.each([
  ['a link has opened the tabs', { initial: true, screen: 'WEBVIEW' }, undefined],
  ['the tabs were opened otherwise', { initial: false, a: 1 }, { initial: false, a: 1 }],
])('brings the user back once when %s', (_name, params, restoredParams) => {
  const resetRoot = jest.fn();
  const navigation = { getRootState: () => stateWith(params), resetRoot };
  saveNavigationSnapshot(navigation);
  resetNavigationSnapshot(navigation);
  // Only the immediate reset has happened by now; the one put off by setTimeout is not waited for.
  expect(resetRoot).toHaveBeenCalledWith(stateWith(restoredParams));
  expect(webViewObjects.snapShot).toBeUndefined();
});
