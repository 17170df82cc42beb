/*
 * Feeds network states to the mounted hook and reads the result from React Query's online manager.
 */
import { onlineManager } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { scriptDevice } from '@/platform/testing/scriptedDevice';
import { lineChanged } from './onlineFlag';
import { useOnlineManager } from './useOnlineManager';

it('counts as online while the internet, or a live feed, is known to be in reach', () => {
  const device = scriptDevice();
  const { unmount } = renderHook(() => useOnlineManager());
  const isOnlineAt = (isConnected: boolean, isInternetReachable: boolean | null) => {
    device.setNetwork({ isConnected, isInternetReachable });
    return onlineManager.isOnline();
  };

  // Null means not known, which counts as offline.
  expect(isOnlineAt(true, null)).toBe(false);
  expect(isOnlineAt(true, true)).toBe(true);
  expect(isOnlineAt(false, true)).toBe(false);
  lineChanged({ isFeedOpen: true });
  // An open feed makes up for unreachable internet, but not for a missing connection.
  expect(isOnlineAt(true, false)).toBe(true);
  expect(isOnlineAt(false, false)).toBe(false);
  lineChanged({ isFeedOpen: false });
  unmount();
  // After unmounting, a good network state is no longer heard.
  expect(isOnlineAt(true, true)).toBe(false);
  device.restore();
});
