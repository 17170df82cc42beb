import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { UnistylesRuntime } from 'react-native-unistyles';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { indiaDark, indiaLight } from '@/design-system/theme/colorTree';
import { SystemBars } from '@/platform/system-bars';
import { scriptDevice } from '@/platform/testing/scriptedDevice';
import { StatusBarWrapper } from './StatusBarWrapper';
import { useAppStateWithFocusEffect } from './useAppStateWithFocusEffect';
import { useInteractionEffect } from './useFocusInteraction';

it.each([
  ['stays', 100, ['focused', 'blurred']],
  ['goes before the screen stands still', 0, ['blurred']],
])('tells of a visit that %s', async (_name, waitMs, expected) => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const visit = {
    onFocused: () => calls.push('focused'),
    onBlurred: () => calls.push('blurred'),
  };
  const { unmount, result } = renderHook(() => useInteractionEffect(visit));
  expect(result.current).toBe(false);
  if (waitMs) await act(() => jest.advanceTimersByTimeAsync(waitMs));
  unmount();
  await jest.advanceTimersByTimeAsync(100);
  expect(calls).toEqual(expected);
  jest.useRealTimers();
});

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const states: string[] = [];
const record = (state: string) => states.push(state);
const Nothing = () => null;
function Follower() {
  useAppStateWithFocusEffect(record);
  return null;
}

it('follows the return to the client only while its screen is in front', () => {
  const device = scriptDevice();
  states.length = 0;
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={Follower} />
        <Stack.Screen name="Second" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => device.setAppState('background'));
  act(() => device.setAppState('active'));
  act(() => container.navigate('Second'));
  act(() => device.setAppState('active'));
  expect(states).toEqual(['active', 'active']);
  device.restore();
});

it('paints both edges like the screen between them, with icons that can be seen', () => {
  const { toJSON, UNSAFE_getByType: get } = render(<StatusBarWrapper>{null}</StatusBarWrapper>);
  const edges = () => {
    const root = toJSON();
    const areas = root && 'children' in root ? (root.children ?? []) : [];
    return areas.map((area) =>
      typeof area === 'object' ? StyleSheet.flatten(area.props.style).backgroundColor : area,
    );
  };
  const show = (screen: string) =>
    act(() => useDeviceDetailsStore.getState().setActiveScreenName(screen));

  show('Markets');
  expect(edges()).toEqual([indiaDark.main.bg.subSurface, indiaDark.main.bg.primary]);
  show('LogIn');
  expect(edges()).toEqual([indiaDark.main.bg.surfaceAlt, indiaDark.main.bg.surfaceAlt]);
  expect(get(SystemBars).props.style).toBe('light');

  act(() => UnistylesRuntime.setTheme('ind_light'));
  show('Home');
  expect(edges()).toEqual([indiaLight.main.bg.surface, indiaLight.main.bg.primary]);
  expect(get(SystemBars).props.style).toBe('dark');
});
