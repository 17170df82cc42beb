import { useQueryClient } from '@tanstack/react-query';
import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { OTHER_SERVICE_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';
import { withRecord } from '../requests/withRecord';
import { markProfilesStale } from './markProfilesStale';

interface ContactChange {
  attribute: 'phone_number' | 'email';
  new_value: string;
}

interface ContactCodes {
  /** Of the answer to the contact change. */
  pre_2fa_token: string;
  /** Came by e-mail. */
  otp: string;
  /** Of the authenticator; empty without one. */
  mfa_code: string;
}

/** What the face check of the KYC vendor starts from. */
export interface FaceCheck {
  uid?: string;
  transaction_id?: string;
  faceAuth_workflow_id?: string;
}

const CODE_LIMIT = { timeout: OTHER_SERVICE_LIMIT_MS };

/** Asks for a new phone number or e-mail address, which has a code sent. */
export const useUpdateProfileRequestMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.UPDATE_PROFILE_ATTRIBUTE],
    request: (http, change: ContactChange) =>
      http
        .post<Reply<{ pre_2fa_token?: string }>>(USER_API.updateUserAttribute, change, CODE_LIMIT)
        .then(withRecord),
  });

export const useVerifyProfileUpdateMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.VERIFY_ATTRIBUTES],
    request: (http, codes: ContactCodes) =>
      http.post<Reply<FaceCheck>>(USER_API.verifyUserAttribute, codes),
  });

export const useSendOtpMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.PHONE_NUMBER_ADD],
    request: (http, fields: object) =>
      http.post<Reply>(USER_API.addPhoneNumber, fields, CODE_LIMIT),
  });

export const useResendOtpMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.PHONE_RESEND_MOBILE_OTP],
    request: (http, fields: object) =>
      http.post<Reply>(USER_API.resendMobileOtp, fields, CODE_LIMIT),
  });

export function useVerifyOtpMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.PHONE_VERIFY_MOBILE_OTP],
    request: (http, fields: object) => http.post<Reply>(USER_API.verifyMobileOtp, fields),
    onSettled: () => markProfilesStale(queryClient),
  });
}
