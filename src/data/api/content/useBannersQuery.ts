/*
 * Loads all banners once and picks from them by platform and login state. The login state is not
 * part of the cache key, so logging in or out changes the selection without a new request.
 */
import { BANNERS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { useApiQuery } from '../requests/useApiQuery';
import { rowsOf } from '../requests/withRows';

export interface Banner {
  id: number;
  /** A file name on the host of the banner pictures. */
  image_url: string;
  redirect_url: string;
  open_in_new_tab?: boolean;
  analytics_tag?: string;
  meta_data: {
    platforms: string[];
    show_when: 'login' | 'logout' | 'both';
    /** Only for users whose profile names it. */
    is_dynamic?: boolean;
    is_redirect_relative?: boolean;
    rl_query_parameter?: string[];
  };
}

interface Banners {
  banners: Banner[];
}

export const useBannersQuery = (isLoggedIn: boolean) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.BANNERS],
    request: async (http, { signal }) => {
      const { data } = await http.get<Banners>(BANNERS_API.banners, { signal });
      return { data: { banners: rowsOf(data?.banners, isBanner) } };
    },
    select: isLoggedIn ? bannersForUsers : bannersForVisitors,
  });

/**
 * The selection calls `includes` on the platforms, which would throw on a row without that list.
 */
const isBanner = (value: Partial<Banner> | null) => Array.isArray(value?.meta_data?.platforms);

const bannersFor =
  (loginState: 'login' | 'logout') =>
  ({ banners }: Banners): Banners => ({
    banners: banners.filter(({ meta_data: { platforms, show_when: showWhen } }) => {
      // With "login", for example, banners marked "login" or "both" pass and "logout" does not.
      return platforms.includes('android') && (showWhen === 'both' || showWhen === loginState);
    }),
  });

/**
 * Built once, so that the query gets the same function on each render and need not select again.
 */
const bannersForUsers = bannersFor('login');
const bannersForVisitors = bannersFor('logout');
