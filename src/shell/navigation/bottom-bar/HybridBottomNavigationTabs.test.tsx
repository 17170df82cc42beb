/*
 * Mounts the bottom bar on two native screens of a real tab navigator, presses its tabs, and
 * checks two results: the routes sent to the page and the screen in front. The screen is read
 * twice, at once and after 100 ms of fake time, because the web view comes forward on a timer.
 * `open` fills the stores and empties `page` before it renders, so each case starts from a known
 * state.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { firebaseKeyMarkets } from '@/config/environment/environment';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useWebView, WebViewProvider } from '@/shell/bridge/mainWebView';
import { useRemoteConfigStore } from '@/shell/services/remote-config/remoteConfigStore';
import { navigationRef } from '../navigationRef';
import { HybridBottomNavigationTabs } from './HybridBottomNavigationTabs';

const Tabs = createBottomTabNavigator();
const Nothing = () => null;
let page: (string | undefined)[];

function WebView() {
  // Keeps just the route out of each injected script, so the tests don't depend on the rest of the
  // script.
  useWebView().current = {
    injectJavaScript: (script) => page.push(/"route":"(.*?)"/.exec(script)?.[1]),
  };
  return null;
}

function open({ on = 'Home', isMarketsNative = true }) {
  page = [];
  useRemoteConfigStore
    .getState()
    .actions.setRemoteConfig({ [firebaseKeyMarkets]: String(isMarketsNative) });
  // The press handler reads the active screen from this store and not from the navigator, so both
  // have to start on the same screen.
  useDeviceDetailsStore.getState().setActiveScreenName(on);
  // With `lazy`, a screen that has not been visited is not mounted. One bar exists at first, and
  // `getByTestId` finds a single match.
  render(
    <WebViewProvider>
      <WebView />
      <NavigationContainer ref={navigationRef}>
        <Tabs.Navigator initialRouteName={on} screenOptions={{ lazy: true }}>
          <Tabs.Screen name="Home" component={HybridBottomNavigationTabs} />
          <Tabs.Screen name="Markets" component={HybridBottomNavigationTabs} />
          <Tabs.Screen name="WEBVIEW" component={Nothing} />
        </Tabs.Navigator>
      </NavigationContainer>
    </WebViewProvider>,
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['a page', { tab: 'tabTrade' }, ['/trade'], 'Home', 'WEBVIEW'],
  [
    'markets of the page',
    { tab: 'tabMarkets', isMarketsNative: false },
    ['/futures/markets'],
    'Home',
    'WEBVIEW',
  ],
  ['native markets', { tab: 'tabMarkets' }, [], 'Markets', 'Markets'],
  ['home from markets', { tab: 'tabHome', on: 'Markets' }, [], 'Home', 'Home'],
  ['home from home', { tab: 'tabHome' }, [], 'Home', 'Home'],
])('opens %s', (_name, { tab, ...state }, told, atOnce, later) => {
  open(state);
  fireEvent.press(screen.getByTestId(tab));
  expect(page).toEqual(told);
  expect(navigationRef.getCurrentRoute()?.name).toBe(atOnce);
  // Lets the delay of `showWebView` run out. Until then a tab of the web application leaves the
  // former screen in front.
  act(() => jest.advanceTimersByTime(100));
  expect(navigationRef.getCurrentRoute()?.name).toBe(later);
});

it('follows the last of two quick taps', () => {
  open({});
  fireEvent.press(screen.getByTestId('tabTrade'));
  // The first tap has started the timer for the web view. This one navigates natively and clears
  // it, otherwise WEBVIEW would cover Markets after 100 ms.
  fireEvent.press(screen.getByTestId('tabMarkets'));
  act(() => jest.advanceTimersByTime(100));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Markets');
});
