/*
 * Joins the margin mode of the profile, the login state of the main socket and the actions on the
 * private store into one subscription. Its reset callback starts a fresh reading of the account
 * over REST, so that feed and replies fill the same store.
 */
import { log } from '@/config/reporting/log';
import { type ProfileReply, useProfileQuery } from '@/data/api/profile/useProfileQuery';
import { useAuthSocketSelector } from '../selectors/useAuthSocketSelector';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';
import { useNewsInPositions } from './useNewsInPositions';
import { usePrivateChannelActions } from './usePrivateChannelActions';
import { usePrivateChannelsSubscription } from './usePrivateChannelsSubscription';
import { useRefreshAccountBalanceAPIs } from './useRefreshAccountBalanceAPIs';

/**
 * A profile without a margin mode gives null, just like one that has not loaded yet.
 */
const marginModeOf = ({ result }: ProfileReply) => result?.margin_mode ?? null;

/** Keeps positions, orders and margins for as long as the main socket is authenticated. */
export function useSocketPrivateChannelsHandler() {
  const { refreshAPIs } = useRefreshAccountBalanceAPIs();
  const { data: marginMode = null } = useProfileQuery(marginModeOf);
  useNewsInPositions(marginMode);

  usePrivateChannelsSubscription({
    enabled: useAuthSocketSelector(),
    marginMode,
    updater: usePrivateChannelActions(),
    // The mark is set before the requests leave, so it is already in the store when their replies
    // arrive.
    resetPrivateChannels() {
      usePrivateChannelsStore.getState().setShouldReset(true);
      refreshAPIs();
    },
    logger: log.socket,
    logs: false,
  });
}
