import { useQueryClient } from '@tanstack/react-query';
import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { onlyResult, type Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';
import type { FaceCheck } from './contactWrites';
import { markProfilesStale } from './markProfilesStale';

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

/** The vendor's service takes its time. */
const FACE_ENROLMENT_LIMIT_MS = 10_000;

/** Without a key, as is the address update: the screens tell of their failures themselves. */
export const useReKycFaceAuthEnroll = () =>
  useApiMutation({
    request: (http, declaration: KycDeclaration) =>
      http
        .post<Reply<FaceCheck>>(USER_API.rekycFaceAuthEnroll, declaration, {
          timeout: FACE_ENROLMENT_LIMIT_MS,
        })
        .then(onlyResult),
  });

export const useUpdateAddressConfig = () =>
  useApiMutation({
    request: (http) =>
      http
        .post<Reply<{ transaction_id?: string; workflow_id?: string }>>(
          USER_API.updateAdressHyperverge,
        )
        .then(onlyResult),
  });

/** The declaration is saved only when the answer says `success`. */
export const useSourceIncomeMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.SOURCE_INCOME],
    request: (http, source: IncomeSource) => http.post<Reply>(USER_API.updateIncomeSource, source),
  });

/** Takes over the KYC that the user did on the exchange's global site. */
export function useKycImportFromGlobalMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.KYC_IMPORT_FROM_GLOBAL],
    request: (http, fields: object) => http.post<Reply>(USER_API.kycImportFromGlobal, fields),
    onSettled: () => markProfilesStale(queryClient),
  });
}
