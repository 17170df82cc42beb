import { useQueryClient } from '@tanstack/react-query';
import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { isEmpty } from '@/config/values/valueTests';
import { OTHER_SERVICE_LIMIT_MS } from '../http/timeLimits';
import { onlyResult, type Reply } from '../requests/reply';
import { settledByReading } from '../requests/settledByReading';
import { useApiMutation } from '../requests/useApiMutation';
import { useUserStore } from '../session/userStore';
import type { FaceCheck } from './contactWrites';
import { markProfilesStale } from './markProfilesStale';
import { fetchProfile, type ProfileReply } from './useProfileQuery';

interface KycDeclaration {
  income: string;
  occupation: string;
  /** The user, or somebody close, holds a public office. */
  pep_flag: boolean;
}

interface IncomeSource {
  account_type: 'self' | 'other';
  income_source: string;
  /** When the source is "other". */
  custom_income_source?: string;
  /** When somebody else trades on the account. */
  other_person_name?: string;
  relation?: string;
}

/** Without a key, as is the address update: the screens tell of their failures themselves. */
export const useReKycFaceAuthEnroll = () =>
  useApiMutation({
    request: (http, declaration: KycDeclaration) =>
      http
        .post<Reply<FaceCheck>>(USER_API.rekycFaceAuthEnroll, declaration, {
          timeout: OTHER_SERVICE_LIMIT_MS,
        })
        .then(onlyResult),
  });

export const useUpdateAddressConfig = () =>
  useApiMutation({
    request: (http) =>
      http
        .post<Reply<{ transaction_id?: string; workflow_id?: string }>>(
          USER_API.updateAdressHyperverge,
          undefined,
          { timeout: OTHER_SERVICE_LIMIT_MS },
        )
        .then(onlyResult),
  });

/** The declaration is saved only when the answer says `success`. */
export function useSourceIncomeMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.SOURCE_INCOME],
    meta: { isNotDoneTold: true },
    request: (http, source: IncomeSource) =>
      settledByReading(
        http.post<Reply>(USER_API.updateIncomeSource, source),
        () => fetchProfile(http).then(declarationIn),
        ({ data }) => data.success === true,
      ),
    onSuccess({ success }) {
      if (success !== true) return;
      noteDeclared();
      markProfilesStale(queryClient);
    },
  });
}

/** The profile in the form of an answer to the declaration; it fails when it does not tell of one. */
function declarationIn({ data }: { data: ProfileReply }): { data: Reply } {
  const isMissing = data.result?.tracking_info?.account_mandate_required;
  if (typeof isMissing !== 'boolean') throw new Error('The profile tells of no declaration');
  return { data: { success: !isMissing } };
}

/** The record of the login is not asked for again, and would go on calling for the declaration. */
function noteDeclared() {
  const { user, setUserDetails } = useUserStore.getState();
  if (isEmpty(user)) return;
  const info = user.tracking_info as { utm_params?: object } | undefined;
  const { utm_params = {} } = info ?? {};
  setUserDetails({
    ...user,
    tracking_info: { ...info, account_mandate_required: false, utm_params },
  });
}

/** Takes over the KYC that the user did on the exchange's global site. */
export function useKycImportFromGlobalMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.KYC_IMPORT_FROM_GLOBAL],
    request: (http, fields: object) => http.post<Reply>(USER_API.kycImportFromGlobal, fields),
    onSettled: () => markProfilesStale(queryClient),
  });
}
