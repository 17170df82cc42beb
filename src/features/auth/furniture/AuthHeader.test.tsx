/*
 * Checks where the header's close button leads when the login is the first screen of the stack. It
 * mounts real navigators on the app's navigationRef and reads the resulting route from that ref.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import '@/config/texts/i18n';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { AuthHeader } from './AuthHeader';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * Home is deliberately not the first tab. Opening Main without naming a screen would land on
 * WEBVIEW, so the test passes only if the header asks for Home explicitly.
 */
const MainTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="WEBVIEW">{() => null}</Tabs.Screen>
    <Tabs.Screen name="Home">{() => null}</Tabs.Screen>
  </Tabs.Navigator>
);

it('closes to the home screen when nothing lies below', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="LogIn">
        <Stack.Screen name="Main" component={MainTabs} />
        <Stack.Screen name="LogIn">{() => <AuthHeader type="LOGIN" />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByTestId('header-cancel-btn/iconButton'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});
