/*
 * Checks where an incoming push message ends up: with the engagement service or on the phone's
 * display. The first test sends messages through the global receiver and reads the recorded calls.
 * The second loads the modules afresh as on iOS and calls the background handler itself.
 */
import { renderHook } from '@testing-library/react-native';
import { notifications } from '@/platform/notifications';
import type { PushMessages } from '@/platform/push-messages/contract';
import { vendorCalls } from '@/platform/vendor-recorder';
import { useMoengageInit } from '../engagement/engagement';
import { startPushIntake } from './pushIntake';

const receive = async (message: Parameters<NonNullable<typeof __receivePush>>[0]) => {
  vendorCalls.length = 0;
  await globalThis.__receivePush?.(message);
  return vendorCalls.map(({ service, args }) => [service, ...args]);
};

it('gives campaigns to their service and shows everything else', async () => {
  // A campaign in the foreground would otherwise wait for the service's start and not be recorded.
  renderHook(useMoengageInit);
  startPushIntake();

  const campaign = { push_from: 'moengage', gcm_title: 'Offer' };
  // The campaign has a title too, yet is not displayed here: its sender alone decides.
  expect(await receive({ data: campaign, notification: { title: 'Offer' } })).toEqual([
    ['engagement', campaign],
  ]);
  expect(await receive({ data: { route: '/app' } })).toEqual([
    ['notifications', { title: '', body: '', data: { route: '/app' }, isHighPriority: true }],
  ]);
  const android = { imageUrl: 'https://x.example/a.png' };
  // No data was sent, so it is passed on as undefined, which toEqual treats like a missing key.
  expect(await receive({ notification: { title: 'Filled', body: 'Order', android } })).toEqual([
    [
      'notifications',
      { title: 'Filled', body: 'Order', isHighPriority: true, largeIcon: android.imageUrl },
    ],
  ]);

  // The failure is logged on the way, so receiving does not reject and nothing is recorded.
  jest.spyOn(notifications, 'display').mockRejectedValueOnce(new Error('no channel'));
  expect(await receive({ notification: { title: 'Lost' } })).toEqual([]);
});

it('shows in the background of iOS only what the system does not show itself', () =>
  jest.isolateModulesAsync(async () => {
    // Has to come before the modules are required, since they take in the platform while loading.
    // Imports at the top of the file would already be bound to the other platform.
    jest.doMock('@/platform/window', () => ({ appWindow: { platform: 'ios' } }));
    const { pushMessages } = require('@/platform/push-messages');
    const listen = jest.spyOn(pushMessages, 'listen');
    const display = jest.spyOn(require('@/platform/notifications').notifications, 'display');
    require('./pushIntake').startPushIntake();

    // Listening is only spied on, so the handlers can be taken from its arguments and called
    // directly.
    const [handlers] = listen.mock.lastCall as Parameters<PushMessages['listen']>;
    const { onBackground } = handlers;
    await onBackground?.({ notification: { title: 'Filled', body: 'Order' }, data: {} });
    expect(display).not.toHaveBeenCalled();
    await onBackground?.({ data: { route: '/app' } });
    // Still one call in all: the message with texts added none, the one with data alone was
    // displayed.
    expect(display).toHaveBeenCalledTimes(1);
  }));
