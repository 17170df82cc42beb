import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';
import type { LoginResult } from './loginResult';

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
  useApiMutation({
    mutationKey: [MUTATION_KEYS.LOGIN],
    request: (http, values: Credentials) => http.post<Reply<LoginResult>>(USER_API.login, values),
  });

export const useConsentLoginMutate = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.LOGIN],
    request: (http, values: Consent) =>
      http.post<Reply<LoginResult>>(USER_API.consentLogin, values),
  });

export const useEmailVerification = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.EMAIL_VERIFY],
    request: (http, values: SecondStep & { email_otp: string }) =>
      http.post<Reply<LoginResult>>(USER_API.loginEmailVerification, values),
  });

export const useOtpVerification = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.OTP_VERIFY],
    request: (http, values: SecondStep & { phone_otp: string }) =>
      http.post<Reply<LoginResult>>(USER_API.loginPhoneOTPVerification, values),
  });

export const useMfaVerification = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.MFA_VERIFY],
    request: (http, values: AuthenticatorStep) =>
      http.post<Reply<LoginResult>>(USER_API.loginMfaVerification, values),
  });

export const useSendVerificationCodeOnPhone = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.SEND_VERIFICATION_CODE_ON_PHONE],
    request: (http, { pre2faToken }: { pre2faToken: string }) =>
      http.post<Reply>(USER_API.sendVerificationCodeOnPhone, { pre_2fa_token: pre2faToken }),
  });

export const useResendEmailVerification = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.RESEND_EMAIL_OTP],
    request: (http, values: SecondStep) => http.post<Reply>(USER_API.emailOtpResend, values),
  });

export const useIpDetails = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.IP_DETAILS],
    request: (http, recaptchaResponse: string) =>
      http.post<Reply>(USER_API.ipDetails, { recaptcha_response: recaptchaResponse }),
  });
