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
  const enabled = isAuthenticated && isScreenOpen;

  useNotificationsPrivateChannelsSubscription({
    enabled,
    updater: usePrivateChannelNotificationsMap(enabled),
    logger: log.socket,
    logs: false,
  });
}
