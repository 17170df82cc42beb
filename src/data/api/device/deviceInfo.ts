import { once } from 'es-toolkit/function/once';
import { PLATFORM } from '@/config/layout/platformValues';
import { deviceInfo } from '@/platform/device-info';
import { useUidStore } from './uidStore';

const UNKNOWN_AGENT = 'DedirEdaroruv/1.0.0';

/** What the client calls itself in the bodies of some requests. */
export const generateUserAgent = once(() => {
  const device = deviceInfo.describe();
  if (!device) return UNKNOWN_AGENT;
  const { appName, appVersion, buildNumber, systemName, systemVersion, model } = device;
  return `${appName}/${appVersion} (${buildNumber}) ${systemName}/${systemVersion} (${model})`;
});

/** The fields by which the server recognises the device. */
export const getDeviceInfo = () => ({
  device_id: useUidStore.getState().uid,
  device_os_type: PLATFORM,
  user_agent: generateUserAgent(),
});
