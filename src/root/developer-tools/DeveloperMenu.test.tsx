/*
 * Presses through the real menu with storage in place and records, at the moment of the restart,
 * whether a login is still stored.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';
import { logIn } from '@/data/api/testing/scriptedServer';
import { appControl } from '@/platform/app-control';
import { showSystemAlert } from '@/platform/system-alert';
import { DeveloperMenu } from './DeveloperMenu';

jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));
jest.mock('@/platform/system-alert', () => ({ showSystemAlert: jest.fn() }));

it.each([
  ['takes the login along when only a tool changes', 'networkLogger', true],
  [
    'ends the login before another environment could get its token',
    'environment-ind_testnet',
    false,
  ],
])('%s', (_name, choice, staysLoggedIn) => {
  logIn();
  const loginAtRestart = jest.fn();
  // Storage is read inside the fake restart, not afterwards. A logout that came only after the
  // restart would fail the second case.
  jest
    .spyOn(appControl, 'restart')
    .mockImplementation(() => loginAtRestart(getItemFromStorage(STORAGE_KEYS.AUTH, '') !== ''));
  // Confirms at once by pressing the last button, which is OK in the alert that Apply opens.
  jest
    .mocked(showSystemAlert)
    .mockImplementation((_title, _message, buttons) => buttons?.at(-1)?.onPress?.());

  render(<DeveloperMenu visible onClose={() => {}} />);
  fireEvent.press(screen.getByTestId(choice));
  fireEvent.press(screen.getByTestId('applyButton/button'));
  // Comparing the whole call list also proves that there was exactly one restart.
  expect(loginAtRestart.mock.calls).toEqual([[staysLoggedIn]]);
});
