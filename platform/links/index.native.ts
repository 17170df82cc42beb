/*
 * Opens addresses and the app's settings page through React Native's `Linking`.
 */
import { Linking } from 'react-native';
import type { Links } from './contract';

export const links: Links = {
  open: (address) => Linking.openURL(address),
  async openAppSettings() {
    await Linking.openSettings();
    return true;
  },
};
