/*
 * Runs the whole options tab against a scripted server and checks the screen, the markets store
 * and the routes sent to the web view. A test calls `open` first, which resets the store and the
 * recorded routes, and then `showRows`, because the list draws no strikes before it has a height.
 * Later replies are set with `server.answer` and fetched by `poll` or by choosing another expiry.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { queryClient } from '@/data/api/cache/queryClient';
import { MARKETS_TAB_INDEX, useMarketsStore } from '@/data/api/markets/marketsStore';
import {
  ApiProviders,
  late,
  noAnswer,
  type RecordedRequest,
  refusal,
  scriptedServer,
} from '@/data/api/testing/scriptedServer';
import { ScreenReaderContext } from '@/design-system/layout/testProps';
import { useWebView, WebViewProvider } from '@/shell/bridge/mainWebView';
import { OptionsChainTab } from './OptionsChainTab';

// Jest lifts this call above the imports, so the factory has to require the mock itself.
jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));

const CHAIN = 'GET /web/options_chain';
/**
 * Far enough ahead not to pass while the tests are in use, and in the order in which they are
 * listed.
 */
const [FIRST, SECOND] = ['2099-01-30T12:00:00Z', '2099-02-06T12:00:00Z'];

const Stack = createNativeStackNavigator();
let openedPages: (string | undefined)[];

/**
 * Puts an object in place of the real web view that records only the route of each injected
 * script, or undefined if it has none.
 */
function WebView() {
  useWebView().current = {
    injectJavaScript: (script) => openedPages.push(/"route":"(.*?)"/.exec(script)?.[1]),
  };
  return null;
}

/**
 * The symbol carries strike and expiry: 100 on the first date gives `C-100-01-30`. The spot price
 * of 95 lies between the strikes 90 and 100. Without strikes the chain is empty.
 */
const chainOf = (expiry: string | undefined, ...strikes: number[]) => ({
  result: [
    {
      chain: strikes.map((strike) => ({
        strike_price: String(strike),
        call: {
          product_id: strike,
          symbol: `C-${strike}-${expiry?.slice(5, 10)}`,
          spot_price: '95',
        },
      })),
    },
  ],
});
/**
 * Answers for the expiry that was asked for, so a symbol shows which request its row came from.
 */
const anyChain = ({ query }: RecordedRequest) => chainOf(query.settlement_time, 100, 110);

/** The calls of the first expiry, as soon as there are any. */
function open(
  answer: Parameters<ReturnType<typeof scriptedServer>['answer']>[1],
  { isScreenReaderOn = false } = {},
) {
  openedPages = [];
  // Starts from the initial state, since the store is shared by the tests and would keep the last
  // test's date and table type.
  useMarketsStore.setState({
    ...useMarketsStore.getInitialState(),
    activeMarketsTabIndex: MARKETS_TAB_INDEX.OPTIONS,
    tableType: 'calls',
  });
  const server = scriptedServer({
    'GET /web/options/info': {
      result: [
        {
          contract_type: 'call_options',
          data: [{ asset: 'BTC', settlement_time: [FIRST, SECOND] }],
        },
      ],
    },
    'GET /v2/events/summary': { result: { events: [] } },
    [CHAIN]: answer,
  });
  render(
    <ApiProviders>
      <WebViewProvider>
        <WebView />
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Markets">
              {() => (
                <ScreenReaderContext value={isScreenReaderOn}>
                  <OptionsChainTab />
                </ScreenReaderContext>
              )}
            </Stack.Screen>
            <Stack.Screen name="WEBVIEW">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </WebViewProvider>
    </ApiProviders>,
  );
  return server;
}

// Only one test fakes the timers, but they are restored even if it fails.
afterEach(() => jest.useRealTimers());

const isLoading = () => screen.queryByTestId('horizontalOptionsLoader') !== null;

/** Gives the list its place, which no layout does here. */
async function showRows() {
  const place = await screen.findByTestId('chain-rows');
  // A height above 0 makes `ChainRows` mount its list. Another chain or table type mounts a new
  // one at height 0, so this has to be repeated after each switch.
  fireEvent(place, 'layout', { nativeEvent: { layout: { height: 500 } } });
}

/**
 * Rows count from 0, so 1 is the second expiry.
 */
async function choose(row: number) {
  fireEvent.press(screen.getByTestId('toggle-expiry-sheet'));
  fireEvent.press(await screen.findByTestId(`expiry-${row}`));
}

/**
 * Matches by the start of the query key, so it refetches the chain whatever the rest of the key
 * holds.
 */
const poll = () => act(() => queryClient.refetchQueries({ queryKey: ['options-chain-formatted'] }));

it('never shows one expiry under the date of another', async () => {
  const server = open(anyChain);
  await showRows();
  // Set before the choice, so that the request for the second expiry stays open.
  server.answer(CHAIN, noAnswer());
  await choose(1);
  expect(isLoading()).toBe(true);
  // Any drawing while the answer is awaited
  act(() => useMarketsStore.setState({ activeStripItem: 'new' }));
  act(() => useMarketsStore.setState({ isDataExisting: true }));
  expect(isLoading()).toBe(true);
  expect(screen.queryAllByTestId('call-option-navigate')).toEqual([]);
});

it('opens the contract that the finger came down on', async () => {
  const server = open(anyChain);
  await showRows();
  const [row] = await screen.findAllByTestId('call-option-navigate');
  // Stores the strike 100 as the one touched; the press below has to use it.
  fireEvent(row as never, 'pressIn', { nativeEvent: {} });
  // A strike is listed above, and every other moves on.
  server.answer(CHAIN, ({ query }: RecordedRequest) =>
    chainOf(query.settlement_time, 90, 100, 110),
  );
  await poll();
  // The new rows must be on the screen before the finger lifts. The area that showed 100 then
  // belongs to 90.
  await screen.findByText('90');
  fireEvent.press(row as never, { nativeEvent: {} });
  expect(openedPages).toEqual(['/options/trade/BTC/C-100-01-30']);
});

it('opens a contract that was listed after the catalogue was fetched', async () => {
  // Of the scripted replies only the chain names a contract, so the symbol can come from nowhere
  // else.
  open(anyChain);
  act(() => useMarketsStore.getState().setTableType('t-shape'));
  await showRows();
  const [row] = await screen.findAllByTestId('call-trades-nav');
  fireEvent.press(row as never, { nativeEvent: {} });
  expect(openedPages).toEqual(['/options/trade/BTC/C-100-01-30']);
});

it('shades the calls that are in the money, whichever way the strikes are sorted', async () => {
  open(({ query }: RecordedRequest) => chainOf(query.settlement_time, 80, 90, 100));
  await showRows();
  const shaded = () =>
    screen
      .getAllByTestId('call-option-navigate')
      .map((call) => Boolean(StyleSheet.flatten(call.props.style).backgroundColor));
  // At a spot price of 95 the calls at 80 and 90 are in the money and the one at 100 is not.
  // Sorted the other way the rows read 100, 90, 80.
  expect(shaded()).toEqual([true, true, false]);
  fireEvent.press(screen.getByTestId('sort-strike-toggle'));
  await waitFor(() => expect(shaded()).toEqual([false, true, true]));
});

it.each([
  ['is empty', chainOf(FIRST)],
  ['fails', refusal('internal_error', 500)],
])('keeps what the user chooses although the first chain %s', async (_name, firstAnswer) => {
  const server = open(firstAnswer);
  await waitFor(() => expect(useMarketsStore.getState().activeDate).toBe(FIRST));
  // The first reply must have been asked for before it is replaced, or the first expiry would get
  // the good chain.
  await waitFor(() => expect(server.requestsTo(CHAIN)).toHaveLength(1));
  // The delay leaves a time without data in which the tab could fall back to the first expiry.
  server.answer(CHAIN, late(20, chainOf(SECOND, 100)));
  await choose(1);
  await showRows();
  expect(await screen.findAllByTestId('call-option-navigate')).toHaveLength(1);
  expect(useMarketsStore.getState().activeDate).toBe(SECOND);
});

it('keeps the chosen expiry when one reply comes without a chain', async () => {
  const server = open(anyChain);
  await showRows();
  await choose(1);
  await showRows();
  server.answer(CHAIN, { result: [] });
  await poll();
  // Shows that the empty reply has arrived; before that the date would prove nothing.
  await waitFor(() => expect(useMarketsStore.getState().isDataExisting).toBe(false));
  expect(useMarketsStore.getState().activeDate).toBe(SECOND);
});

it('leaves an expiry that the exchange no longer lists', async () => {
  open(anyChain);
  await showRows();
  // Not among the listed dates, so the tab has to go to the first that is.
  act(() => useMarketsStore.getState().setActiveDate('2020-01-30T12:00:00Z'));
  await waitFor(() => expect(useMarketsStore.getState().activeDate).toBe(FIRST));
});

it('waits for the next expiry while the exchange still lists the one that has passed', async () => {
  const PASSED = '2020-01-30T12:00:00Z';
  const listing = (...settlement_time: string[]) => ({
    result: [{ contract_type: 'call_options', data: [{ asset: 'BTC', settlement_time }] }],
  });
  // The faked clock also runs on by itself, so `waitFor` and the requests do not stall.
  jest.useFakeTimers({ advanceTimers: true });
  const server = open(({ query }: RecordedRequest) =>
    query.settlement_time === PASSED ? { result: [{ chain: [] }] } : chainOf(FIRST, 100),
  );
  // Replaces the listing from `open`. The second expiry is listed all along, so ending there would
  // mean that the tab skipped one.
  server.answer('GET /web/options/info', listing(PASSED, SECOND));
  await waitFor(() => expect(useMarketsStore.getState().activeDate).toBe(PASSED));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  server.answer('GET /web/options/info', listing(FIRST, SECOND));
  // Time for the tab to ask for the listing again.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(useMarketsStore.getState().activeDate).toBe(FIRST);
});

it('names each contract and its values to a screen reader', async () => {
  open(anyChain, { isScreenReaderOn: true });
  await showRows();
  // Only the start is matched, as more columns follow. The dashes stand for values that the
  // scripted chain leaves out.
  expect(await screen.findByLabelText(/^call 100, Type C, OI -, Mark -/)).toBeOnTheScreen();
  act(() => useMarketsStore.getState().setTableType('t-shape'));
  await showRows();
  expect(
    await screen.findByLabelText('call 110, BID -, ASK -, Mark -, Price / IV -'),
  ).toBeOnTheScreen();
});
