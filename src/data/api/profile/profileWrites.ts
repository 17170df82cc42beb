import { type MutationMeta, useQueryClient } from '@tanstack/react-query';
import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { refreshAfterWrite } from '../requests/refreshAfterWrite';
import { holdsChange, settledByReading } from '../requests/settledByReading';
import { useApiMutation } from '../requests/useApiMutation';
import { withRecord } from '../requests/withRecord';
import { markProfilesStale } from './markProfilesStale';
import { fetchProfile, type ProfileReply } from './useProfileQuery';
import type { UserPreferences } from './userProfile';

/** Where the installation came from. */
interface Attribution {
  appsflyer_id?: string;
  appsflyer_media_source?: string;
  appsflyer_status?: string;
}

/** The answer to a write holds the whole new record, which shows at once. */
const PROFILE = [CACHE_KEYS.PROFILE];

/** Takes what changes: one flag, or one of the records as a whole. */
export function useUserPreferencesMutation(meta?: MutationMeta) {
  const queryClient = useQueryClient();
  return useApiMutation({
    meta,
    mutationKey: [MUTATION_KEYS.USER_PREFERENCE],
    request: (http, change: { preferences: UserPreferences }) =>
      settledByReading(
        http.post<ProfileReply>(USER_API.updatePreferences, change).then(withRecord),
        () => fetchProfile(http),
        ({ data }) => holdsChange(data.result?.preferences, change.preferences),
      ),
    onSuccess: (reply) => queryClient.setQueryData(PROFILE, reply),
    onSettled: (_reply, failure) => refreshAfterWrite(queryClient, PROFILE, failure),
  });
}

export function useUserProfileMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.USER_PROFILE],
    meta: { isNotDoneTold: true },
    request: (http, fields: object) =>
      settledByReading(
        http.post<ProfileReply>(USER_API.updateProfile, fields).then(withRecord),
        () => fetchProfile(http),
        ({ data }) => holdsChange(data.result, fields),
      ),
    onSuccess: (reply) => queryClient.setQueryData(PROFILE, reply),
    onSettled: () => markProfilesStale(queryClient),
  });
}

/** After a registration. */
export function useUpdateUserProfile() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.UPDATE_PROFILE],
    request: (http, attribution: Attribution) =>
      http.post<ProfileReply>(USER_API.updateProfile, attribution).then(withRecord),
    onSuccess: (reply) => queryClient.setQueryData(PROFILE, reply),
  });
}
