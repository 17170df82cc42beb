/*
 * Checks which rows the resources screen and the algo hub list for visitors and users, and where a
 * press on a hub row leads. Each test opens a real screen in a navigation stack against a scripted
 * server, while the navigation hook is replaced by one shared mock that records the calls.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import '@/config/texts/i18n';
import { routes } from '@/config/web-app/routes';
import { ApiProviders, logIn, scriptedServer } from '@/data/api/testing/scriptedServer';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { AlgoHub } from './AlgoHub';
import { Resources } from './Resources';

/**
 * Jest lifts the mock call above the imports, and lets its factory use outside variables only if
 * their names begin with "mock".
 */
const mockWent = jest.fn();
jest.mock('@/shell/navigation/useCustomNavigation', () => ({
  useCustomNavigation: () => ({
    customNavigate: mockWent,
    // The added first argument tells a detour by the login from a plain customNavigate, as both
    // end in the same mock.
    navigateToWebviewLogin: (...way: string[]) => mockWent('by way of the login', ...way),
  }),
}));

const Stack = createNativeStackNavigator();
/**
 * Anchored at both ends, so other test ids are left out: api_docs, for one, does not match and may
 * change without breaking the lists below.
 */
const ROWS = /^(support_center|price_alerts|offers|apis|trading_bot|trade_data|api_wendrix)$/;

/**
 * Undefined permissions mean a visitor. An empty object is truthy and so means a logged-in user
 * without special permissions.
 */
async function open(Screen: ComponentType, permissions?: object) {
  const server = scriptedServer({
    'GET /v2/profile': { result: { id: 7, permissions } },
    'GET /v2/users/profile': { result: {} },
  });
  if (permissions) logIn();
  render(
    <ApiProviders>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Opened" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApiProviders>,
  );
  // A user's profile request must have gone out before the test goes on; visitors are not waited
  // for.
  if (permissions) {
    await waitFor(() => expect(server.requestsTo('GET /v2/users/profile')).toHaveLength(1));
  }
}
const rows = () => screen.getAllByTestId(ROWS).map(({ props }) => props.testID);

it.each<[string, ComponentType, object | undefined, string[]]>([
  ['resources of a visitor', Resources, undefined, ['offers']],
  ['resources of a user', Resources, {}, ['price_alerts', 'offers']],
  [
    'resources of a user with support',
    Resources,
    { is_chatsupport_enabled: true },
    ['support_center', 'price_alerts', 'offers'],
  ],
  ['hub of a visitor', AlgoHub, undefined, ['apis', 'trading_bot', 'trade_data']],
  ['hub of a user', AlgoHub, {}, ['apis', 'trading_bot', 'trade_data']],
  [
    'hub of a user with the assistant',
    AlgoHub,
    { is_api_wendrix_enabled: true },
    ['apis', 'trading_bot', 'trade_data', 'api_wendrix'],
  ],
])('lists the %s', async (_name, Screen, permissions, listed) => {
  await open(Screen, permissions);
  // Order counts here. The wait is needed because rows that hang on permissions can come only
  // after the profile has answered.
  await waitFor(() => expect(rows()).toEqual(listed));
});

it.each<[string, object | undefined, string, unknown[]]>([
  [
    'a visitor to the keys',
    undefined,
    'apis',
    ['by way of the login', 'AlgoHub', 'LogIn', '/account/manageapikeys'],
  ],
  [
    'a user to the keys',
    {},
    'apis',
    [expect.objectContaining({ route: routes.account.manageapikeys })],
  ],
  [
    'a visitor to an article about bots',
    undefined,
    'trading_bot',
    [expect.objectContaining({ route: routes.resources.signalTradingTutorialBlog })],
  ],
  [
    'a user to their bots',
    {},
    'trading_bot',
    [expect.objectContaining({ route: routes.account.signalTrading })],
  ],
])('leads %s', async (_name, permissions, row, way) => {
  await open(AlgoHub, permissions);
  fireEvent.press(screen.getByTestId(row));
  expect(mockWent).toHaveBeenLastCalledWith(...way);
});

// The flag is set by hand first, and opening the hub as a visitor must be enough to clear it:
// nothing is pressed, and the check does not wait.
it('forgets the page once a visitor has left the login without one', async () => {
  webViewObjects.setIsAuthFromWebview(true, { nativeScreenPostLogin: 'AlgoHub', path: '/x' });
  await open(AlgoHub);
  expect(webViewObjects.isAuthFromWebview).toBe(false);
});
