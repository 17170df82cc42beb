import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { log } from '@/config/reporting/log';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { type ProfileReply, useProfileQuery } from '@/data/api/profile/useProfileQuery';
import { useAuthSocketSelector } from '../selectors/useAuthSocketSelector';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';
import { usePrivateChannelActions } from './usePrivateChannelActions';
import { usePrivateChannelsSubscription } from './usePrivateChannelsSubscription';
import { useRefreshAccountBalanceAPIs } from './useRefreshAccountBalanceAPIs';

const marginModeOf = ({ result }: ProfileReply) => result?.margin_mode ?? null;

/** Keeps positions, orders and margins for as long as the main socket is authenticated. */
export function useSocketPrivateChannelsHandler() {
  const { refreshAPIs } = useRefreshAccountBalanceAPIs();
  const { data: marginMode = null } = useProfileQuery(marginModeOf);
  useModeChangedElsewhere(marginMode);

  usePrivateChannelsSubscription({
    enabled: useAuthSocketSelector(),
    marginMode,
    updater: usePrivateChannelActions(),
    resetPrivateChannels() {
      usePrivateChannelsStore.getState().setShouldReset(true);
      refreshAPIs();
    },
    logger: log.socket,
    logs: false,
  });
}

/** Nothing but the positions tells that the user has changed the margin mode on another device. */
function useModeChangedElsewhere(marginMode: string | null) {
  const queryClient = useQueryClient();
  const otherMode = usePrivateChannelsStore(
    ({ positions }) =>
      positions.find(({ margin_mode }) => margin_mode && margin_mode !== marginMode)?.margin_mode,
  );
  useEffect(() => {
    if (marginMode && otherMode) markProfilesStale(queryClient);
  }, [marginMode, otherMode, queryClient]);
}
