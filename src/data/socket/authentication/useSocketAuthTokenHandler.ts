/*
 * Decides when the main socket may log in, and with which token and user id, and leaves the
 * requests and retries to useAuthTokenSubscription. The outcomes come back through callbacks that
 * write to the socket auth store.
 */
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { log } from '@/config/reporting/log';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { type ProfileReply, useProfileQuery } from '@/data/api/profile/useProfileQuery';
import { useUserStore } from '@/data/api/session/userStore';
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';
import { READY_STATE, useSocketConnectionStore } from '../connection/connectionStore';
import { useSocketAuthStore } from './socketAuthStore';
import { useAuthTokenSubscription } from './useAuthTokenSubscription';

const idOfProfile = ({ result }: ProfileReply) => result?.id;

/** Authenticates the main socket while a logged-in user has the app in front and online. */
export function useSocketAuthTokenHandler(isAppFocused: boolean) {
  const { authToken, isAuthenticated } = useAuthToken();
  const loginId = useUserStore(({ user }) => user.id);
  // After a start the token is known before any login arrives.
  const { data: profileId } = useProfileQuery(idOfProfile);
  // The id of the login wins over that of the profile. Both are turned into text below, so 1 from
  // either source compares equal, while an unknown id stays undefined.
  const userId = loginId ?? profileId;
  const isSocketOpen = useSocketConnectionStore(
    ({ connectionStatuses }) => connectionStatuses[SOCKET_URLS[ENV]] === READY_STATE.OPEN,
  );
  // Read once without subscribing, so a change of outcome does not render this hook again.
  const { setIsSocketAuthenticated, setIsSocketAuthFailed, resetSocketAuth } =
    useSocketAuthStore.getState();

  useAuthTokenSubscription({
    enabled: isAuthenticated && isAppFocused && isSocketOpen,
    token: authToken ?? '',
    userId: userId === undefined ? undefined : String(userId),
    logger: log.socket,
    logs: false,
    onAuthSuccess: setIsSocketAuthenticated,
    onAuthFailure: setIsSocketAuthFailed,
    onAuthReset: resetSocketAuth,
    // Called after the unauth and before the next token-auth, so the former account's data is gone
    // before the new one is asked for.
    onAccountSwitch: () => usePrivateChannelsStore.getState().resetPrivateChannels(),
  });
}
