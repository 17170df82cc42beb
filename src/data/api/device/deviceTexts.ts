import { once } from 'es-toolkit/function/once';
import { deviceInfo } from '@/platform/device-info';
import type { NetworkStatus } from '@/platform/network-state/contract';

/** Such as "googlePixel 8 - Android:14"; absent where the platform does not tell. */
export const deviceText = once(() => {
  const device = deviceInfo.describe();
  if (!device) return undefined;
  return `${device.brand}${device.model} - ${device.systemName}:${device.systemVersion}`;
});

/** The generation on a cellular network, such as "5g", else the type of the network. */
export const networkModeOf = ({ type, cellularGeneration }: NetworkStatus) =>
  type === 'cellular' ? cellularGeneration : type;
