import { onlineManager } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { scriptDevice } from '@/platform/testing/scriptedDevice';
import { useOnlineManager } from './useOnlineManager';

it('counts as online only while the internet is known to be in reach', () => {
  const device = scriptDevice();
  const { unmount } = renderHook(() => useOnlineManager());
  const isOnlineAt = (isConnected: boolean, isInternetReachable: boolean | null) => {
    device.setNetwork({ isConnected, isInternetReachable });
    return onlineManager.isOnline();
  };

  expect(isOnlineAt(true, null)).toBe(false);
  expect(isOnlineAt(true, true)).toBe(true);
  expect(isOnlineAt(false, true)).toBe(false);
  unmount();
  expect(isOnlineAt(true, true)).toBe(false);
  device.restore();
});
