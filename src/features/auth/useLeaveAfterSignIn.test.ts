/*
 * Checks where useLeaveAfterSignIn leads. That depends on who asked for the login, on the rule
 * that the way to sign in passes, and on the state of the exchange when the timers run. Each
 * mocked way of navigating reports to mockWent, so one list shows both the target and that nothing
 * else was called.
 */
import { renderHook } from '@testing-library/react-native';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useMarketsStore } from '@/data/api/markets/marketsStore';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useLeaveAfterSignIn } from './useLeaveAfterSignIn';

const mockWent = jest.fn();
jest.mock('@/shell/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({
    navigate: (...to: unknown[]) => mockWent('to', ...to),
    popToTop: () => mockWent('to the top'),
  }),
}));
jest.mock('@/shell/navigation/useCustomNavigation', () => ({
  useCustomNavigation: () => ({ handleCustomAuthFlowNavigate: () => mockWent('to the page') }),
}));
jest.mock('./useReplaceScreen', () => ({
  useReplaceScreen: () => (screen: string) => mockWent('instead to', screen),
}));

// webViewObjects and the settings store are shared by the whole module, so what one case sets
// would otherwise decide the next one's target.
beforeEach(() => {
  jest.useFakeTimers();
  mockWent.mockClear();
  webViewObjects.setIsAuthFromWebview(false);
  webViewObjects.setIsAuthFromNative(false, 'Home');
  useSettingsSlice.setState({ appStatus: 'live' });
});
afterEach(() => jest.useRealTimers());

const SECOND_STEP = { returnsToPage: true, end: 'top' } as const;
const EMAIL_LOGIN = { returnsToPage: false, end: 'home' } as const;

const askedByPage = () => webViewObjects.setIsAuthFromWebview(true, { path: '/trade' });
/**
 * Differs from askedByPage only by the native screen, and that turns the target of an e-mail login
 * from Home to the page.
 */
const askedOnTheWay = () =>
  webViewObjects.setIsAuthFromWebview(true, { nativeScreenPostLogin: 'AlgoHub', path: '/trade' });
const askedByWatchlist = () => webViewObjects.setIsAuthFromNative(true, 'MarketsWatchListTab');
/** Known only after the login has been answered. */
const degrade = () => useSettingsSlice.setState({ appStatus: 'degraded_mode' });

it.each([
  ['the page that asked', SECOND_STEP, askedByPage, ['to the page']],
  ['home, which ends an e-mail login', EMAIL_LOGIN, askedByPage, ['to', 'Home']],
  ['the page to which a native screen leads', EMAIL_LOGIN, askedOnTheWay, ['to the page']],
  ['the main tabs', SECOND_STEP, () => {}, ['to the top']],
  [
    'the watchlist',
    SECOND_STEP,
    askedByWatchlist,
    ['to', 'Markets', { screen: 'MarketsWatchListTab' }],
  ],
])('leads to %s', (_name, rule, prepare, way) => {
  prepare();
  renderHook(useLeaveAfterSignIn).result.current(rule);
  jest.runAllTimers();
  expect(mockWent.mock.calls).toEqual([way]);
  // The watchlist also needs its tab selected in the markets store; the route alone is not all
  // that is set.
  if (way[1] === 'Markets') expect(useMarketsStore.getState().activeMarketsTabIndex).toBe(0);
});

it('says that the exchange has degraded meanwhile, and goes nowhere once the user has left', () => {
  askedByWatchlist();
  renderHook(useLeaveAfterSignIn).result.current(EMAIL_LOGIN);
  // The second hook makes the same call but is unmounted before the timers run, so it must add
  // nothing to the list.
  const left = renderHook(useLeaveAfterSignIn);
  left.result.current(EMAIL_LOGIN);
  left.unmount();
  // The status changes only after both calls, which shows that it is read when the timer fires.
  // The notice then takes the place of the watchlist.
  degrade();
  jest.runAllTimers();
  expect(mockWent.mock.calls).toEqual([['instead to', 'DegradedModeNotifyScreen']]);
});
