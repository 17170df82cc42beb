/*
 * Drives the header and the list of the home markets together, against a scripted server, a real
 * tab navigator and fake timers. Each test begins with open(), which renders the tree, waits for
 * the three futures rows and hands back the server whose requests are counted. The zustand stores
 * outlive a render, so they are put back before each test, while openedPages is emptied by open()
 * itself. Taps on tabs and headers go through press(), which also moves the clock on before the
 * rows are read.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import { ApiProviders, noAnswer, scriptedServer } from '@/data/api/testing/scriptedServer';
import { useWebView, WebViewProvider } from '@/shell/bridge/mainWebView';
import { HomeContent } from './HomeContent';
import { useHomeTableSortStore } from './homeTableSortStore';
import { MarketsOverViewHeader } from './MarketsOverViewHeader';

const Tabs = createBottomTabNavigator();
const container = createNavigationContainerRef<ParamListBase>();
let openedPages: (string | undefined)[];

/**
 * Fills the shared ref with an object that has injectJavaScript alone, and notes the route in each
 * script. A script without a route adds undefined, so it would still show up in the comparison.
 */
function WebView() {
  useWebView().current = {
    injectJavaScript: (script) => openedPages.push(/"route":"(.*?)"/.exec(script)?.[1]),
  };
  return null;
}

const Nothing = () => null;
const Home = () => (
  <>
    <MarketsOverViewHeader />
    <HomeContent minHeight={0} />
  </>
);

async function open() {
  openedPages = [];
  const contract = (
    symbol: string,
    price: string,
    price_change: unknown,
    turnover_usd: number,
  ) => ({
    symbol,
    price,
    price_change,
    turnover_usd,
    product_id: turnover_usd,
    contract_type: 'perpetual_futures',
    contract_unit_currency: symbol.slice(0, 3),
  });
  // Turnover, gain and price each put the three futures in a different order, so an assertion on
  // names() tells which sort is in force. The gains come both as numbers and as a string.
  const server = scriptedServer({
    'GET /v2/market/futures': {
      result: [
        contract('BTCUSD', '96010', 1.6, 300),
        contract('SOLUSD', '185', '-2.5', 200),
        contract('ETHUSD', '3298', 4, 100),
      ],
    },
    'GET /v2/market/options': {
      result: [
        {
          symbol: 'C-BTC-95000-231226',
          contract_type: 'call_options',
          product_id: 1,
          oi_usd: '1500',
          settlement_time: '2026-12-23T12:00:00Z',
        },
      ],
    },
  });
  render(
    <ApiProviders>
      <WebViewProvider>
        <WebView />
        <NavigationContainer ref={container}>
          <Tabs.Navigator>
            <Tabs.Screen name="Home" component={Home} />
            <Tabs.Screen name="WEBVIEW" component={Nothing} />
          </Tabs.Navigator>
        </NavigationContainer>
      </WebViewProvider>
    </ApiProviders>,
  );
  await waitFor(() => expect(names()).toHaveLength(3));
  return server;
}

/**
 * The query form gives an empty list where the get form would throw, which the test of the hidden
 * screen depends on.
 */
const names = () =>
  screen.queryAllByTestId('contract-card-symbol').map(({ props }) => props.children);
const LIST_FOLLOWS_MS = 20;

function press(id: string) {
  fireEvent.press(screen.getByTestId(id));
  act(() => jest.advanceTimersByTime(LIST_FOLLOWS_MS));
}
/**
 * Unlike press(), this lets promises settle between the timers, so answers to requests can reach
 * the screen.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  useHomeMarketsStore.setState(useHomeMarketsStore.getInitialState());
  // setState merges, and the sort is cleared because the initial state names both sort fields with
  // undefined. Left out of it, they would keep the values of the test before.
  useHomeTableSortStore.setState(useHomeTableSortStore.getInitialState());
});
afterEach(() => jest.useRealTimers());

it('sorts without a request: by a column up, down, then as the filter has it', async () => {
  const server = await open();
  const byGain = ['ETHUSD', 'BTCUSD', 'SOLUSD'];
  expect(names()).toEqual(byGain);

  press('markets_table_header_price');
  expect(names()).toEqual(['SOLUSD', 'ETHUSD', 'BTCUSD']);
  press('markets_table_header_price');
  expect(names()).toEqual(['BTCUSD', 'ETHUSD', 'SOLUSD']);
  press('markets_table_header_price');
  expect(names()).toEqual(byGain);

  // Price is left rising, then the other column starts at rising too instead of going on to
  // falling: -2.5, 1.6, 4.
  press('markets_table_header_price');
  press('markets_table_header_change');
  expect(names()).toEqual([...byGain].reverse());
  // Choosing a filter drops the column's sort, so the largest gain leads again.
  press('top_gainers/button-group');
  expect(names()).toEqual(byGain);
  expect(server.requests).toHaveLength(1);
});

it('refreshes every ten seconds while in front, and keeps its rows when that fails', async () => {
  const server = await open();
  await wait(10_000);
  expect(server.requests).toHaveLength(2);

  // Three refreshes would fit into these thirty seconds, yet the count stays at two while another
  // tab is in front.
  act(() => container.navigate('WEBVIEW'));
  await wait(30_000);
  expect(server.requests).toHaveLength(2);
  expect(names()).toEqual([]);

  // The prices on show are old by now.
  server.answer('GET /v2/market/futures', () => new Response(null, { status: 500 }));
  // The kept rows are there at once, before the new request is answered. That request fails, and
  // the one ten seconds later shows that a failure doesn't end the refreshing.
  act(() => container.navigate('Home'));
  expect(names()).toHaveLength(3);
  await wait(100);
  expect(server.requests).toHaveLength(3);
  await wait(10_000);
  expect(server.requests).toHaveLength(4);
  expect(names()).toHaveLength(3);
});

it('opens the contract of a row in the web application', async () => {
  await open();
  fireEvent.press(screen.getByText('SOLUSD'), { nativeEvent: {}, stopPropagation: jest.fn() });
  expect(openedPages).toEqual(['/futures/trade/SOL/SOLUSD']);
  await wait(100);
  expect(container.getCurrentRoute()?.name).toBe('WEBVIEW');
});

it('shows when options settle, and pictures what a refused first request leaves', async () => {
  const server = await open();
  press('btc-options');
  // The row's name leaves out the last part of the symbol; the day of settlement stands in the
  // line below.
  await waitFor(() => expect(names()).toEqual(['C-BTC-95000']));
  expect(screen.getByText('23 Dec • $1.5K')).toBeTruthy();
  expect(server.requests.at(-1)?.query).toEqual({ sort_by: 'highest_volume', symbol: 'BTC' });

  press('move-options');
  expect(screen.getByTestId('market-move-options-skeleton-light')).toBeTruthy();
  await waitFor(() => expect(screen.getByTestId('empty-image')).toBeTruthy());
  // The request before was refused, and this one gets noAnswer(). The empty picture has to stay
  // through it.
  server.answer('GET /v2/market/move_options', noAnswer());
  await wait(10_000);
  expect(screen.getByTestId('empty-image')).toBeTruthy();
});
