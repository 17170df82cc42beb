/*
 * Presses the tabs' buttons and checks what that leaves in the trade store and on the screen. Each
 * test gets a new render with a scripted server that has no assets. Trades are put straight into
 * the public market store, so no socket is involved.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@/config/texts/i18n';
import { ApiProviders, scriptedServer } from '@/data/api/testing/scriptedServer';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { usePublicMarketStore } from '../publicMarketStore';
import { TradeInfoTabs } from './TradeInfoTabs';

/** Waits until what the press brings has loaded. */
const press = (testID: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(testID));
  });
/**
 * Reads the store at each call, since getState gives a snapshot that later presses do not change.
 */
const view = () => {
  const { isFullscreen, isShowRecentTradesAndInfo, tab } = useTradeStore.getState();
  return { isFullscreen, isShown: isShowRecentTradesAndInfo, tab };
};

beforeEach(() => {
  // Set before the render, so that timers started by the components are fake ones too and a test
  // can advance them.
  jest.useFakeTimers();
  scriptedServer({ 'GET /v2/assets': { result: [] } });
  render(<TradeInfoTabs />, { wrapper: ApiProviders });
});
afterEach(() => jest.useRealTimers());

/**
 * Prices count up from 100, so nine trades give 100 to 108, which all match the pattern for three
 * digits. Only the first has a taker as buyer, hence the single B expected below.
 */
const fill = (count: number) =>
  act(() =>
    usePublicMarketStore.setState({
      trades: Array.from({ length: count }, (_, place) => ({
        price: 100 + place,
        size: 1,
        timestamp: 1_768_464_000_000_000,
        buyer_role: place === 0 ? 'taker' : 'maker',
      })),
    }),
  );

it('opens with a tab, and leaves full screen when it closes', async () => {
  await press('info/button-group');
  expect(view()).toEqual({ isFullscreen: false, isShown: true, tab: 'info' });
  // The suffix of a toggle's test ID tells its state before the press: off here, on for the open
  // panel below.
  await press('toggle-fullscreen-off/iconButton');
  expect(view().isFullscreen).toBe(true);
  await press('show-password-on/iconButton');
  expect(view()).toEqual({ isFullscreen: false, isShown: false, tab: 'info' });
  expect(screen.queryByTestId('toggle-fullscreen-off/iconButton')).toBeNull();
});

it('waits five seconds for trades before it says that there are none', async () => {
  await press('recent-trades/button-group');
  expect(screen.getByText('Fetching all trades')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(screen.getByText('No data found')).toBeTruthy();
});

it('shows seven trades beside the order form, and all of them in full screen', async () => {
  await press('recent-trades/button-group');
  fill(9);
  expect(screen.getAllByText(/^1\d\d$/)).toHaveLength(7);
  expect(screen.getAllByText('B')).toHaveLength(1);
  await press('see-less/button');
  expect(screen.getAllByText(/^1\d\d$/)).toHaveLength(9);
  expect(screen.getByText('See less')).toBeTruthy();
});
