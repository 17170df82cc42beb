import { onlineManager } from '@tanstack/react-query';

/** What is known of the way to the exchange. Until somebody tells, it counts as open. */
const line = { isConnected: true, isInternetFound: true, isFeedOpen: false };

/** Whether the device has any network, whatever lies behind it. */
export const hasNetwork = () => line.isConnected;

/**
 * Queries go out while the device is connected and the internet was found. An open live feed counts as
 * much: the look for the internet asks one host alone, which may fail while the exchange answers.
 */
export function lineChanged(change: Partial<typeof line>) {
  Object.assign(line, change);
  onlineManager.setOnline(line.isConnected && (line.isInternetFound || line.isFeedOpen));
}
