import { USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { getDeviceInfo } from '../device/deviceInfo';
import { OTHER_SERVICE_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { useSignInMutation } from './useSignInMutation';

interface NewPassword {
  /** Came by e-mail. */
  code: string;
  email: string;
  new_password: string;
}

/** Has a code e-mailed with which the password can be reset. */
export const useForgotPassword = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.FORGOT_PASSWORD],
    request: (http, values: { email: string; recaptcha_response: string }) =>
      http.post<Reply>(USER_API.forgotPassword, values, { timeout: OTHER_SERVICE_LIMIT_MS }),
  });

export const useResetPasswordMutation = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.RESET_PASSWORD],
    request: (http, values: NewPassword) =>
      http.post<Reply>(USER_API.resetPassword, { ...values, ...getDeviceInfo() }),
  });
