import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';

/** Empty until the device has been looked at. */
export const deviceId = () => useDeviceDetailsStore.getState().uid ?? '';
