import { memo, useEffect, useState } from 'react';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { networkState } from '@/platform/network-state';
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';
import { useSocketPrivateChannelsHandler } from '../account/useSocketPrivateChannelsHandler';
import { useSocketAuthStore } from '../authentication/socketAuthStore';
import { useSocketAuthTokenHandler } from '../authentication/useSocketAuthTokenHandler';
import { ws } from '../connection/WebSocketManager';
import { useProductUpdatesHandler } from '../exchange-status/useProductUpdatesHandler';
import { useSystemStatusHandler } from '../exchange-status/useSystemStatusHandler';
import { useLastTradedHandler } from '../last-traded-price/useLastTradedHandler';
import { MarkPriceHandlerComponent } from '../mark-price/MarkPriceHandlerComponent';
import { SpotHandlerComponent } from '../spot-price/SpotHandlerComponent';
import { TickerSocketHandlerComponent } from '../ticker/TickerSocketHandlerComponent';
import { useSocketPrivateNotificationsHandler } from '../trade-notices/useSocketPrivateNotificationsHandler';
import { SocketComponent } from './SocketComponent';
import { useFeedForQueries } from './useFeedForQueries';

/** In the order in which they act on the same change. */
const HANDLER_HOOKS = {
  useFeedForQueries,
  useSocketAuthTokenHandler,
  useSocketPrivateChannelsHandler,
  useSocketPrivateNotificationsHandler,
  useSystemStatusHandler,
  useProductUpdatesHandler,
  useLastTradedHandler,
};

/** Every live channel of the client, mounted once. Draws nothing. */
export const SocketHandlers = memo(function SocketHandlers() {
  const isAppInFront = useIsAppFocused();
  const isConnected = useIsNetworkConnected();
  const isAppFocused = isAppInFront && isConnected;

  useEffect(() => {
    // Positions may change unseen from here on.
    if (!isAppFocused) usePrivateChannelsStore.getState().setIsPositionSnapshotReceived(false);
  }, [isAppFocused]);

  return (
    <>
      {Object.entries(HANDLER_HOOKS).map(([name, hook]) => (
        <SocketComponent key={name} hook={hook} isAppFocused={isAppFocused} />
      ))}
      <SpotHandlerComponent isAppFocused={isAppFocused} />
      <MarkPriceHandlerComponent isAppFocused={isAppFocused} />
      <TickerSocketHandlerComponent isAppFocused={isAppFocused} />
      <ConnectionsEnd />
    </>
  );
});

/** False until the platform has reported. */
function useIsNetworkConnected() {
  const [isConnected, setIsConnected] = useState(false);
  useEffect(() => networkState.subscribe((status) => setIsConnected(status.isConnected)), []);
  return isConnected;
}

/**
 * Closes every socket with the hub. Effects end in the order of the components, so this one stands
 * last: the handlers release their channels first, which would otherwise open new sockets.
 */
function ConnectionsEnd() {
  useEffect(
    () => () => {
      ws.closeAllConnections();
      // Or a hub that is mounted again would ask for the account's channels before it logs in.
      useSocketAuthStore.getState().resetSocketAuth();
    },
    [],
  );
  return null;
}
