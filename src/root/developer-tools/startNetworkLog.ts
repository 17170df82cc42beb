import { isDevMode } from '@/config/environment/appConstants';
import { ENABLE_NETWORK_LOGGER } from '@/config/environment/environment';

/** Called at start-up, before the first request. Only development builds can have the log. */
export function startNetworkLog() {
  if (!isDevMode || !ENABLE_NETWORK_LOGGER) return;
  const { recordRequests } =
    require('./network-log/recordRequests') as typeof import('./network-log/recordRequests');
  recordRequests({
    mostRequests: 50,
    // Addresses without a host are the client's own files.
    ignoredHosts: [''],
    // Where the bundler is asked for the lines of an error.
    ignoredAddresses: ['http://localhost:8081/symbolicate'],
  });
}
