import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { enableFreeze } from 'react-native-screens';
import { firebaseKeyMarkets } from '@/config/environment/environment';
import { useWebView, WebViewProvider } from '@/shell/bridge/mainWebView';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useRemoteConfigStore } from '@/shell/services/remote-config/remoteConfigStore';
import { MainBottomTabNavigator } from './BottomTabs';

const sent: string[] = [];
let mockWebView: ReturnType<typeof useWebView>;

jest.mock('@/features/home/HomeTab', () => ({ HomeTab: () => null }));
// Jest lifts this call above the imports and lets its factory name outer variables only if they
// begin with "mock", in any case. MockHost is read when the component draws, not when the factory
// runs.
jest.mock('@/features/web-host/VantuWebView', () => ({ VantuWebView: () => <MockHost /> }));

function MockHost() {
  mockWebView = useWebView();
  // React empties this ref when the host is unmounted or suspended. A frozen web view would
  // therefore leave nothing to call, and sent would stay empty.
  useImperativeHandle(mockWebView, () => ({ injectJavaScript: (script) => sent.push(script) }), []);
  return null;
}

const setMarkets = (value: 'true' | 'false') =>
  useRemoteConfigStore.getState().actions.setRemoteConfig({ [firebaseKeyMarkets]: value });

function open() {
  render(
    <WebViewProvider>
      <NavigationContainer ref={navigationRef}>
        <MainBottomTabNavigator />
      </NavigationContainer>
    </WebViewProvider>,
  );
}

it('keeps the page within reach while a native tab is in front', async () => {
  enableFreeze(true);
  setMarkets('false');
  open();
  expect(navigationRef.getCurrentRoute()?.name).toBe('WEBVIEW');
  await act(async () => navigationRef.navigate('Home'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  // A hidden screen is frozen by a timer.
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  mockWebView.current?.injectJavaScript('logout');
  expect(sent).toEqual(['logout']);
});

it('has the markets as soon as they are switched on, and keeps them for whoever is there', async () => {
  const tabs = () => navigationRef.getRootState()?.routeNames;
  setMarkets('false');
  open();
  expect(tabs()).not.toContain('Markets');
  await act(async () => setMarkets('true'));
  expect(tabs()).toContain('Markets');
  await act(async () => setMarkets('false'));
  expect(tabs()).toContain('Markets');
  // The second half needs a new navigator, because hasMarkets takes its first value from the store
  // on mounting.
  screen.unmount();

  setMarkets('true');
  open();
  await act(async () => setMarkets('false'));
  expect(tabs()).toContain('Markets');
});
