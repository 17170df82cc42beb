/*
 * Mounts the handler and follows the runtime's theme name while the stored value changes under it.
 * An empty storage and an unknown name both lead to `ind_dark`.
 */
import { act, render } from '@testing-library/react-native';
import { UnistylesRuntime } from 'react-native-unistyles';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { keyValueStore, setItemToStorage } from '@/config/storage/keyValueStorage';
import { ThemeSwitchHandler } from './ThemeSwitchHandler';

it('shows the stored theme, whoever stores it, and stores none itself', () => {
  render(<ThemeSwitchHandler />);
  expect(UnistylesRuntime.themeName).toBe('ind_dark');
  // The default is used without being written back.
  expect(keyValueStore.getString(STORAGE_KEYS.THEME)).toBeUndefined();

  act(() => setItemToStorage(STORAGE_KEYS.THEME, 'ind_light'));
  expect(UnistylesRuntime.themeName).toBe('ind_light');

  // A theme that this version does not have.
  act(() => setItemToStorage(STORAGE_KEYS.THEME, 'dark'));
  expect(UnistylesRuntime.themeName).toBe('ind_dark');
});
