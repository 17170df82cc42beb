import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useInterval } from '@/calculations/hooks/useInterval';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { useHttpClient } from '@/data/api/http/HttpClientProvider';
import { fetchProfile } from '@/data/api/profile/useProfileQuery';
import { holdPresentLogin } from '@/data/api/session/presentLogin';
import { useToast } from '@/design-system/toasts/useToast';
import { useBackHandler } from '@/shell/navigation/useBackHandler';

const SECONDS_SHOWN = 15;
/** The exchange needs some time to hear of the check from the vendor. */
const REFRESH_AFTER_MS = 10_000;

/**
 * Asks for the profile after a renewal and then leaves the screen. Who leaves earlier has it asked for
 * at once. Returns the seconds left on the countdown.
 */
export function useProfileRefresh() {
  const [count, setCount] = useState(SECONDS_SHOWN);
  useInterval(() => setCount((seconds) => seconds - 1), count > 0 ? 1000 : null);
  // While the profile is still coming there is nothing to go back to.
  useBackHandler(useCallback(() => count === 0, [count]));

  const navigation = useNavigation();
  const refresh = useRefresh();
  const isStarted = useRef(false);
  const start = useEffectEvent(async ({ leaves }: { leaves: boolean }) => {
    if (isStarted.current) return;
    isStarted.current = true;
    await refresh();
    if (leaves && navigation.isFocused()) navigation.goBack();
  });
  useEffect(() => {
    const timer = setTimeout(() => start({ leaves: true }), REFRESH_AFTER_MS);
    return () => {
      clearTimeout(timer);
      start({ leaves: false });
    };
  }, []);

  return count;
}

function useRefresh() {
  const { t } = useTranslation();
  const toast = useToast();
  const http = useHttpClient();
  const queryClient = useQueryClient();
  const [isLoginHeld] = useState(holdPresentLogin);

  return async () => {
    if (!isLoginHeld()) return;
    const advice = t('homeAndAccount:reKycFlow.pleaseRestartApp');
    try {
      // The query would wait for as long as the client takes itself for offline.
      const { data } = await fetchProfile(http);
      if (!isLoginHeld()) return;
      queryClient.setQueryData([CACHE_KEYS.PROFILE], data);
      void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.USERS_PROFILE] });
      appEventBus.emit(EVENT_NAMES.FAVORITE_UPDATE);
      toast.success(t('homeAndAccount:reKycFlow.refreshedProfile'), advice);
    } catch {
      if (!isLoginHeld()) return;
      toast.error(t('homeAndAccount:reKycFlow.failedToRefreshProfile'), advice);
    }
  };
}
