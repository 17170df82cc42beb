import { useProfileQuery } from './useProfileQuery';
import type { UserProfile } from './userProfile';

/** What the exchange notes about the user's way; nothing while the profile is not there. */
export const useTrackingInfo = (): UserProfile['tracking_info'] =>
  useProfileQuery(({ result }) => result?.tracking_info ?? null).data ?? undefined;
