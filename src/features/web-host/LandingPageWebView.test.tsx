import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { APP_URL } from '@/config/environment/environment';
import { handleLogout } from '@/data/api/session/useLogout';
import { handleUserDataUpdate } from '@/data/api/session/useUserDetails';
import { useWebView, WebViewProvider } from '@/shell/bridge/mainWebView';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { LandingPageWebView } from './LandingPageWebView';
import { scriptedWebView as view } from './testing/scriptedWebView';

jest.mock('@/platform/web-view', () => require('./testing/scriptedWebView'));

const Stack = createNativeStackNavigator();
const Nothing = () => null;

function MainWebView() {
  useWebView().current = { injectJavaScript: () => {} };
  return null;
}

function open(url: string, { isAlone = false, isAssistant = false } = {}) {
  render(
    <WebViewProvider>
      <MainWebView />
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName={isAlone ? 'LandingPageWebView' : 'Main'}>
          <Stack.Screen name="Main" component={Nothing} />
          <Stack.Screen name="Home" component={Nothing} />
          <Stack.Screen name="LogIn" component={Nothing} />
          <Stack.Screen
            name="LandingPageWebView"
            component={LandingPageWebView}
            initialParams={{ url, isAssistant }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </WebViewProvider>,
  );
  if (!isAlone) act(() => navigationRef.navigate('LandingPageWebView'));
  view.reset();
}
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

it.each([
  [
    'a login of the web application',
    `${APP_URL}/app/login`,
    ['Main', 'LandingPageWebView', 'LogIn'],
  ],
  [
    'a site page with "app/" in its address',
    `${APP_URL}/blog/download-the-app/`,
    ['Main', 'LandingPageWebView'],
  ],
  ['another site with such a path', 'https://store.test/app/login', ['Main', 'LandingPageWebView']],
])('on %s', (_name, address, screens) => {
  open(`${APP_URL}/blog`);
  act(() => view.report(address, { loading: true }));
  act(() => view.report(address));
  expect(openScreens()).toEqual(screens);
});

it('titles the page by where it began, and goes back in it before it closes', () => {
  open(`${APP_URL}/fees`);
  act(() => view.report(`${APP_URL}/fees/spot`, { loading: true, canGoBack: true }));
  expect(screen.getByTestId('landing-page/header-text')).toHaveTextContent('Fees');
  fireEvent.press(screen.getByTestId('landing-page/header-back-button'));
  expect(view.done).toEqual(['back']);
  act(() => view.report(`${APP_URL}/fees`));
  fireEvent.press(screen.getByTestId('landing-page/header-back-button'));
  expect(openScreens()).toEqual(['Main']);
});

it('puts its title over the pages of the exchange alone', () => {
  open(`${APP_URL}/support`);
  const titles = [`${APP_URL}/support`, 'https://elsewhere.test/', `${APP_URL}/support`].map(
    (address) => {
      act(() => view.report(address, { loading: true }));
      act(() => view.report(address));
      return screen.queryByText('Support Center') !== null;
    },
  );
  expect(titles).toEqual([true, false, true]);
  expect(screen.getByTestId('landing-page/header-close-button')).toBeTruthy();
});

it('has its own title again when another such page over it is closed', () => {
  open(`${APP_URL}/fees`);
  act(() => view.report(`${APP_URL}/fees`, { loading: true }));
  act(() =>
    navigationRef.dispatch(StackActions.push('LandingPageWebView', { url: `${APP_URL}/blog` })),
  );
  act(() => view.report(`${APP_URL}/blog`, { loading: true }));
  act(() => navigationRef.goBack());
  expect(screen.getByTestId('landing-page/header-text')).toHaveTextContent('Fees');
});

it('closes to the main tabs when nothing lies below', () => {
  open(`${APP_URL}/fees`, { isAlone: true });
  act(() => view.report(`${APP_URL}/fees`, { loading: true }));
  fireEvent.press(screen.getByTestId('landing-page/header-close-button'));
  expect(openScreens()).toEqual(['Main']);
});

it.each([
  ['the assistant, which has the token of the user', true, 'Home'],
  ['a page for everybody', false, 'LandingPageWebView'],
])('after a logout, on %s', (_name, isAssistant, shown) => {
  act(() => handleUserDataUpdate({ id: 7, token: 'secret' }));
  open(`${APP_URL}/assistant`, { isAssistant });
  act(handleLogout);
  expect(navigationRef.getCurrentRoute()?.name).toBe(shown);
});
