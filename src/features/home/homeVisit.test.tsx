/*
 * Runs the hooks of a home visit together in a real tab navigator, with a web view that merely
 * writes down what it is told. `open` empties the record and mounts the app; `finishLoading` and
 * `wait` then move the loading flag and the fake clock forward. The tests compare the record, the
 * navigation state and the stored user after each step.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  useRoute,
} from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { setItemToStorage } from '@/config/storage/keyValueStorage';
import { base } from '@/config/web-app/links';
import { initAuthTokenMap } from '@/data/api/session/authTokenMap';
import { useUserStore } from '@/data/api/session/userStore';
import { ApiProviders, logIn, scriptedServer } from '@/data/api/testing/scriptedServer';
import { toastCards } from '@/design-system/toasts/useToast';
import { useWebView, WebViewProvider } from '@/shell/bridge/mainWebView';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useHomeVisit } from './useHomeVisit';
import { useLinkedPage } from './useLinkedPage';
import { useStoredUser } from './useStoredUser';

const Tabs = createBottomTabNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const PAGE = `${base}/offers`;
/**
 * Holds messages in the order of their arrival: a fixed text for a cleared history, the bare route
 * for an injected script. `open` has to run before anything is recorded.
 */
let told: (string | undefined)[];

/**
 * Fills the shared ref while rendering, and so before the effects of `Home` run and look for a web
 * view.
 */
function WebView() {
  useWebView().current = {
    clearHistory: () => told.push('history cleared'),
    injectJavaScript: (script) => told.push(/"route":"(.*?)"/.exec(script)?.[1]),
  };
  return null;
}

/**
 * Reads the link from the route's params at each render, so once a hook has cleared the param the
 * others see it gone.
 */
function Home() {
  const appUrl = (useRoute().params as { appUrl?: string } | undefined)?.appUrl;
  useHomeVisit(appUrl);
  useLinkedPage(appUrl);
  useStoredUser();
  return null;
}

function open(appUrl?: string) {
  told = [];
  render(
    <ApiProviders>
      <WebViewProvider>
        <WebView />
        <NavigationContainer ref={container}>
          <Tabs.Navigator>
            <Tabs.Screen name="Home" component={Home} initialParams={{ appUrl }} />
            <Tabs.Screen name="WEBVIEW" component={WebView} />
          </Tabs.Navigator>
        </NavigationContainer>
      </WebViewProvider>
    </ApiProviders>,
  );
}
/**
 * Inside `act`, so effects that wait for the flag have run before the next expectation.
 */
const finishLoading = () =>
  act(() => useWebViewStore.getState().actions.setIsWebViewLoading(false));
/**
 * The asynchronous advance also lets promises settle between timers.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// The store outlives a single test, so the loading flag has to be raised again before each.
beforeEach(() => {
  jest.useFakeTimers();
  useWebViewStore.getState().actions.setIsWebViewLoading(true);
});
afterEach(() => jest.useRealTimers());

it('parks the web application at each visit, and takes toasts down when left', () => {
  const dismiss = jest.spyOn(toastCards, 'dismiss').mockReturnValue();
  open();
  expect(told).toEqual(['history cleared', '/loader']);
  act(() => container.navigate('WEBVIEW'));
  expect(dismiss).toHaveBeenCalledTimes(1);
  act(() => container.navigate('Home'));
  // The second visit repeats the whole pair, though the screen had been mounted all along.
  expect(told).toEqual(['history cleared', '/loader', 'history cleared', '/loader']);
});

it('opens the page of a link once the web application has loaded, and then forgets it', async () => {
  open(PAGE);
  // No '/loader' this time: with a link to open, the web application is not parked.
  expect(told).toEqual(['history cleared']);
  finishLoading();
  expect(told.at(-1)).toBe('/offers');
  await wait(1000);
  expect(container.getState()?.routes[0]?.params).toEqual({ appUrl: null });
});

it('ignores links to the login while somebody is logged in', async () => {
  logIn();
  open(`${base}/login`);
  finishLoading();
  await wait(1000);
  // Neither the login page nor the loader was asked for, even after loading had finished.
  expect(told).toEqual(['history cleared']);
  expect(container.getCurrentRoute()?.name).toBe('Home');
});

it('takes the user from the profile with the main account, but not back after the login has ended', async () => {
  const profile = { id: 4711, email: 'a@b.test' };
  scriptedServer({ 'GET /v2/profile': { result: profile } });
  setItemToStorage(STORAGE_KEYS.AUTH, 'token');
  setItemToStorage(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, 'main');
  // Follows the two writes to storage and precedes `open`, so the first render already has both
  // tokens.
  initAuthTokenMap();
  open();
  // The token of the main account comes from storage; the profile's answer has no such field.
  const user = { ...profile, main_account: { token: 'main' } };
  await waitFor(() => expect(useUserStore.getState().user).toEqual(user));

  act(() => setItemToStorage(STORAGE_KEYS.AUTH, ''));
  // Leaves time for the profile fetched before to bring the user back, which must not happen.
  await wait(100);
  expect(useUserStore.getState().user).toEqual({});
});
