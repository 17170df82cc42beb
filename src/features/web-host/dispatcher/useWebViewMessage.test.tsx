import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { appEventBus } from '@/config/names/appEventBus';
import { ApiProviders, scriptedServer } from '@/data/api/testing/scriptedServer';
import { smsCodes } from '@/platform/sms-codes';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { navigationRef } from '@/shell/navigation/navigationRef';
import * as degradedMode from '@/shell/status/degraded-mode/useIsDegradedMode';
import { posted } from './testing/scriptedHost';
import { useWebViewMessage } from './useWebViewMessage';

jest.mock('@/shell/status/degraded-mode/useIsDegradedMode', () => ({
  useIsDegradedMode: jest.fn(),
}));

const Tabs = createBottomTabNavigator();
const Nothing = () => null;
const webViewRef = {
  current: { injectJavaScript: (script: string) => void sent.push(messageIn(script)) },
};
const messageIn = (script: string) => {
  const { name, data } = JSON.parse(/postMessage\((.*), '\*'\)/.exec(script)?.[1] ?? '').payload;
  return [name, data];
};

let sent: unknown[];
let onMessage: ReturnType<typeof useWebViewMessage>;
const post = (name: string, payload?: unknown) => act(() => onMessage(posted(name, payload)));

function WebView() {
  onMessage = useWebViewMessage({
    webViewRef,
    handleHistoryChange: () => {},
    onAppLoadedMessage: () => {},
    onPageSeen: () => {},
  });
  return null;
}

function open({ isDegraded = false } = {}) {
  sent = [];
  jest.mocked(degradedMode.useIsDegradedMode).mockReturnValue(isDegraded);
  useWebViewStore.setState({ isOnWebApplication: true });
  render(
    <ApiProviders>
      <NavigationContainer ref={navigationRef}>
        <Tabs.Navigator initialRouteName="WEBVIEW">
          <Tabs.Screen name="Home" component={Nothing} />
          <Tabs.Screen name="WEBVIEW" component={WebView} />
        </Tabs.Navigator>
      </NavigationContainer>
    </ApiProviders>,
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps the page in the theme of the client', async () => {
  open();
  const dark = ['NATIVE_THEME_SET', { theme: 'indian_dark' }];
  const light = ['NATIVE_THEME_SET', { theme: 'indian_light' }];
  expect(sent).toEqual([dark, dark]);

  await post('THEME_CHANGE', { theme: 'indian_light' });
  await post('THEME_CHANGE', { theme: 'indian_light' });
  expect(sent.slice(2)).toEqual([light]);

  act(() => navigationRef.navigate('Home'));
  act(() => navigationRef.navigate('WEBVIEW'));
  expect(sent.slice(3)).toEqual([light]);

  // It was still loading, or has been loaded anew.
  act(useWebViewStore.getState().actions.pageIsReady);
  expect(sent.slice(4)).toEqual([light]);
});

it('passes on what native screens change, and codes out of text messages once', async () => {
  open();
  sent = [];
  let receive = (_text: string) => {};
  jest.spyOn(smsCodes, 'listen').mockImplementation((onText) => {
    receive = onText;
    return () => {};
  });
  act(() => appEventBus.emit('user-profile-update', { isTradePreference: true }));
  act(() => appEventBus.emit('clear-cache'));
  await post('FETCH_OTP_FROM_SMS');
  act(() => receive('Your code is 123456'));
  act(() => receive('Your code is 123456'));
  expect(sent).toEqual([
    ['USER_PROFILE_UPDATE', { isTradePreference: true }],
    ['CLEAR_CACHE', {}],
    ['MOBILE_OTP_RECEIVED', { otp: '123456' }],
  ]);
});

it.each([
  ['once after a burst of orders while the live feed is down', true, 1],
  ['not at all while it works', false, 0],
])('reads positions %s', async (_name, isDegraded, expected) => {
  const server = scriptedServer();
  open({ isDegraded });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  const before = server.requestsTo('GET /v2/positions/margined').length;
  for (let order = 0; order < 10; order += 1) await post('UPDATE_ORDER_POSITION');
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(server.requestsTo('GET /v2/positions/margined')).toHaveLength(before + expected);
});
