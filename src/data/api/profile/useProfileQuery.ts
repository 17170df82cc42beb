/*
 * Reads the user's profile and a second record of the same user, both only while logged in and
 * asked for again until they have come. The cache keeps the whole reply, and a transform shapes
 * only what one caller sees.
 */
import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '../http/httpClient';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { withRecord } from '../requests/withRecord';
import type { UserProfile } from './userProfile';

export type ProfileReply = Reply<UserProfile>;

export const useProfileQuery = <View = ProfileReply>(transform?: (reply: ProfileReply) => View) =>
  useApiQuery<ProfileReply, View>({
    queryKey: [CACHE_KEYS.PROFILE],
    needsLogin: true,
    refetchInterval: untilThere,
    request: fetchProfile,
    select: transform,
  });

/**
 * Usable without the hook, for callers such as useFavorite that need the exchange's present answer
 * rather than the cached one.
 */
export const fetchProfile = (http: HttpClient, { signal }: { signal?: AbortSignal } = {}) =>
  http.get<ProfileReply>(USER_API.profile, { signal }).then(withRecord);

/** A second record of the same user; its fields hold over those of the profile. */
export const useUsersProfileQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.USERS_PROFILE],
    needsLogin: true,
    refetchInterval: untilThere,
    request: (http, { signal }) =>
      http.get<ProfileReply>(USER_API.usersProfile, { signal }).then(withRecord),
  });
