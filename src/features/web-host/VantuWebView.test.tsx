import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { APP_URL, firebaseKeyMarkets, WEB_VIEW_URL } from '@/config/environment/environment';
import { appEventBus } from '@/config/names/appEventBus';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { pageKnowsLogin, tellPageAgain } from '@/data/api/session/loginNews';
import { handleLogout } from '@/data/api/session/useLogout';
import { handleUserDataUpdate, resetUserData } from '@/data/api/session/useUserDetails';
import { appControl } from '@/platform/app-control';
import { navigatePage, WebViewProvider } from '@/shell/bridge/mainWebView';
import { saveNavigationSnapshot } from '@/shell/bridge/navigationSnapshot';
import { lookAtPage, type PageContent } from '@/shell/bridge/pageScripts/lookAtPage';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useRemoteConfigStore } from '@/shell/services/remote-config/remoteConfigStore';
import { scriptedWebView as view } from './testing/scriptedWebView';
import { VantuWebView } from './VantuWebView';

const mockBackPresses: (() => boolean)[] = [];
const mockAlert = jest.fn();
const mockMessages: {
  onAppLoadedMessage?: () => void;
  onPageSeen?: (content: PageContent) => void;
} = {};

jest.mock('@/platform/web-view', () => require('./testing/scriptedWebView'));
jest.mock('@/platform/system-alert', () => ({
  showSystemAlert: (...alert: unknown[]) => mockAlert(...alert),
}));
jest.mock('@/platform/back-button', () => ({
  backButton: {
    subscribe(listener: () => boolean) {
      mockBackPresses.push(listener);
      return () => mockBackPresses.splice(mockBackPresses.indexOf(listener), 1);
    },
  },
}));
jest.mock('./dispatcher/useWebViewMessage', () => ({
  useWebViewMessage: (options: object) => Object.assign(mockMessages, options),
}));

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Nothing = () => null;

const MainTabs = () => (
  <Tabs.Navigator
    initialRouteName="WEBVIEW"
    backBehavior="history"
    detachInactiveScreens={false}
    screenOptions={{ lazy: false }}
  >
    <Tabs.Screen name="Home" component={Nothing} />
    <Tabs.Screen name="WEBVIEW" component={VantuWebView} />
    <Tabs.Screen name="Markets" component={Nothing} />
  </Tabs.Navigator>
);

function start({ isMarketsNative = true } = {}) {
  useRemoteConfigStore
    .getState()
    .actions.setRemoteConfig({ [firebaseKeyMarkets]: String(isMarketsNative) });
  render(
    <WebViewProvider>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={MainTabs} />
          {['LogIn', 'SignUp', 'Account', 'Profile', 'LandingPageWebView'].map((name) => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </WebViewProvider>,
  );
}

/** The first load is over, and a native screen has brought the page to the front. */
function startOnPage(path: string, options?: Parameters<typeof start>[0]) {
  start(options);
  act(() => view.props.onLoadEnd?.({ loading: false }));
  act(() => navigationRef.navigate('WEBVIEW'));
  act(() => view.report(APP_URL + path));
  view.reset();
}

const shownScreen = () => navigationRef.getCurrentRoute()?.name;
const pressBack = () => {
  let isHandled: boolean | undefined;
  act(() => {
    isHandled = mockBackPresses.at(-1)?.();
  });
  return isHandled;
};
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/** What a page answers to each look at it since the last answer. Gives their number. */
function answerLooks(content: PageContent) {
  const looks = view.done.filter((script) => script === lookAtPage);
  view.done = [];
  for (const _look of looks) act(() => mockMessages.onPageSeen?.(content));
  return looks.length;
}
const initialStore = useWebViewStore.getState();

beforeEach(() => {
  jest.useFakeTimers();
  view.reset();
  mockAlert.mockClear();
  useWebViewStore.setState(initialStore, true);
  useSettingsSlice.setState({ appStatus: undefined });
  useDeviceDetailsStore.setState({ previousScreen: undefined });
  webViewObjects.setIsFromNonHomeScreen(false, 'Home');
  webViewObjects.setIsAlreadyExited(false);
  act(resetUserData);
  act(pageKnowsLogin);
});
afterEach(() => jest.useRealTimers());

describe('the first load', () => {
  it('leads home once, whichever says first that the page is there', () => {
    start();
    expect(screen.getByTestId('web-view-splash')).toBeTruthy();
    act(() => navigationRef.setParams({ appUrl: 'https://x.test/offer' }));
    act(() => mockMessages.onAppLoadedMessage?.());
    expect(screen.queryByTestId('web-view-splash')).toBeNull();
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'Home',
      params: { appUrl: 'https://x.test/offer' },
    });
    expect(view.done).toEqual(['window.isRNMarketsScreen=true;\ntrue;']);

    act(() => navigationRef.navigate('WEBVIEW'));
    act(() => view.props.onLoadEnd?.({ loading: false }));
    expect(shownScreen()).toBe('WEBVIEW');
  });

  it('leaves the user on the page under heavy load', () => {
    useSettingsSlice.setState({ appStatus: 'degraded_mode' });
    start();
    act(() => view.props.onLoadEnd?.({ loading: false }));
    expect(shownScreen()).toBe('WEBVIEW');
  });

  it('does not wait for ever, and lets a page come late', async () => {
    start();
    await wait(29_000);
    act(() => view.props.onProgress?.(0.3));
    await wait(29_000);
    expect(shownScreen()).toBe('WEBVIEW');
    await wait(1000);
    expect(shownScreen()).toBe('Home');

    act(() => navigationRef.navigate('WEBVIEW'));
    expect(screen.getByText('Reload')).toBeTruthy();
    act(() => view.props.onLoadEnd?.({ loading: false }));
    act(() => view.props.onProgress?.(1));
    await wait(30_000);
    expect(screen.queryByText('Reload')).toBeNull();
  });

  it('does not wait for a page that is lost again at once', () => {
    start();
    act(() => view.props.onRendererGone?.({ didCrash: false }));
    act(() => view.props.onRendererGone?.({ didCrash: false }));
    expect(shownScreen()).toBe('Home');
  });
});

it.each([
  ['iOS', ['start', 'refusal']],
  ['Android', ['refusal', 'start']],
])('keeps a way on over a refused page, in the order of %s', (_system, order) => {
  startOnPage('/app/trade');
  const address = `${APP_URL}/app/chart`;
  for (const event of order) {
    if (event === 'start') act(() => view.report(address, { loading: true }));
    else act(() => view.props.onServerError?.({ address, status: 502 }));
  }
  act(() => view.props.onLoadEnd?.({ loading: false }));
  // Now and then Android reports it twice.
  act(() => view.props.onLoadEnd?.({ loading: false }));
  expect(screen.getByText('Reload')).toBeTruthy();

  act(() => view.report(address, { loading: true }));
  act(() => view.props.onLoadEnd?.({ loading: false }));
  expect(screen.queryByText('Reload')).toBeNull();
});

it('shows a page that has taken the place of a refused one before its end', () => {
  startOnPage('/app/trade');
  act(() => view.props.onServerError?.({ address: `${APP_URL}/app/chart`, status: 502 }));
  act(() => view.report(`${APP_URL}/app/home`, { loading: true }));
  act(() => view.props.onLoadEnd?.({ loading: false }));
  expect(screen.queryByText('Reload')).toBeNull();
});

it('shows the web application that a plain file server sends with a 404', () => {
  startOnPage('/app/trade');
  const address = `${APP_URL}/app/chart`;
  act(() => view.props.onServerError?.({ address, status: 404 }));
  act(() => view.props.onLoadEnd?.({ loading: false }));
  expect(screen.queryByText('Reload')).toBeNull();
});

it('brings a lost page back, but not one that is lost again at once', async () => {
  startOnPage('/app/trade');
  act(() => view.props.onRendererGone?.({ didCrash: false }));
  expect(view.count).toBe(1);
  expect(view.props.address).toBe(`${APP_URL}/app/trade`);

  act(() => view.props.onRendererGone?.({ didCrash: true }));
  expect(view.count).toBe(1);
  expect(screen.getByText('Reload')).toBeTruthy();
});

describe('a page that native code has asked for', () => {
  const openTrade = () => {
    act(() => navigatePage('/trade'));
    act(() => navigationRef.navigate('WEBVIEW'));
  };

  it('is waited for, and asked for once more when the web application was loading', async () => {
    startOnPage('/app/loader');
    act(() => navigationRef.navigate('Markets'));
    act(() => view.props.onRendererGone?.({ didCrash: false }));
    openTrade();
    act(() => view.report(`${APP_URL}/app/loader`, { loading: true }));
    await wait(500);
    expect(shownScreen()).toBe('WEBVIEW');
    view.reset();
    act(() => mockMessages.onAppLoadedMessage?.());
    expect(view.done).toEqual(['/trade']);

    act(() => view.report(`${APP_URL}/app/trade`));
    act(() => mockMessages.onAppLoadedMessage?.());
    expect(view.done).toEqual(['/trade']);
  });

  it('stays in front when a slow page still goes home, as it was told before', () => {
    startOnPage('/app/trade');
    act(() => navigatePage('/home'));
    act(() => navigatePage('/account/deposit'));
    act(() => view.report(`${APP_URL}/app/home`));
    expect(shownScreen()).toBe('WEBVIEW');
    act(() => view.report(`${APP_URL}/app/account/deposit`));
    act(() => view.report(`${APP_URL}/app/home`));
    expect(shownScreen()).toBe('Home');
  });

  it.each([
    ['a fault of the server', 500],
    ['too many requests', 429],
    ['a load that brought a blank page', undefined],
  ])('is loaded afresh after %s, once, and left like any other', async (_name, status) => {
    start();
    const address = WEB_VIEW_URL;
    if (status) act(() => view.props.onServerError?.({ address, status }));
    act(() => view.report(address));
    act(() => view.props.onLoadEnd?.({ loading: false }));
    expect(shownScreen()).toBe('Home');
    openTrade();
    await wait(10_000);
    answerLooks('nothing');
    expect(view.props.address).toBe(`${APP_URL}/app/trade`);
    act(() => navigationRef.navigate('Home'));
    openTrade();
    expect(view.count).toBe(2);

    useDeviceDetailsStore.setState({ previousScreen: 'Home' });
    pressBack();
    expect(shownScreen()).toBe('Home');
    expect(mockAlert).not.toHaveBeenCalled();
  });
});

describe('a page that does not say that it works', () => {
  const loadEnds = (address = `${APP_URL}/app/trade`) => {
    act(() => view.report(address, { loading: true }));
    act(() => view.props.onLoadEnd?.({ loading: false }));
    act(() => view.report(address));
  };
  const openPage = () => {
    start();
    loadEnds();
    act(() => navigationRef.navigate('WEBVIEW'));
    view.reset();
  };
  const isCovered = () => screen.queryByTestId('web-view-error') !== null;

  it('is looked at once, and left alone when there is something to use', async () => {
    openPage();
    await wait(9999);
    expect(answerLooks('controls')).toBe(0);
    await wait(1);
    expect(answerLooks('controls')).toBe(1);
    act(() => navigationRef.navigate('Home'));
    act(() => navigationRef.navigate('WEBVIEW'));
    await wait(60_000);
    expect(answerLooks('controls')).toBe(0);
    expect(view.count).toBe(0);
    expect(isCovered()).toBe(false);
  });

  it('has ten seconds in front of the user, who may come and go', async () => {
    openPage();
    await wait(5000);
    act(() => useDeviceDetailsStore.setState({ appState: 'background' }));
    await wait(60_000);
    act(() => useDeviceDetailsStore.setState({ appState: 'active' }));
    await wait(4000);
    act(() => navigationRef.navigate('Home'));
    await wait(60_000);
    act(() => navigationRef.navigate('WEBVIEW'));
    // It comes from the blank page on which it waits.
    await wait(1999);
    expect(answerLooks('nothing')).toBe(0);
    await wait(1);
    expect(answerLooks('nothing')).toBe(1);
  });

  it("is loaded afresh for who comes back to a server's notice, and not before", async () => {
    openPage();
    await wait(10_000);
    answerLooks('words');
    await wait(60_000);
    expect(isCovered()).toBe(false);
    expect(view.count).toBe(0);
    act(() => navigationRef.navigate('Home'));
    act(() => navigationRef.navigate('WEBVIEW'));
    expect(view.count).toBe(1);
  });

  it.each([
    ['at first', start],
    [
      'in place of a page that worked',
      () => {
        openPage();
        act(() => mockMessages.onAppLoadedMessage?.());
      },
    ],
  ])(
    'offers a way on when the server has sent its own notice with a 404 %s',
    async (_name, begin) => {
      begin();
      const address = `${APP_URL}/app/trade`;
      act(() => view.props.onServerError?.({ address, status: 404 }));
      loadEnds();
      act(() => navigationRef.navigate('WEBVIEW'));
      view.reset();
      expect(isCovered()).toBe(false);
      await wait(10_000);
      answerLooks('words');
      expect(isCovered()).toBe(true);
    },
  );

  it('is loaded once more while it is blank, and covered only for as long', async () => {
    openPage();
    await wait(10_000);
    answerLooks('nothing');
    expect(view.count).toBe(1);
    expect(isCovered()).toBe(false);
    loadEnds();
    await wait(10_000);
    answerLooks('nothing');
    expect(isCovered()).toBe(true);
    expect(view.count).toBe(1);

    // It was only slow.
    await wait(2000);
    answerLooks('controls');
    expect(isCovered()).toBe(false);
  });

  it.each([
    ['a page that has said so since', () => mockMessages.onAppLoadedMessage?.()],
    ['a page for payments', () => loadEnds('https://pay.test/')],
  ])('is not %s', async (_name, change) => {
    openPage();
    await wait(9000);
    act(change);
    await wait(20_000);
    expect(answerLooks('nothing')).toBe(0);
  });

  it.each([
    // As the user left it, with what was typed: its script does not begin anew.
    ['stays as it was', 'controls', 0],
    ['is loaded afresh if it lost its script', 'nothing', 1],
  ] as const)('comes back from a payment and %s', async (_name, content, reloads) => {
    openPage();
    act(() => mockMessages.onAppLoadedMessage?.());
    loadEnds('https://pay.test/');
    act(() => navigationRef.navigate('Home'));
    act(() => navigationRef.navigate('WEBVIEW'));
    await wait(20_000);
    expect(answerLooks('nothing')).toBe(0);
    loadEnds();
    await wait(10_000);
    expect(answerLooks(content)).toBe(1);
    expect(view.count).toBe(reloads);
  });
});

it('loads the start page anew from the header', () => {
  startOnPage('/app/trade');
  act(() => useWebViewStore.getState().actions.setHeader({ title: 'Fees', visible: true }));
  act(() => screen.getByLabelText('Close').props.onClick());
  expect(view.props.address).toBe(`${WEB_VIEW_URL}?t=${Date.now()}`);
});

describe('a page', () => {
  it.each([
    { name: 'a login', path: '/app/login?x=1', shown: 'LogIn', done: ['back'] },
    { name: 'a sign-up', path: '/app/signup', shown: 'SignUp', done: ['back'] },
    { name: 'home', path: '/app/home', shown: 'Home', done: ['clear'] },
    { name: 'markets', path: '/app/futures/markets', shown: 'Markets', done: ['clear'] },
    {
      name: 'markets, switched off',
      path: '/app/futures/markets',
      shown: 'WEBVIEW',
      done: [],
      isMarketsNative: false,
    },
    {
      name: 'a basket after a trade',
      path: '/app/basketOrder/trade?basketOrderViewOrigin=markets',
      shown: 'Markets',
      done: ['clear'],
    },
    { name: 'any other', path: '/app/account/deposit', shown: 'WEBVIEW', done: [] },
  ])('$name: shows the right screen', ({ path, shown, done, isMarketsNative }) => {
    startOnPage('/app/futures/trade/BTC/BTCUSD', { isMarketsNative });
    act(() => view.report(APP_URL + path));
    expect(shownScreen()).toBe(shown);
    expect(view.done).toEqual(done);
    expect(useWebViewStore.getState().uri?.endsWith(path)).toBe(shown === 'WEBVIEW');
    expect(webViewObjects.isAlreadyExited).toBe(false);
  });

  it('that loads its login is left at the start of the load, and not once more at its end', () => {
    startOnPage('/app/trade');
    act(() => view.report(`${APP_URL}/app/login`, { loading: true }));
    act(() => view.report(`${APP_URL}/app/login`));
    expect(view.done).toEqual(['back']);
    expect(webViewObjects.isAlreadyExited).toBe(false);
  });

  it('that reaches its login behind a native screen keeps the web view there', () => {
    startOnPage('/app/trade');
    act(() => navigationRef.navigate('Account'));
    act(() => view.report(`${APP_URL}/app/login`));
    expect(webViewObjects.isAlreadyExited).toBe(true);
  });

  it('waiting for nobody leads home, unless the user leaves it first', async () => {
    startOnPage('/app/loader');
    act(() => navigationRef.navigate('Markets'));
    await wait(500);
    expect(shownScreen()).toBe('Markets');
    act(() => navigationRef.navigate('WEBVIEW'));
    await wait(500);
    expect(shownScreen()).toBe('Home');
  });

  it('waiting without native markets is sent home', async () => {
    startOnPage('/app/loader', { isMarketsNative: false });
    act(() => navigationRef.navigate('Account'));
    await wait(2000);
    expect(view.done).toEqual(['/home']);
  });
});

describe('a link that reaches the running client', () => {
  async function follow(path: string) {
    act(() => navigationRef.navigate('WEBVIEW', { appUrl: APP_URL + path }));
    await wait(0);
  }

  it('opens its page, also a second time', async () => {
    startOnPage('/app/trade');
    await follow('/app/account/deposit');
    await wait(100);
    await follow('/app/account/deposit');
    expect(view.done).toEqual(['clear', '/account/deposit', 'clear', '/account/deposit']);
  });

  it('is left to the home screen when it has started the client, but not the next one', async () => {
    start();
    await follow('/offers');
    act(() => view.props.onLoadEnd?.({ loading: false }));
    const { setRemoteConfig } = useRemoteConfigStore.getState().actions;
    act(() => setRemoteConfig({ [firebaseKeyMarkets]: 'false' }));
    expect(shownScreen()).toBe('Home');
    await follow('/offers');
    expect(shownScreen()).toBe('LandingPageWebView');
  });

  it('stays on its page when the load of the first one ends only after it', async () => {
    const [first, linked] = ['/app/home', '/app/account/positions'].map((path) => APP_URL + path);
    start();
    act(() => view.report(String(first), { loading: true }));
    act(() => mockMessages.onAppLoadedMessage?.());
    await follow('/app/account/positions');
    act(() => view.report(String(linked), { loading: true }));
    act(() => view.report(String(first)));
    expect(shownScreen()).toBe('WEBVIEW');
    expect(useWebViewStore.getState().uri).toBe(linked);
  });

  it('leads away from a page that hears no messages', async () => {
    startOnPage('/support');
    await follow('/app/account/deposit');
    expect(view.done).toEqual(['clear', 'open /app/account/deposit']);
  });

  it('first ends the full screen of the page', async () => {
    startOnPage('/app/chart');
    webViewObjects.setIsFullScreen(true);
    await follow('/app/account/deposit');
    expect(view.done).toEqual(['EXIT_FULL_SCREEN']);
    await wait(500);
    expect(view.done).toEqual(['EXIT_FULL_SCREEN', 'clear', '/account/deposit']);
    webViewObjects.setIsFullScreen(false);
  });

  it('asks nobody to log in who is', async () => {
    startOnPage('/app/trade');
    act(() => handleUserDataUpdate({ id: 7, token: 'secret' }));
    await follow('/app/login');
    expect(shownScreen()).toBe('WEBVIEW');
  });
});

describe('the back button', () => {
  const openPage = (canGoBack: boolean) => {
    startOnPage('/app/trade');
    act(() => navigationRef.navigate('Markets'));
    act(() => navigationRef.navigate('WEBVIEW'));
    act(() => view.report(`${APP_URL}/app/trade`, { canGoBack }));
    view.reset();
  };

  it('goes back in the page when the page wants that', () => {
    openPage(false);
    useWebViewStore.getState().actions.setShouldWebViewHandleBack(true);
    expect(pressBack()).toBe(true);
    expect(view.done).toEqual(['back']);
  });

  it('closes a dialog of the page first', () => {
    openPage(true);
    useWebViewStore.getState().actions.setCloseModal(true);
    pressBack();
    pressBack();
    expect(view.done).toEqual(['CLOSE_MODAL', 'back']);
  });

  it('asks before it leaves the client', () => {
    openPage(true);
    useSettingsSlice.setState({ appStatus: 'degraded_mode' });
    pressBack();
    expect(mockAlert).toHaveBeenCalledWith('Do you want to exit the app?', '', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Yes', onPress: appControl.exit },
    ]);
    expect(view.done).toEqual([]);
  });

  it('returns to the native screen from which the page was opened', () => {
    openPage(true);
    webViewObjects.setIsFromNonHomeScreen(true, 'Account');
    pressBack();
    expect(shownScreen()).toBe('Account');
    expect(view.done).toEqual(['clear', '/loader']);
  });

  it('restores everything that lay below that screen, which gets the next press', async () => {
    openPage(true);
    act(() => navigationRef.navigate('Home'));
    act(() => navigationRef.navigate('Account'));
    act(() => navigationRef.navigate('Profile'));
    saveNavigationSnapshot(navigationRef);
    webViewObjects.setIsFromNonHomeScreen(true, 'Profile', true);
    act(() => navigationRef.navigate('Main', { screen: 'WEBVIEW' }, { pop: true }));
    pressBack();
    const open = navigationRef.getRootState()?.routes.map(({ name }) => name);
    expect(open).toEqual(['Main', 'Account', 'Profile']);
    await wait(0);
    expect(mockBackPresses).toEqual([]);
    act(() => navigationRef.navigate('Main', undefined, { pop: true }));
    expect(shownScreen()).toBe('Home');
  });

  it('leaves a page without a past for the tab before', () => {
    openPage(false);
    pressBack();
    expect(shownScreen()).toBe('Markets');
    expect(view.done).toEqual(['clear', '/loader']);
  });

  it.each([
    [
      'a link that led to it once more',
      () => act(() => navigationRef.navigate('WEBVIEW', { appUrl: `${APP_URL}/app/trade` })),
    ],
    [
      'its second end',
      () => {
        act(() => view.props.onRendererGone?.({ didCrash: false }));
        act(() => view.report(`${APP_URL}/app/trade`, { canGoBack: true }));
        act(() => view.props.onRendererGone?.({ didCrash: false }));
      },
    ],
  ])('leaves a page that has lost its past by %s', async (_name, losePast) => {
    openPage(true);
    losePast();
    await wait(100);
    pressBack();
    expect(shownScreen()).toBe('Markets');
  });

  it('leaves no page in the web view that hears no messages', () => {
    openPage(false);
    act(() => view.report(`${APP_URL}/support`));
    pressBack();
    expect(view.done).toEqual(['clear', 'open /app/loader']);
  });
});

describe('the way back', () => {
  const revisit = () => {
    act(() => navigationRef.navigate('Markets'));
    act(() => navigationRef.navigate('WEBVIEW'));
    view.reset();
  };

  it('ends before the page that only waits', () => {
    startOnPage('/app/loader');
    act(() => view.report(`${APP_URL}/app/trade`, { canGoBack: true }));
    revisit();
    pressBack();
    expect(shownScreen()).toBe('Markets');

    act(() => view.report(`${APP_URL}/app/positions`, { canGoBack: true }));
    revisit();
    pressBack();
    expect(view.done).toEqual(['back']);
  });
});

describe('the login', () => {
  const user = { id: 7, token: 'secret', email: 'a@b.test' };
  const logIn = (data: typeof user) =>
    act(() => appEventBus.emit('user-data-update', { successType: 'login', user: data }));

  it('reaches the page once it has loaded, and again when it changes', () => {
    start();
    act(() => view.report(`${APP_URL}/app/trade`, { loading: true }));
    logIn(user);
    expect(view.done).toEqual([]);
    act(() => view.props.onLoadEnd?.({ loading: false }));
    act(() => view.report(`${APP_URL}/app/trade`));
    logIn({ ...user, token: 'newer' });
    expect(view.done.filter((name) => name === 'AUTH_TOKEN')).toHaveLength(2);
  });

  it('waits while a page of somebody else is shown', () => {
    startOnPage('/app/trade');
    act(() => view.report('https://evil.test/app/trade'));
    logIn(user);
    act(() => appEventBus.emit('deleted-account-exists', { email: 'a@b.test', userId: 7 }));
    act(() => view.report(`${APP_URL}/app/trade`, { loading: true }));
    expect(view.done).toEqual([]);
    act(() => view.report(`${APP_URL}/app/trade`));
    expect(view.done).toEqual(['AUTH_TOKEN']);
  });

  it('goes to no page of others, whatever is said in its name', () => {
    startOnPage('/app/trade');
    act(() => view.report('https://evil.test/app/home'));
    logIn(user);
    // A frame of the exchange inside that page says it, and the phone does not tell which frame.
    act(() => mockMessages.onAppLoadedMessage?.());
    expect(view.done).toEqual([]);
  });

  it('holds until a page that was ready has heard of it, and stayed', async () => {
    startOnPage('/app/trade');
    act(() => mockMessages.onAppLoadedMessage?.());
    logIn(user);
    await wait(500);
    // It was about to load anew, and heard nothing any more.
    act(() => view.report(`${APP_URL}/app/trade`, { loading: true }));
    act(() => view.report(`${APP_URL}/app/trade`));
    await wait(1000);
    view.reset();
    act(() => mockMessages.onAppLoadedMessage?.());
    expect(view.done).toEqual(['AUTH_TOKEN']);
    await wait(1000);
    view.reset();
    act(() => view.props.onLoadEnd?.({ loading: false }));
    expect(view.done).not.toContain('AUTH_TOKEN');

    act(handleLogout);
    expect(view.done).toContain('LOGOUT');
  });

  it('reaches the page after any number of loads that failed', () => {
    startOnPage('/app/trade');
    const address = `${APP_URL}/app/trade`;
    act(() => view.props.onRendererGone?.({ didCrash: false }));
    logIn(user);
    for (const _visit of [1, 2, 3, 4]) {
      act(() => view.props.onServerError?.({ address, status: 503 }));
      act(() => view.report(address, { loading: true }));
      act(() => view.props.onLoadEnd?.({ loading: false }));
      act(() => view.report(address));
      act(() => navigationRef.navigate('Home'));
      act(() => navigationRef.navigate('WEBVIEW'));
    }
    view.reset();
    act(() => mockMessages.onAppLoadedMessage?.());
    expect(view.done).toContain('AUTH_TOKEN');
  });

  const loadEnds = () => view.props.onLoadEnd?.({ loading: false });
  const isReady = () => mockMessages.onAppLoadedMessage?.();
  it.each([
    ['AUTH_TOKEN', 'at the end of its load', loadEnds, () => logIn(user)],
    ['LOGOUT', 'as soon as it is ready', isReady, () => act(handleLogout)],
  ])(
    'keeps no page loading that loads itself anew at %s, %s',
    async (name, _moment, hears, change) => {
      startOnPage('/app/trade');
      act(hears);
      logIn({ ...user, token: 'old' });
      act(pageKnowsLogin);
      view.reset();
      change();
      let loads = 0;
      while (view.done.includes(name) && loads < 10) {
        loads += 1;
        act(() => view.report(`${APP_URL}/app/trade`, { loading: true }));
        view.done = [];
        act(hears);
      }
      expect(loads).toBe(3);
    },
  );

  it('is the present one also for a page that stores nothing but the user', () => {
    startOnPage('/app/trade');
    logIn(user);
    act(() => handleUserDataUpdate({ ...user, token: 'renewed' }));
    expect(view.lastScript).toMatch(/"userData":{[^}]*"token":"renewed"/);
  });

  it('ends on the page that loads after a maintenance, though the one before it was ready', () => {
    startOnPage('/app/trade');
    act(() => mockMessages.onAppLoadedMessage?.());
    logIn(user);
    screen.unmount();
    start();
    act(handleLogout);
    expect(view.done).not.toContain('LOGOUT');
    act(() => view.props.onLoadEnd?.({ loading: false }));
    act(() => view.report(`${APP_URL}/app/home`));
    expect(view.done).toContain('LOGOUT');
  });

  it('is told once more to a page that goes by another one', () => {
    startOnPage('/app/trade');
    act(() => mockMessages.onAppLoadedMessage?.());
    act(() => handleUserDataUpdate(user));
    act(tellPageAgain);
    expect(view.done).toEqual(['AUTH_TOKEN']);
  });

  it('is not mixed with that of another account that the page switched to', () => {
    startOnPage('/app/trade');
    logIn(user);
    view.reset();
    act(() => handleUserDataUpdate({ id: 8, token: 'of another' }));
    expect(view.done).toEqual([]);
  });
});
