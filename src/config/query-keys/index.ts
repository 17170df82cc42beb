/** The names of cached data, mutations and socket channels, for other rooms. */
export {
  NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL,
  NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL,
  PRIVATE_SOCKET_CHANNEL,
  SOCKET_CHANNEL,
} from '../environment/socketChannels';
export { ENABLED_WALLETS } from '../values/enabledWallets';
export { CACHE_KEYS, LOGOUT_CACHE_CLEAR } from './cacheKeys';
export { MUTATION_KEYS } from './mutationKeys';
export { SocketConnectionStatusMessage } from './socketStatus';
