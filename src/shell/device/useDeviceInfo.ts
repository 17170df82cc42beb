import { useState } from 'react';
import { Platform } from 'react-native';
import { deviceText, networkModeOf } from '@/data/api/device/deviceTexts';
import { deviceInfo } from '@/platform/device-info';
import { networkState } from '@/platform/network-state';
import { useNetworkStatus } from './useNetworkStatus';

const description = deviceInfo.describe();

/** What device this is. The carrier and the kind of network are known once they were asked for. */
export function useDeviceInfo() {
  const network = useNetworkStatus();
  const [carrier, setDeviceCarrier] = useState('');
  const [networkType, setNetworkType] = useState('');

  async function getNetworkInfo() {
    setDeviceCarrier((await deviceInfo.readCarrier()) ?? '');
    setNetworkType((await networkState.read()).type ?? '');
  }

  return {
    appOsVersion: description?.systemVersion,
    /** On Android the level of its programming interface. */
    appVersion: Platform.Version,
    brand: description?.brand,
    carrier,
    device: deviceText(),
    getNetworkInfo,
    isConnected: network?.isConnected,
    model: description?.model,
    networkMode: network && networkModeOf(network),
    networkType,
    setDeviceCarrier,
    setNetworkType,
    systemName: description?.systemName,
  };
}
