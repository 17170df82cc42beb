/*
 * Checks both ends of the maintenance status: how a settings answer becomes state in the shared
 * app status store, and how the screen turns that state into a countdown. The table replaces the
 * settings selector, runs the hook once and compares the store. The last two tests skip the
 * settings, write the store through its own action and render the screen. All of them rely on a
 * fixed clock and on a store that is put back before each test.
 */
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import '@/config/texts/i18n';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import * as settings from '@/data/api/settings/useSettingsSelectors';
import { MaintenanceScreen } from './MaintenanceScreen';
import { useMaintanceScreenData } from './useMaintanceScreenData';

/**
 * Ten seconds past a full minute, so that rounding to the minute has something to drop.
 */
const NOW = Date.UTC(2026, 0, 15, 6, 0, 10);
const MINUTE = 60_000;
const INITIAL = useSettingsSlice.getInitialState();

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  // With `true` the state is replaced, not merged, so nothing a former test wrote stays behind.
  // The initial state has to be the complete one, actions included.
  useSettingsSlice.setState(INITIAL, true);
});
afterEach(() => jest.restoreAllMocks());

/**
 * The settings give their times in microseconds, the store keeps milliseconds. The window is
 * therefore written once in each unit.
 */
const micro = (milliseconds: number) => milliseconds * 1000;
const STAMP = micro(NOW);
const start = NOW + 60 * MINUTE;
const finish = NOW + 90 * MINUTE;
const announced = NOW - MINUTE;
const window = {
  maintenanceStartTime: micro(start),
  maintenanceEndTime: micro(finish),
  maintenanceAnnounceTime: micro(announced),
};
const scheduled = {
  appStatus: 'live',
  maintenanceStartTime: start,
  maintenanceFinishTime: finish,
  maintenanceAnnouncementTime: announced,
};
const noWindow = {
  maintenanceStartTime: null,
  maintenanceFinishTime: null,
  maintenanceAnnouncementTime: null,
};

it.each([
  ['a window ahead is announced', { appStatus: 'live' }, window, scheduled],
  [
    'a window that has begun is no announcement',
    { appStatus: 'live' },
    { ...window, maintenanceStartTime: micro(NOW - MINUTE) },
    { appStatus: 'live', ...noWindow },
  ],
  [
    'a window without an end is no announcement',
    { appStatus: 'degraded_mode' },
    { ...window, maintenanceEndTime: 0 },
    { appStatus: 'degraded_mode', ...noWindow },
  ],
  [
    'maintenance keeps only its end',
    { appStatus: 'maintenance' },
    window,
    { appStatus: 'maintenance', ...noWindow, maintenanceFinishTime: finish },
  ],
  ['a status as old as the one applied counts', { lastUpdatedTime: STAMP }, window, scheduled],
  ['an older status does not', { lastUpdatedTime: STAMP - 1 }, window, noWindow],
  ['nor one of unknown age', { lastUpdatedTime: undefined }, window, noWindow],
  ['nor an absent one', { appStatus: undefined }, window, noWindow],
])('settings: %s', (_name, part, maintenanceDetails, expected) => {
  // Only the stamp is set. The rows whose status is ignored thus find the window still at its
  // initial nulls.
  useSettingsSlice.setState({ lastUpdatedTime: STAMP });
  // The row's part comes last and can override the status or the stamp. By default the stamp is
  // one microsecond newer than the applied one.
  const view = { appStatus: 'live', lastUpdatedTime: STAMP + 1, maintenanceDetails, ...part };
  jest
    .spyOn(settings, 'useSettingsSelectors')
    .mockReturnValue(view as ReturnType<typeof settings.useSettingsSelectors>);

  renderHook(useMaintanceScreenData);
  expect(useSettingsSlice.getState()).toMatchObject(expected);
});

it('counts down to the minute in which the maintenance ends, then promises no time', () => {
  useSettingsSlice.getState().actions.setMaintenanceStarted(NOW + 61 * MINUTE);
  render(<MaintenanceScreen />);
  const timeLeft = () => screen.getByTestId('maintenance-time-left').props.children;

  expect(timeLeft()).toBe('1 hr 1 min remaining');
  // Moves the clock and fires the 30-second updates on the way. It is then 7:00:10 and the end is
  // 7:01:10, which leaves one whole minute.
  act(() => jest.advanceTimersByTime(60 * MINUTE));
  expect(timeLeft()).toBe('1 min remaining');
  expect(screen.getByText(/back online by \d\d Jan \d+:\d\d [AP]M local time/)).toBeTruthy();

  act(() => jest.advanceTimersByTime(MINUTE));
  expect(timeLeft()).toBe('Few mins remaining');
  expect(screen.getByText(/back online soon/)).toBeTruthy();
});

it('promises no time for a maintenance without an end', () => {
  useSettingsSlice.getState().actions.setMaintenanceStarted(0);
  render(<MaintenanceScreen />);
  expect(screen.getByText('Few mins remaining')).toBeTruthy();
  expect(screen.getByText(/back online soon/)).toBeTruthy();
});
