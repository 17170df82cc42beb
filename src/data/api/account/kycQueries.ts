import type { ReKycFlow } from '@/config/constants/compliance';
import { USER_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { onlyResult, type Reply } from '../requests/reply';
import { untilAnswered } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';

/** As the server masks them; shown as they come. */
export interface KycDetails {
  first_name?: string;
  last_name?: string;
  dob?: string;
  aadhaar_number?: string;
  pan_number?: string;
  address?: string;
}

export const useRekycFlow = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.REKYC_FLOW],
    // Nothing is shown until it has answered or failed, so it must not wait for a connection. One that
    // was lost is asked for again with the next.
    networkMode: 'always',
    refetchOnReconnect: true,
    refetchInterval: untilAnswered,
    request: (http, { signal }) =>
      http.get<Reply<ReKycFlow>>(USER_API.rekycFlow, { signal }).then(onlyResult),
  });

export const useProfileKycDetailsQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.PROFILE_KYC_DETAILS],
    refetchInterval: untilAnswered,
    request: (http, { signal }) =>
      http.get<Reply<KycDetails>>(USER_API.kycDetails, { signal }).then(onlyResult),
  });

/** How far the user's KYC stands on the exchange's global site. */
export const useGetKycStatusFromGlobal = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.KYC_STATUS_GLOBAL],
    needsLogin: true,
    request: (http, { signal }) => http.get<Reply>(USER_API.kycStatusGlobal, { signal }),
  });
