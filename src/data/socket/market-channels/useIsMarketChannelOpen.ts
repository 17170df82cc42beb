import { shouldSubscribeToSocket } from '@/config/web-app/socketScreens';
import { useIsUnderMaintenance } from '@/data/api/device/appStatusStore';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';

/** Prices run only while somebody can look at them: in focus, on their screens, outside maintenance. */
export function useIsMarketChannelOpen(channel: string, isAppFocused: boolean) {
  const activeScreen = useDeviceDetailsStore(activeScreenSelector);
  const isUnderMaintenance = useIsUnderMaintenance();
  return isAppFocused && !isUnderMaintenance && !!shouldSubscribeToSocket(channel, activeScreen);
}
