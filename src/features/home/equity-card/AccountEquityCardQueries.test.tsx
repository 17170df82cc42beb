import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationContainerRef } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import {
  ApiProviders,
  logIn,
  noConnection,
  scriptedServer,
} from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';
import { AccountEquityCardQueries } from './AccountEquityCardQueries';

jest.mock('@/shell/status/degraded-mode/useIsDegradedMode', () => ({
  useIsDegradedMode: jest.fn(),
}));
const degradedMode = jest.mocked(useIsDegradedMode);

const Tabs = createBottomTabNavigator();
const Other = () => null;
const container = createRef<NavigationContainerRef<ReactNavigation.RootParamList>>();

const position = { product_id: 27, product_symbol: 'BTCUSD', size: 1 };
const ROUTES = {
  'GET /v2/wallet/balances': { result: [], meta: {} },
  'GET /v2/positions/margined': { result: [position] },
  'GET /v2/orders': { result: [], meta: { total_count: 3 } },
};

let now = Date.now();
beforeEach(() => {
  // Past the last refresh of the test before.
  now += 3_600_000;
  jest.useFakeTimers({ now });
  usePrivateChannelsStore.setState(usePrivateChannelsStore.getInitialState());
  degradedMode.mockReturnValue(false);
});
afterEach(() => jest.useRealTimers());

function open() {
  const server = scriptedServer(ROUTES);
  logIn();
  render(
    <ApiProviders>
      <NavigationContainer ref={container}>
        <Tabs.Navigator initialRouteName="Home" screenOptions={{ lazy: false }}>
          <Tabs.Screen name="Home" component={AccountEquityCardQueries} />
          <Tabs.Screen name="Other" component={Other} />
        </Tabs.Navigator>
      </NavigationContainer>
    </ApiProviders>,
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  /** How often each route was asked since the last look. */
  const takeCounts = () => {
    const sent = server.requests.splice(0).map(({ route }) => route);
    return Object.keys(ROUTES).map((route) => sent.filter((one) => one === route).length);
  };
  return { server, wait, takeCounts };
}
const goTo = (name: string) => act(() => container.current?.navigate(name as never));

it('fetches nothing at the first visit, and later only what is older than ten seconds', async () => {
  const { wait, takeCounts } = open();
  await wait(1000);
  expect(takeCounts()).toEqual([0, 0, 0]);

  const visits = [];
  for (const secondsAway of [1, 5, 11]) {
    goTo('Other');
    await wait(secondsAway * 1000);
    goTo('Home');
    await wait(100);
    visits.push(takeCounts());
  }
  expect(visits).toEqual([
    [1, 1, 1],
    [0, 0, 0],
    [1, 1, 1],
  ]);
  expect(usePrivateChannelsStore.getState()).toMatchObject({
    positions: [position],
    openOrdersCount: 3,
  });
});

it('polls in degraded mode, and asks again for positions that got lost meanwhile', async () => {
  const { server, wait, takeCounts } = open();
  await wait(1000);
  degradedMode.mockReturnValue(true);
  act(() => usePrivateChannelsStore.setState({ positions: [position] }));
  await wait(100);
  expect(takeCounts()).toEqual([1, 1, 1]);
  await wait(60_000);
  expect(takeCounts()).toEqual([1, 1, 0]);

  // The app was out of sight.
  act(() => usePrivateChannelsStore.getState().setIsPositionSnapshotReceived(false));
  await wait(100);
  expect(takeCounts()).toEqual([1, 1, 1]);
  expect(usePrivateChannelsStore.getState().isPositionSnapshotReceived).toBe(true);

  server.answer('GET /v2/positions/margined', noConnection());
  await wait(60_000);
  expect(usePrivateChannelsStore.getState().positions).toEqual([position]);
});
