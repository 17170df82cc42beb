import { useEffect } from 'react';
import { NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { log } from '@/config/reporting/log';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { useIsMarketChannelOpen } from '../market-channels/useIsMarketChannelOpen';
import { useAuthSocketSelector } from '../selectors/useAuthSocketSelector';
import { tradeToasts } from './tradeToasts';
import { useNotificationsPrivateChannelsSubscription } from './useNotificationsPrivateChannelsSubscription';
import { usePrivateChannelNotificationsMap } from './usePrivateChannelNotificationsMap';

/** Shows fills and results on the native screens; the hosted page has notices of its own. */
export function useSocketPrivateNotificationsHandler(isAppFocused: boolean) {
  const isAuthenticated = useAuthSocketSelector();
  // A lost network closes no screen, and the notice that tells of it must stay.
  const isScreenOpen = useIsMarketChannelOpen(
    NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL.TRADE_NOTIFICATIONS,
    useIsAppFocused(),
  );

  // Leaving the screens takes down all that is on show. The end of a login takes only what tells of
  // the user's trades, or the notice that it has ended would go as well.
  const notices = usePrivateChannelNotificationsMap(isScreenOpen);
  useEffect(() => {
    if (!isAuthenticated) tradeToasts.dismiss();
  }, [isAuthenticated]);

  useNotificationsPrivateChannelsSubscription({
    enabled: isAuthenticated && isScreenOpen && isAppFocused,
    updater: notices,
    logger: log.socket,
    logs: false,
  });
}
