import { NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL } from '@app/config/environment/socketChannels';
import { log } from '@app/config/reporting/log';
import { useIsMarketChannelOpen } from '../market-channels/useIsMarketChannelOpen';
import { useAuthSocketSelector } from '../selectors/useAuthSocketSelector';
import { useNotificationsPrivateChannelsSubscription } from './useNotificationsPrivateChannelsSubscription';
import { usePrivateChannelNotificationsMap } from './usePrivateChannelNotificationsMap';

/** Shows fills and results on the native screens; the hosted page has notices of its own. */
export function useSocketPrivateNotificationsHandler(isAppFocused: boolean) {
  const isAuthenticated = useAuthSocketSelector();
  const isScreenOpen = useIsMarketChannelOpen(
    NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL.TRADE_NOTIFICATIONS,
    isAppFocused,
  );

  useNotificationsPrivateChannelsSubscription({
    enabled: isAuthenticated && isScreenOpen,
    // Leaving the screens takes down what is on show. The end of a login must not: that would take
    // its own notice with it.
    updater: usePrivateChannelNotificationsMap(isScreenOpen),
    logger: log.socket,
    logs: false,
  });
}
