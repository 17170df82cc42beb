/*
 * Checks the strip on three levels: the pure rules by a table, the hook with storage and the
 * settings store, and the text of the period. The fake clock starts at NOW and moves only when a
 * test advances it, so limits can be hit to the millisecond. Each hook test announces its own
 * maintenance before it opens the home screen.
 */
import { act, renderHook } from '@testing-library/react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import {
  clearStorage,
  getItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { calculateMaintenanceBannerValues } from './calculateMaintenanceBannerValues';
import { maintenancePeriod } from './maintenancePeriod';
import { useMaintenanceStrip } from './useMaintenanceStrip';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const NOW = Date.UTC(2026, 0, 15, 6);
const { HOME, TRADE } = MAIN_STACK;

beforeEach(() => {
  // Date.now follows this clock too, so the rules, the timers and the announcements agree.
  // Clearing the storage then drops a login or closing time left by the test before.
  jest.useFakeTimers({ now: NOW });
  clearStorage();
});

interface Case {
  /**
   * Counted from NOW in milliseconds; negative once the maintenance has begun.
   */
  startsIn: number;
  lasts: number | null;
  screenName?: string;
  isLoggedOut?: boolean;
}

// Many rows sit on a limit. For a short maintenance on the home screen the strip comes at 12
// hours, so 1 ms more hides it; the close button goes at 15 plus 5 minutes, so at 20 minutes it is
// already fixed. With 999 ms to the end, less than a second is left and the strip hides.
it.each<[string, Case, 'hidden' | 'closable' | 'fixed']>([
  ['12 h before a short one', { startsIn: 12 * HOUR, lasts: HOUR - 1000 }, 'closable'],
  ['earlier', { startsIn: 12 * HOUR + 1, lasts: HOUR - 1000 }, 'hidden'],
  ['a full hour counts as longer', { startsIn: 24 * HOUR, lasts: HOUR }, 'closable'],
  ['so do four hours', { startsIn: 24 * HOUR + 1, lasts: 4 * HOUR }, 'hidden'],
  ['more than four hours', { startsIn: 72 * HOUR, lasts: 4 * HOUR + 1000 }, 'closable'],
  ['no end known: a short one', { startsIn: 12 * HOUR, lasts: null }, 'closable'],
  ['no end known, long begun', { startsIn: -5 * DAY, lasts: null }, 'fixed'],
  ['20 min before a short one', { startsIn: 20 * MINUTE, lasts: HOUR / 2 }, 'fixed'],
  ['begun', { startsIn: -MINUTE, lasts: HOUR / 2 }, 'fixed'],
  ['within its last second', { startsIn: -HOUR, lasts: HOUR + 999 }, 'hidden'],
  ['trade screen', { startsIn: 48 * HOUR, lasts: 5 * HOUR, screenName: TRADE }, 'fixed'],
  ['another screen', { startsIn: HOUR, lasts: 5 * HOUR, screenName: 'Search' }, 'hidden'],
  ['logged out, short', { startsIn: HOUR, lasts: 3 * HOUR, isLoggedOut: true }, 'hidden'],
  ['logged out, long', { startsIn: 23 * HOUR, lasts: 6 * HOUR, isLoggedOut: true }, 'closable'],
])('strip: %s', (_name, { startsIn, lasts, screenName = HOME, isLoggedOut }, expected) => {
  const start = NOW + startsIn;
  const { shouldShowBanner, isClosable } = calculateMaintenanceBannerValues({
    startTimeInMillis: start,
    finishTimeInMillis: lasts === null ? null : start + lasts,
    screenName,
    isAuthenticated: !isLoggedOut,
    bannerClosedTime: null,
  });
  // Counts only for a shown strip, as a hidden one without a rule also reports itself closable.
  const shown = isClosable ? 'closable' : 'fixed';
  expect(shouldShowBanner ? shown : 'hidden').toBe(expected);
});

/**
 * Two hours long, so the rules for one to four hours apply: on the home screen, shown from 24
 * hours before and closable until 30 minutes before, less the margin.
 */
function announce(start: number, announcementTime = Date.now()) {
  useSettingsSlice
    .getState()
    .actions.setMaintenanceScheduled(start, start + 2 * HOUR, announcementTime);
}
const closingTime = () => getItemFromStorage(STORAGE_KEYS.MAINTENANCE_STRIP_CLOSING_TIME, null);

function openHome() {
  setItemToStorage(STORAGE_KEYS.AUTH, 'token');
  const { result } = renderHook(() => useMaintenanceStrip({ screenName: HOME }));
  return {
    close: () => act(() => result.current.onClose()),
    pass: (time: number) => act(() => jest.advanceTimersByTime(time)),
    look() {
      const { shouldShowBanner, isClosable } = result.current;
      return shouldShowBanner ? (isClosable ? 'closable' : 'fixed') : 'hidden';
    },
  };
}

it('comes on its day, however far ahead, and once closed returns shortly before the start', () => {
  // 40 days exceed the longest single timer, about 24.9 days, so the wait must be chained.
  announce(NOW + 40 * DAY);
  const home = openHome();
  home.pass(30 * DAY);
  expect(home.look()).toBe('hidden');
  home.pass(9 * DAY);
  expect(home.look()).toBe('closable');

  home.close();
  expect(home.look()).toBe('hidden');
  // Leaves 31 minutes to the start. The closed strip returns at 30, when the 35 minute mark of the
  // close button is past, hence fixed.
  home.pass(DAY - 31 * MINUTE);
  expect(home.look()).toBe('hidden');
  home.pass(MINUTE);
  expect(home.look()).toBe('fixed');
  expect(closingTime()).toBeNull();
});

it('loses its close button some minutes before a closed strip would return', () => {
  announce(NOW + HOUR);
  const home = openHome();
  // 60 minutes less 30 and the margin of 5 gives 25.
  home.pass(25 * MINUTE - 1);
  expect(home.look()).toBe('closable');
  home.pass(1);
  expect(home.look()).toBe('fixed');
});

it('returns with a newer announcement', () => {
  announce(NOW + 20 * HOUR);
  const home = openHome();
  home.close();
  // The announcement must be later than the closing, not equal to it.
  home.pass(MINUTE);
  act(() => announce(NOW + 21 * HOUR));
  expect(home.look()).toBe('closable');
});

it('forgets after two days that it was closed', () => {
  announce(NOW + 20 * HOUR, NOW - 3 * DAY);
  // The announcement is older than the closing, so age alone clears it, at exactly two days.
  setItemToStorage(STORAGE_KEYS.MAINTENANCE_STRIP_CLOSING_TIME, NOW - 2 * DAY);
  expect(openHome().look()).toBe('closable');
});

it('names the day of the end only when it is another one', () => {
  const start = new Date(2026, 2, 5, 23).getTime();
  expect(maintenancePeriod(start, start + HOUR / 2)).toMatch(
    /^From 05 Mar 11:00 PM - 11:30 PM \(.+\)$/,
  );
  expect(maintenancePeriod(start, start + 4 * HOUR)).toMatch(
    /^From 05 Mar 11:00 PM to 06 Mar 3:00 AM \(.+\)$/,
  );
});
