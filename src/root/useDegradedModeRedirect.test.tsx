/*
 * Drives the hook through one change of the application status and checks which screen it opens.
 * Both navigation hooks are replaced by stubs that write into one list, so a case names its target
 * without regard to which of the two was called. The stores and the stamp are real and outlive a
 * case, which makes the order of the cases matter.
 */
import { act, renderHook } from '@testing-library/react-native';
import { routes } from '@/config/web-app/routes';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { KeyType, setGlobalStaticStorage } from '@/shell/bridge/globalStaticStorage';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useDegradedModeRedirect } from './useDegradedModeRedirect';

const mockOpened: string[] = [];
jest.mock('@/shell/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ navigate: (screen: string) => mockOpened.push(screen) }),
}));
jest.mock('@/shell/navigation/useCustomNavigation', () => ({
  useCustomNavigation: () => ({
    customNavigate: ({ route }: { route: string }) => mockOpened.push(route),
  }),
}));

const setStatus = (appStatus: string) => act(() => useSettingsSlice.setState({ appStatus }));
const { positions } = routes.account;

it.each([
  // First, because the stamp of a loading is never taken back.
  ['before the web application has loaded', undefined, '', positions],
  ['5 seconds after it has loaded', 5000, '', positions],
  ['later', 5001, '', 'DegradedModeNotifyScreen'],
  ['later, over a trade page', 60_000, `${routes.futures.trade}/BTC`, positions],
])('under heavy load %s', (_name, loadedMsAgo, uri, target) => {
  // Stops the clock for Date.now() too, so that exactly 5000 ms still count as just loaded and
  // 5001 do not, however long rendering takes.
  jest.useFakeTimers();
  mockOpened.length = 0;
  if (loadedMsAgo) {
    setGlobalStaticStorage(KeyType.WEBVIEW_LOAD_COMPLETE, Date.now() - loadedMsAgo);
  }
  useWebViewStore.getState().actions.setUri(uri);
  setStatus('live');
  renderHook(useDegradedModeRedirect);
  expect(mockOpened).toEqual([]);

  setStatus('degraded_mode');
  expect(mockOpened).toEqual([target]);
  jest.useRealTimers();
});
