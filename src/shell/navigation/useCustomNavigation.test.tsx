/*
 * Runs `useCustomNavigation` inside real navigators and checks where each address leads. `open`
 * builds a stack of main tabs with two screens over it, and `Caller`, on the uppermost, hands the
 * hook's functions to the tests through `custom`. A fake web view writes what it is told into
 * `page`, so the tests can compare both the open screens and the order of calls to the page. Time
 * is faked, because the web view comes forward after a delay and the return from a login waits for
 * a frame.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { firebaseKeyMarkets } from '@/config/environment/environment';
import { absolute_base } from '@/config/web-app/links';
import { routes } from '@/config/web-app/routes';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import { links } from '@/platform/links';
import { type MainWebView, useWebView, WebViewProvider } from '@/shell/bridge/mainWebView';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useRemoteConfigStore } from '@/shell/services/remote-config/remoteConfigStore';
import { navigationRef } from './navigationRef';
import { useCustomNavigation } from './useCustomNavigation';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Nothing = () => null;

let custom: ReturnType<typeof useCustomNavigation>;
/** What the client did to the page, in order. */
let page: string[];

/** Two screens over the main tabs; the upper one uses the hook. */
function Caller() {
  // Assigned on every render, so that the tests call functions made with the current settings.
  custom = useCustomNavigation();
  return null;
}

const MainTabs = () => (
  <Tabs.Navigator initialRouteName="WEBVIEW" screenOptions={{ lazy: false }}>
    <Tabs.Screen name="Home" component={Nothing} />
    <Tabs.Screen name="WEBVIEW" component={Nothing} />
    <Tabs.Screen name="Markets" component={Nothing} />
  </Tabs.Navigator>
);

function WebView({ isThere }: { isThere: boolean }) {
  // A script without a route is recorded whole, so an unexpected one makes the comparison fail
  // instead of vanishing.
  const view: MainWebView = {
    injectJavaScript: (script) => page.push(/"route":"(.*?)"/.exec(script)?.[1] ?? script),
    clearHistory: () => page.push('clear'),
  };
  // Null stands for the time before the web view is mounted, when `customNavigate` ignores pages.
  useWebView().current = isThere ? view : null;
  return null;
}

/** The open screens below the focused one, the focused one last. */
const openScreens = () => [
  ...(navigationRef.getRootState()?.routes.slice(0, -1) ?? []).map(({ name }) => name),
  navigationRef.getCurrentRoute()?.name,
];

function open({ hasWebView = true, isMarketsNative = true } = {}) {
  const { setRemoteConfig } = useRemoteConfigStore.getState().actions;
  // Set before the render, so that the hook sees the setting from its first run.
  setRemoteConfig({ [firebaseKeyMarkets]: String(isMarketsNative) });
  // `navigationInChildEnabled` lets `navigate` find tabs inside `Main` from a screen above it.
  // Without it, a call for Markets from Account would find no such screen.
  render(
    <WebViewProvider>
      <WebView isThere={hasWebView} />
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={MainTabs} />
          <Stack.Screen name="LogIn" component={Nothing} />
          <Stack.Screen name="SignUp" component={Nothing} />
          <Stack.Screen name="AlgoHub" component={Nothing} />
          <Stack.Screen name="LandingPageWebView" component={Nothing} />
          <Stack.Screen name="Account" component={Caller} />
        </Stack.Navigator>
      </NavigationContainer>
    </WebViewProvider>,
  );
  // Puts the two screens over `Main` one by one. Account ends up in front, which `pushNext`
  // requires of its caller.
  act(() => navigationRef.navigate('LandingPageWebView'));
  act(() => navigationRef.navigate('Account'));
}

/**
 * The asynchronous form also lets promises settle between timers.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// The web view flags and the markets store live outside React and would carry over from one test
// to the next. The tab starts on MOVE so that a switch to FUTURES can be seen.
beforeEach(() => {
  jest.useFakeTimers();
  page = [];
  webViewObjects.setIsAlreadyExited(false);
  webViewObjects.setIsAuthFromWebview(false);
  useMarketsStore.getState().setActiveMarketsTabIndex(MARKETS_TAB_INDEX.MOVE);
});
afterEach(() => jest.useRealTimers());

/**
 * What `openScreens` gives right after `open`. Once the upper screens are closed, `Main` is itself
 * the focused route and its open tab is listed instead, so `['Markets']` means that nothing lies
 * over the tabs.
 */
const CALLER = ['Main', 'LandingPageWebView', 'Account'];
const site = 'https://www.vantu.example';

// The columns are a name, the address, the screens expected after 100 ms, the calls expected on
// the page, and the options for `open`. Native destinations send nothing to the page; a page of
// the web application clears the history before its route is sent.
it.each<[string, string, string[], string[], { hasWebView?: boolean; isMarketsNative?: boolean }]>([
  ['a page elsewhere', `${site}/fees`, [...CALLER, 'LandingPageWebView'], [], {}],
  ['a sign-up', routes.signup, [...CALLER, 'SignUp'], [], {}],
  ['a login', routes.login, [...CALLER, 'LogIn'], [], {}],
  ['markets', routes.futures.markets, ['Markets'], [], {}],
  [
    'markets, switched off',
    routes.futures.markets,
    ['WEBVIEW'],
    ['clear', '/futures/markets'],
    { isMarketsNative: false },
  ],
  ['the home page', routes.homepage.default, ['Home'], [], {}],
  ['a page', routes.account.positions, ['WEBVIEW'], ['clear', '/account/positions'], {}],
  [
    'a page with another "/app" in its query',
    `${routes.account.deposit}?back=/app/account`,
    ['WEBVIEW'],
    ['clear', '/account/deposit?back=/app/account'],
    {},
  ],
  [
    'a page of another host whose name begins like the path',
    'https://app.vantu.example/app/disable2fa',
    [...CALLER, 'LandingPageWebView'],
    [],
    {},
  ],
  ['a page before the web view is there', routes.login, CALLER, [], { hasWebView: false }],
  ['no page that a banner carries in its own address', 'data:text/html,<form>', CALLER, [], {}],
  ['no page that others on the way could read or change', 'http://a.test/fees', CALLER, [], {}],
])('opens %s', async (_name, route, screens, sent, options) => {
  open(options);
  act(() => custom.customNavigate({ route }));
  // Exactly the delay of `showWebView`; after less time the web view would not be in front yet.
  await wait(100);
  expect(openScreens()).toEqual(screens);
  expect(page).toEqual(sent);
});

it('opens a page once for two taps', () => {
  open();
  const tap = () => custom.customNavigate({ route: `${site}/fees` });
  // Both taps come from the same screen. The first push takes the focus from Account, so
  // `pushNext` ignores the second.
  act(() => [tap(), tap()]);
  expect(openScreens()).toEqual([...CALLER, 'LandingPageWebView']);
});

it('opens the native markets on their futures', () => {
  open();
  act(() => custom.customNavigate({ route: routes.futures.markets }));
  expect(useMarketsStore.getState().activeMarketsTabIndex).toBe(MARKETS_TAB_INDEX.FUTURES);
});

it('leaves the web view behind when the page has opened a native screen meanwhile', async () => {
  open();
  act(() => custom.customNavigate({ route: routes.account.positions }));
  // One millisecond before the timer fires, the caller is still in front, and the flag can still
  // stop the web view.
  await wait(99);
  expect(openScreens()).toEqual(CALLER);
  webViewObjects.setIsAlreadyExited(true);
  await wait(1);
  expect(openScreens()).toEqual(CALLER);
  // The timer's check has used up the flag, so it cannot hold back a later page.
  expect(webViewObjects.isAlreadyExited).toBe(false);
});

it('opens a page also when an earlier one had led to a login', async () => {
  open();
  // A flag left over from an earlier page. `customNavigate` resets it before it starts the timer,
  // otherwise the web view would stay behind.
  webViewObjects.setIsAlreadyExited(true);
  act(() => custom.customNavigate({ route: routes.account.positions }));
  await wait(100);
  expect(openScreens()).toEqual(['WEBVIEW']);
});

// These paths begin with `/auth` once `/app` is cut off. They pass the tests for `/login` and
// `/signup` at the start of a path and reach the branch for landing pages, which looks for the
// words anywhere.
it.each([
  ['/app/auth/login', 'LogIn'],
  ['/app/auth/signup', 'SignUp'],
  ['/app/account/positions', 'WEBVIEW'],
])('leaves a page from elsewhere at once for %s', (path, screen) => {
  open();
  act(() => custom.customNavigate({ route: absolute_base + path, isFromLandingPage: true }));
  // No time is advanced here: this branch goes back and navigates directly, without the timer.
  expect(openScreens().at(-1)).toBe(screen);
  expect(openScreens()).not.toContain('Account');
  expect(page).toEqual(['clear', path.slice('/app'.length)]);
});

it('hands only harmless kinds of addresses to the system', () => {
  // Works without a web view, because external addresses are handled before the web view is looked
  // at.
  open({ hasWebView: false });
  // Has to return a promise, since `openExternalLink` calls `catch` on the result.
  const opened = jest.spyOn(links, 'open').mockResolvedValue();
  for (const route of ['https://a.test/app/login', 'MAILTO:a@b.test', 'intent://x', 'file:///x']) {
    custom.customNavigate({ route, openUrlExternally: true });
  }
  expect(opened.mock.calls.flat()).toEqual(['https://a.test/app/login', 'MAILTO:a@b.test']);
});

it('returns to the page that wanted a login, over the screen that led to it', async () => {
  open();
  act(() => custom.navigateToWebviewLogin('AlgoHub', 'LogIn', '/account/manageapikeys'));
  expect(openScreens().at(-1)).toBe('LogIn');
  expect(webViewObjects.isAuthFromWebview).toBe(true);

  act(() => custom.handleCustomAuthFlowNavigate());
  // The return waits for an animation frame, about 16 ms in fake time, so 20 ms are enough.
  await wait(20);
  // AlgoHub is opened first, but going on to WEBVIEW, a tab of `Main`, closes it again.
  expect(openScreens()).toEqual(['WEBVIEW']);
  expect(page).toEqual(['clear', '/account/manageapikeys']);
});
