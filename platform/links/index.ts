import { Linking } from 'react-native';
import type { Links } from './contract';

export const links: Links = {
  open: (address) => Linking.openURL(address),
  openAppSettings: async () => false,
};
