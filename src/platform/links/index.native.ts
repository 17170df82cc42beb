/*
 * Passes the contract on to React Native's Linking. The null that it gives after a plain start
 * becomes undefined here.
 */
import { Linking } from 'react-native';
import type { Links } from './contract';

export const links: Links = {
  open: (address) => Linking.openURL(address),
  async openAppSettings() {
    await Linking.openSettings();
    return true;
  },
  readInitial: async () => (await Linking.getInitialURL()) ?? undefined,
  subscribe(onLink) {
    const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
    return () => subscription.remove();
  },
};
