/*
 * Follows the root view through background, active and background again, with a scripted app state
 * and a one-line text in place of the client.
 */
import { act, render, screen } from '@testing-library/react-native';
import { appState } from '@/platform/app-state';
import type { AppStateName } from '@/platform/app-state/contract';
import { HeadlessCheck } from './HeadlessCheck';

jest.mock('@/platform/window', () => ({
  appWindow: { width: 390, height: 844, pixelRatio: 3, platform: 'ios' },
}));
// The factory fetches Text itself, since it runs before the imports of this module are ready.
jest.mock('./App', () => {
  const { Text } = jest.requireActual('react-native');
  return { App: () => <Text>The client</Text> };
});

it('draws nothing on iOS until somebody opens the client, and stays from then on', () => {
  jest.spyOn(appState, 'current').mockReturnValue('background');
  const listeners = new Set<(state: AppStateName) => void>();
  jest.spyOn(appState, 'subscribe').mockImplementation((onChange) => {
    listeners.add(onChange);
    // Once opened, the component unsubscribes, so the last report of the background reaches no
    // listener and the client stays drawn.
    return () => listeners.delete(onChange);
  });
  const report = (state: AppStateName) =>
    act(() => {
      for (const listener of listeners) listener(state);
    });

  render(<HeadlessCheck />);
  report('background');
  expect(screen.queryByText('The client')).toBeNull();
  report('active');
  expect(screen.getByText('The client')).toBeTruthy();
  report('background');
  expect(screen.getByText('The client')).toBeTruthy();
});
