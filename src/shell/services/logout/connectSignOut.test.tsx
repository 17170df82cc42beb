/*
 * Checks that the end of a login reaches the outside services and voids the phone's push address,
 * later if it fails at first. The logout code runs as in the app, and the recorder shows what the
 * services were told. What links a failed attempt to its repetition is a mark in storage, which
 * stays until the address has been deleted.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { clearUserData } from '@/data/api/cache/clearUserData';
import { handleLogout } from '@/data/api/session/useLogout';
import { useUserDetails } from '@/data/api/session/useUserDetails';
import { logIn } from '@/data/api/testing/scriptedServer';
import { pushMessages } from '@/platform/push-messages';
import { vendorCalls } from '@/platform/vendor-recorder';
import { useMoengageInit } from '../engagement/engagement';
import { connectSignOut } from './connectSignOut';

beforeEach(() => {
  // The renewal reads this token after the deletion and passes it on, which gives the last call
  // expected below.
  jest.spyOn(pushMessages, 'readToken').mockResolvedValue('new-address');
  connectSignOut();
  renderHook(() => [useUserDetails(), useMoengageInit()]);
});
afterEach(() => jest.restoreAllMocks());

it.each([
  ['the user', handleLogout],
  ['the exchange', clearUserData],
])('makes each outside service forget a user whose login %s has ended', async (_name, end) => {
  const voided = jest.spyOn(pushMessages, 'deleteToken');
  act(() => logIn({ id: 4711, token: 'SECRET' }));
  vendorCalls.length = 0;

  // The asynchronous act lets the deletion and the reading of the new token finish before the
  // calls are compared.
  await act(async () => end());

  expect(vendorCalls.map(({ service, call }) => `${service} ${call}`)).toEqual([
    'engagement logOut',
    'crash-reporting setUser',
    'crash-logs setUserId',
    'crash-logs setAttributes',
    'product-analytics flush',
    'product-analytics reset',
    'product-analytics registerSuperProperties',
    'engagement setPushToken',
  ]);
  expect(JSON.stringify(vendorCalls)).not.toMatch(/SECRET|4711/);
  expect(voided).toHaveBeenCalledTimes(1);
});

it.each([
  ['at the next start', connectSignOut],
  [
    'with the next connection',
    () => {
      // Each change calls the subscribers, but the second finds the first renewal still running
      // and shares it, so only one further deletion is tried.
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    },
  ],
])('makes up %s for an address that could not be voided', async (_name, returnLater) => {
  const voided = jest
    .spyOn(pushMessages, 'deleteToken')
    .mockRejectedValueOnce(new Error('offline'));
  act(() => logIn());
  await act(async () => handleLogout());
  await act(async () => returnLater());
  expect(voided).toHaveBeenCalledTimes(2);
  await act(async () => returnLater());
  // The second attempt succeeded and removed the mark, so another return has nothing left to void.
  expect(voided).toHaveBeenCalledTimes(2);
});
