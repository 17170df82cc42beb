import type { Numeric } from '@/calculations/numeric';
import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import type { ApiError } from '../http/ApiError';
import { onlyResult, type Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';

interface ReferralDiscount {
  /** Percent off the trading fees. */
  commission_rebate?: Numeric;
}

interface ReferralCodeCallbacks {
  onSuccess?(discount: ReferralDiscount | undefined, referralCode: string): void;
  onError?(failure: ApiError, referralCode: string): void;
}

/** Checks a code when told to, and caches nothing. Only a refusal says that the code is not valid. */
export const useReferralCodeVerificationQuery = ({ onSuccess, onError }: ReferralCodeCallbacks) =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.CHECK_REFERRAL_CODE],
    request: (http, referralCode: string) =>
      http
        .get<Reply<ReferralDiscount>>(USER_API.checkReferralCode, {
          params: { referral_code: referralCode },
        })
        .then(onlyResult),
    onSuccess,
    onError,
  });
