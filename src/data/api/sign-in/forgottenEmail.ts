import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { OTHER_SERVICE_LIMIT_MS } from '../http/timeLimits';
import { onlyResult, type Reply } from '../requests/reply';
import { useSignInMutation } from './useSignInMutation';

export interface RegisteredPhone {
  country_calling_code: string;
  phone_number: string;
}

/** Has a code sent to the phone of an account whose address is forgotten. */
export const useSendForgotEmailOtpMutation = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.SEND_FORGOT_EMAIL_OTP],
    request: (http, values: RegisteredPhone & { recaptcha_response: string }) =>
      http.post<Reply>(USER_API.sendForgotEmailOtp, values, { timeout: OTHER_SERVICE_LIMIT_MS }),
  });

/** Tells the address to those who have the code. */
export const useVerifyForgotEmailOtp = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.VERIFY_FORGOT_EMAIL_OTP],
    request: (http, values: RegisteredPhone & { otp: string }) =>
      http.post<Reply<{ email?: string }>>(USER_API.verifyForgotEmailOtp, values).then(onlyResult),
  });
