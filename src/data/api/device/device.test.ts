/*
 * Checks two things about the client: the user agent is built once from the platform's description
 * of the device, and the status store ranks maintenance notices. The first test loads its modules
 * afresh for each case, while the second drives one shared store through an ordered series of
 * actions.
 */
import type { deviceInfo } from '@/platform/device-info';
import { useSettingsSlice } from './appStatusStore';

const description = {
  appName: 'Client',
  appVersion: '1.2.0',
  buildNumber: '7',
  brand: 'google',
  model: 'Pixel 8',
  systemName: 'Android',
  systemVersion: '14',
};

it.each([
  ['a phone', description, 'Client/1.2.0 (7) Android/14 (Pixel 8)'],
  ['a platform that does not tell', undefined, 'DedirEdaroruv/1.0.0'],
])('names itself once on %s', (_name, told, expected) => {
  // `generateUserAgent` keeps its first result for the life of its module, so without a fresh
  // registry the second case would get the first one's text. Both requires belong inside, so that
  // the spy sits on the very object the module reads.
  jest.isolateModules(() => {
    const { generateUserAgent } = require('./deviceInfo') as typeof import('./deviceInfo');
    const platform = require('@/platform/device-info') as { deviceInfo: typeof deviceInfo };
    // Only one call is answered with `told`, so the second agent has to come from the kept result.
    jest.spyOn(platform.deviceInfo, 'describe').mockReturnValueOnce(told);
    expect([generateUserAgent(), generateUserAgent()]).toEqual([expected, expected]);
  });
});

it('keeps the exchange status unless told otherwise', () => {
  const { actions } = useSettingsSlice.getState();
  const status = () => useSettingsSlice.getState().appStatus;

  actions.setMaintenanceStarted(9, 5);
  actions.setMaintenanceScheduled(1, 2, 3);
  expect(status()).toBe('maintenance');
  actions.updateAppStatus(1, 2, 3);
  expect(status()).toBeUndefined();
  // In microseconds, so that older statuses of the server count as outdated.
  const now = Date.now();
  actions.setMaintenanceFinished();
  expect(status()).toBe('live');
  expect(useSettingsSlice.getState().lastUpdatedTime).toBeGreaterThanOrEqual(now * 1000);
});
