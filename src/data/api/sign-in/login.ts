import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { OTHER_SERVICE_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { type LoginResult, withLogin } from './loginResult';
import { useSignInMutation } from './useSignInMutation';

interface Credentials {
  device_id?: string;
  email: string;
  password: string;
  recaptcha_response: string;
}

interface Consent {
  device_id?: string;
  device_os_type: string;
  /** Of the login or sign-up that waits for the consent. */
  jwt_token: string;
}

interface SecondStep {
  pre_2fa_token: string;
  recaptcha_response: string;
}

interface AuthenticatorStep {
  pre_2fa_token: string;
  mfa_code: string;
  /** The code that came by e-mail or phone; empty when only the authenticator is asked for. */
  email_otp: string;
}

export const useLoginMutate = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.LOGIN],
    request: (http, values: Credentials) =>
      http
        .post<Reply<LoginResult>>(USER_API.login, values, { timeout: OTHER_SERVICE_LIMIT_MS })
        .then(withLogin),
  });

export const useConsentLoginMutate = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.LOGIN],
    request: (http, values: Consent) =>
      http.post<Reply<LoginResult>>(USER_API.consentLogin, values).then(withLogin),
  });

export const useEmailVerification = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.EMAIL_VERIFY],
    request: (http, values: SecondStep & { email_otp: string }) =>
      http.post<Reply<LoginResult>>(USER_API.loginEmailVerification, values).then(withLogin),
  });

export const useOtpVerification = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.OTP_VERIFY],
    request: (http, values: SecondStep & { phone_otp: string }) =>
      http.post<Reply<LoginResult>>(USER_API.loginPhoneOTPVerification, values).then(withLogin),
  });

export const useMfaVerification = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.MFA_VERIFY],
    request: (http, values: AuthenticatorStep) =>
      http.post<Reply<LoginResult>>(USER_API.loginMfaVerification, values).then(withLogin),
  });

export const useSendVerificationCodeOnPhone = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.SEND_VERIFICATION_CODE_ON_PHONE],
    request: (http, { pre2faToken }: { pre2faToken: string }) =>
      http.post<Reply>(
        USER_API.sendVerificationCodeOnPhone,
        { pre_2fa_token: pre2faToken },
        { timeout: OTHER_SERVICE_LIMIT_MS },
      ),
  });

export const useResendEmailVerification = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.RESEND_EMAIL_OTP],
    request: (http, values: SecondStep) =>
      http.post<Reply>(USER_API.emailOtpResend, values, { timeout: OTHER_SERVICE_LIMIT_MS }),
  });

export const useIpDetails = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.IP_DETAILS],
    request: (http, recaptchaResponse: string) =>
      http.post<Reply>(USER_API.ipDetails, { recaptcha_response: recaptchaResponse }),
  });
