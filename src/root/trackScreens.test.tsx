/*
 * Runs trackScreens in a real container with tabs nested in a stack, and reads the result from the
 * device store. It covers the first screen, a change of tab, a change of parameters alone and a
 * move to another stack screen.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { trackScreens } from './trackScreens';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Nothing = () => null;
const MainTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="WEBVIEW" component={Nothing} />
    <Tabs.Screen name="Home" component={Nothing} />
  </Tabs.Navigator>
);

it('notes the innermost screen, and nothing while it stays the same', () => {
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled {...trackScreens()}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={MainTabs} />
        <Stack.Screen name="Account" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Earlier screens followed by the current one, so a single list shows the whole path.
  const noted = () => {
    const { activeScreen, screenHistory } = useDeviceDetailsStore.getState();
    return [...screenHistory, activeScreen];
  };
  // Noted by onReady, as no navigation has happened yet.
  expect(noted()).toEqual(['WEBVIEW']);
  act(() => navigationRef.navigate('Home'));
  // The parameters change the navigation state but not the screen's name, so no second "Home" is
  // noted.
  act(() => navigationRef.navigate('Home', { appUrl: 'x' }));
  act(() => navigationRef.navigate('Account'));
  expect(noted()).toEqual(['WEBVIEW', 'Home', 'Account']);
});
