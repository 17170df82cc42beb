/*
 * Covers the three parts of the update prompt: the launch count in storage, the version check
 * against a faked application store, and the comparison of versions.
 */
import { act, renderHook } from '@testing-library/react-native';
import { clearStorage } from '@/config/storage/keyValueStorage';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { appStore } from '@/platform/app-store';
import { countLaunch, updateTaken } from './countLaunch';
import { isOlderVersion } from './isOlderVersion';
import { useVersionCheck } from './useVersionCheck';

it('prompts at every sixth launch, and after three prompts only once the user has updated', () => {
  clearStorage();
  // Gives the positions, counted from 1, of the launches that prompt.
  const promptsIn = (launches: number) =>
    Array.from({ length: launches }, countLaunch).flatMap((isDue, index) =>
      isDue ? index + 1 : [],
    );
  // Five launches raise the count from 0 to 5, the sixth prompts and sets it back to 0. After the
  // third prompt the count goes on rising.
  expect(promptsIn(40)).toEqual([6, 12, 18]);
  updateTaken();
  // The count stands at 22 by now, so the very next launch prompts.
  expect(promptsIn(7)).toEqual([1, 7]);
});

it.each([
  ['a newer version', async () => '1.10.0', true],
  ['the same version', async () => '1.9.0', false],
  ['an unreadable one', async () => 'Varies with device', false],
  ['no answer', () => Promise.reject(new Error('offline')), false],
])('an application store with %s', async (_name, readLatestVersion, isUpdateThere) => {
  Object.assign(appStore, { installedVersion: '1.9.0', readLatestVersion });
  useDeviceDetailsStore.setState({ showAppUpdatePopup: false });
  renderHook(useVersionCheck);
  // Lets the pending answer of the store arrive before the state is read.
  await act(async () => {});
  expect(useDeviceDetailsStore.getState()).toMatchObject({
    packageVersion: '1.9.0',
    showAppUpdatePopup: isUpdateThere,
  });
});

it.each([
  ['2.0.0', '1.10.9', false],
  ['1.2.10', '1.2.9', false],
  ['2.0.0-beta.1', '2.0.0', true],
  ['2.0.0', '2.0.0-beta.1', false],
])('%s is older than %s: %s', (version, latest, expected) => {
  expect(isOlderVersion(version, latest)).toBe(expected);
});
