/*
 * Describes the phone and gives it a lasting id. Android supplies the id itself, while other
 * systems get a random one that is made once and kept in the keychain. The carrier comes from the
 * network state, name and version from the app's configuration.
 */
import { fetch as readNetwork } from '@react-native-community/netinfo';
import Constants from 'expo-constants';
import { uuid } from 'expo-modules-core';
import * as SecureStore from 'expo-secure-store';
import { Platform, type TurboModule, TurboModuleRegistry } from 'react-native';
import type { DeviceInfo } from './contract';

interface AndroidConstants extends TurboModule {
  getAndroidID(): string;
}

export const deviceInfo: DeviceInfo = {
  async readUniqueId() {
    if (Platform.OS !== 'android') return keychainId();
    return TurboModuleRegistry.getEnforcing<AndroidConstants>('PlatformConstants').getAndroidID();
  },

  async readCarrier() {
    const network = await readNetwork();
    // On Wi-Fi the carrier is undefined even if the phone has a SIM card, since only a cellular
    // connection is looked at.
    return network.type === 'cellular' ? (network.details.carrier ?? undefined) : undefined;
  },

  describe() {
    // Without a configuration the name and version are empty texts, and the build number falls
    // back to 1.
    const { name = '', version = '', android, ios } = Constants.expoConfig ?? {};
    const app = { appName: name, appVersion: version };

    if (Platform.OS === 'android') {
      const { Brand, Model, Release } = Platform.constants;
      return {
        ...app,
        buildNumber: String(android?.versionCode ?? 1),
        brand: Brand,
        model: Model,
        systemName: 'Android',
        systemVersion: Release,
      };
    }
    return {
      ...app,
      buildNumber: ios?.buildNumber ?? '1',
      brand: 'Apple',
      model: Platform.OS === 'ios' && Platform.isPad ? 'iPad' : 'iPhone',
      systemName: 'iOS',
      systemVersion: String(Platform.Version),
    };
  },
};

/** iOS keeps keychain entries when the app is deleted, so the id outlives an installation. */
async function keychainId() {
  const name = 'device-id';
  // Readable once the phone has been unlocked after a restart, even if locked again, and not
  // carried over to another device.
  const access = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const known = await SecureStore.getItemAsync(name, access);
  if (known) return known;
  const made = uuid.v4();
  // Awaited before the id is given out: if storing fails, the caller gets the error and not an id
  // that the next call would not find.
  await SecureStore.setItemAsync(name, made, access);
  return made;
}
