/*
 * Plays the start of the client with a given permission and a given answer, then checks whether
 * the user was asked, what the services were told and how many warnings came up. The helper
 * replaces the phone's answers, while the hook and the storage behind it do their usual work.
 * Storage therefore carries over between two starts in one test and is cleared after each test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { clearStorage } from '@/config/storage/keyValueStorage';
import { notifications } from '@/platform/notifications';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/contract';
import { showSystemAlert } from '@/platform/system-alert';
import { vendorCalls } from '@/platform/vendor-recorder';
import { useMoengageInit } from '../engagement/engagement';
import { useNotificationPermission } from './useNotificationPermission';

jest.mock('@/platform/system-alert', () => ({ showSystemAlert: jest.fn() }));
const alert = jest.mocked(showSystemAlert);

/** One start of the client on a phone whose system and maker both save power. */
async function startOnPhone(before: PermissionStatus, answer: PermissionStatus) {
  jest.replaceProperty(notifications, 'isSupported', true);
  jest.spyOn(notifications, 'isBatteryOptimized').mockResolvedValue(true);
  jest.spyOn(notifications, 'hasPowerManager').mockResolvedValue(true);
  // The first value answers the check before the question, the second the check that precedes the
  // warnings. Swapping them would change which branch runs.
  jest.spyOn(permissions, 'check').mockResolvedValueOnce(before).mockResolvedValueOnce(answer);
  jest.spyOn(permissions, 'request').mockResolvedValue(answer);
  // Comes before the permission hook, or the news of an allowed push would stay in the waiting
  // list and be missing from the result.
  renderHook(useMoengageInit);
  vendorCalls.length = 0;
  alert.mockClear();

  renderHook(useNotificationPermission);
  // The event of a refusal waits for a quiet moment, which comes late on a busy machine.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  const asked = jest.mocked(permissions.request).mock.calls.length > 0;
  // A second start in the same test would otherwise count the request of the first.
  jest.mocked(permissions.request).mockClear();
  return { asked, told: vendorCalls.map(({ call }) => call), warnings: alert.mock.calls.length };
}

afterEach(clearStorage);

// Two warnings mean one for each kind of power saving. A blocked permission counts as neither
// allowed nor newly refused, so nobody is told.
it.each<[string, PermissionStatus, PermissionStatus, object]>([
  ['allows', 'denied', 'granted', { asked: true, told: ['pushAllowed'], warnings: 2 }],
  ['refuses', 'denied', 'denied', { asked: true, told: ['track'], warnings: 0 }],
  ['has refused for good', 'blocked', 'blocked', { asked: true, told: [], warnings: 0 }],
  [
    'is not asked by an old system',
    'unavailable',
    'unavailable',
    { asked: false, told: ['pushAllowed'], warnings: 0 },
  ],
])('when the user %s', async (_name, before, answer, expected) => {
  expect(await startOnPhone(before, answer)).toEqual(expected);
});

it('warns of power saving once', async () => {
  expect(await startOnPhone('denied', 'granted')).toMatchObject({ warnings: 2 });
  // Permission is still there, but the first start has left its mark in storage.
  expect(await startOnPhone('granted', 'granted')).toMatchObject({ warnings: 0 });
});
