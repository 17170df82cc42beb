import { renderHook } from '@testing-library/react-native';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useSystemStatusHandler } from './useSystemStatusHandler';

const NOW = Date.UTC(2026, 0, 15, 6);
const HOUR = 3_600_000;
const AHEAD = { maintenance_start_time: (NOW + HOUR) * 1000 };
const PAST = { maintenance_start_time: String((NOW - HOUR) * 1000) };

/** Status, start of the window in hours from now, and the time stamp applied last. */
function state() {
  const { appStatus, maintenanceStartTime, lastUpdatedTime } = useSettingsSlice.getState();
  const start = maintenanceStartTime && (maintenanceStartTime - NOW) / HOUR;
  return [appStatus, start, lastUpdatedTime];
}

beforeEach(() => useSettingsSlice.setState(useSettingsSlice.getInitialState()));

async function start() {
  const socket = await startScriptedSocket();
  jest.setSystemTime(NOW);
  renderHook(() => useSystemStatusHandler(useIsAppFocused()));
  await socket.settle();
  return socket;
}

it('runs on the second socket', async () => {
  const { follow } = await start();
  await follow([
    ['background', 'second: subscribe system_status'],
    // The line is asked for a sign of life, and the subscription renewed.
    ['return', ...Array(2).fill('second: subscribe system_status')],
  ]);
});

it('follows a maintenance through its events, whatever comes late or twice', async () => {
  const { push } = await start();
  const happened: unknown[] = [];
  const sequence: [message: object, ...state: unknown[]][] = [
    [
      { event: 'snapshot', status: 'degraded_mode', timestamp: 10, ...PAST },
      'degraded_mode',
      -1,
      10,
    ],
    [{ event: 'app_status_update', status: 'live', timestamp: 10 }, 'degraded_mode', -1, 10],
    [{ event: 'maintenance_scheduled', timestamp: 20, ...PAST }, 'degraded_mode', -1, 10],
    [{ event: 'maintenance_scheduled', timestamp: 20, ...AHEAD }, 'degraded_mode', 1, 20],
    [{ event: 'maintenance_started', timestamp: 40 }, 'maintenance', null, 40],
    [{ event: 'maintenance_cancelled', status: 'live', timestamp: 30 }, 'maintenance', null, 40],
    [{ event: 'unknown', timestamp: 45 }, 'maintenance', null, 40],
    [{ event: 'maintenance_finished', timestamp: 50 }, 'live', null, 50],
    [{ event: 'app_status_update', status: 'degraded_mode' }, 'degraded_mode', 0, 0],
  ];
  for (const [message] of sequence) {
    await push({ type: 'system_status', ...message });
    happened.push([message, ...state()]);
  }
  expect(happened).toEqual(sequence);
});
