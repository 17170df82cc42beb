import { useCallback, useEffect, useMemo } from 'react';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { type Banner, useBannersQuery } from '@/data/api/content/useBannersQuery';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { useAtRest } from '../useAtRest';
import { buildRedirectUrl } from './buildRedirectUrl';

/** The banners for this user, and whether there is room for any. */
export function useBanners() {
  const { isAuthenticated } = useAuthToken();
  const { data, isError } = useBannersQuery(isAuthenticated);
  const user = useCombinedProfileSelector();
  const { customNavigate } = useCustomNavigation();
  const { banner_data, referral_codes: codes } = user.allProfileData;
  const ownBanners = banner_data ?? EMPTY_ARRAY;
  const referralCode = codes?.[0] ?? '';

  const { banners, timers } = useMemo(() => {
    const timersOfUser = new Map(
      isAuthenticated ? ownBanners.map((timer) => [timer.id, timer]) : [],
    );
    const all = data?.banners ?? EMPTY_ARRAY;
    const dynamic = all.filter(({ meta_data }) => meta_data.is_dynamic).map(({ id }) => id);
    return {
      banners: all.filter(({ id }) => !dynamic.includes(id) || timersOfUser.has(id)),
      timers: new Map([...timersOfUser].filter(([id]) => dynamic.includes(id))),
    };
  }, [data, isAuthenticated, ownBanners]);

  const isKnown = data !== undefined && !(isAuthenticated && user.isLoading);
  const hasRoom = useRoom(isKnown ? banners.length > 0 : undefined, isError);

  const open = useCallback(
    (banner: Banner) => {
      trackEventOfUser(MixPanelEventNames.OFFER_CARD_CLICK, {
        card_name: banner.analytics_tag,
        page_name: 'Home Page',
      });
      const route = buildRedirectUrl(banner, referralCode);
      if (route) customNavigate({ openUrlExternally: banner.open_in_new_tab, route });
    },
    [customNavigate, referralCode],
  );
  return { banners, timers, hasRoom, open };
}

/** Until it is known whether there are banners, there is room if there were any the last time. */
function useRoom(hasBanners: boolean | undefined, hasFailed: boolean) {
  const [hadBanners, setHadBanners] = useLocalStorage(STORAGE_KEYS.HAS_BANNERS, true);
  useEffect(() => {
    if (hasBanners !== undefined) setHadBanners(hasBanners);
  }, [hasBanners, setHadBanners]);
  return useAtRest(hasBanners ?? (hadBanners && !hasFailed));
}
