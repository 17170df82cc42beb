import { type OAuthProvider, OAuthProviders } from '@/config/constants/compliance';
import { OAUTH_API, USER_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { OTHER_SERVICE_LIMIT_MS } from '../http/timeLimits';
import type { Reply } from '../requests/reply';
import { type LoginResult, loginIn, withLogin } from './loginResult';
import { useSignInMutation } from './useSignInMutation';

interface SocialSignIn {
  country?: string;
  deviceOSType: string;
  oAuthProvider: OAuthProvider;
  /** Google's token, or Apple's authorization code. */
  oAuthToken: string;
  referralCode?: string;
  /** Apple alone asks for it. */
  redirectUri?: string;
  userConsent?: boolean;
}

interface AccountLink {
  deviceId?: string;
  email: string;
  /** Came with the refusal of the social sign-in. */
  jwtToken: string;
  password: string;
  recaptchaToken: string;
}

/** Logs in, or makes the account when there is none yet. */
export const useSocialAuthentication = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.OAUTH_REGISTER],
    request: (http, values: SocialSignIn) =>
      http
        .post<Reply<LoginResult>>(
          OAUTH_API.register,
          {
            country: values.country || 'India',
            device_os_type: values.deviceOSType,
            oauth: values.oAuthProvider,
            oauth_token: values.oAuthToken,
            signup_referral_code: values.referralCode,
            tracking_info: {},
            user_consent: values.userConsent,
            ...(values.oAuthProvider === OAuthProviders.APPLE && {
              redirect_uri: values.redirectUri,
            }),
          },
          { timeout: OTHER_SERVICE_LIMIT_MS },
        )
        .then(withLogin),
  });

export const useGoogleUserInfo = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.GOOGLE_USER_INFO],
    request: (http, { accessToken }: { accessToken: string }) =>
      http.get<{ email?: string }>(OAUTH_API.googleUserInfo, {
        params: { access_token: accessToken },
      }),
  });

/** Joins the social sign-in to an account with a password. The login itself is the answer's body. */
export const useLinkAccount = () =>
  useSignInMutation({
    mutationKey: [MUTATION_KEYS.LINK_ACCOUNT],
    request: (http, values: AccountLink) =>
      http
        .post<LoginResult>(
          USER_API.linkAccount,
          {
            device_id: values.deviceId,
            email: values.email,
            jwt_token: values.jwtToken,
            password: values.password,
            recaptcha_response: values.recaptchaToken,
          },
          { timeout: OTHER_SERVICE_LIMIT_MS },
        )
        .then(({ data }) => ({ data: loginIn(data) })),
  });
