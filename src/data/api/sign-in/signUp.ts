import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { OTHER_SERVICE_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { type LoginResult, withLogin } from './loginResult';
import { useSignInMutation } from './useSignInMutation';

interface Registration {
  country: string;
  device_os_type: string;
  email: string;
  password: string;
  recaptcha_response: string;
  signup_referral_code?: string;
  tracking_info: Record<string, unknown>;
  user_consent: boolean;
}

interface EmailCode {
  device_id?: string;
  device_os_type: string;
  email: string;
  otp: string;
  recaptcha_response: string;
}

export const useSignUpMutation = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.SIGNUP],
    request: (http, values: Registration) =>
      http.post<Reply>(USER_API.signUp, values, { timeout: OTHER_SERVICE_LIMIT_MS }),
  });

export const useSignupEmailVerification = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.SIGNUP_VERIFY],
    request: (http, values: EmailCode) =>
      http.post<Reply<LoginResult>>(USER_API.verifyRegistrationEmail, values).then(withLogin),
  });

export const useRegisterEmailCodeResend = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.RESEND_SIGNUP_OTP],
    request: (http, email: string) =>
      http.post<Reply>(
        USER_API.resendVerificationEmail,
        { email },
        { timeout: OTHER_SERVICE_LIMIT_MS },
      ),
  });
