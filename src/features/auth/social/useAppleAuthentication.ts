import { webAppBaseUrl } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { tFunc } from '@/config/texts/i18n';
import { APPLE_ERRORS } from '@/platform/apple-sign-in/contract';
import { getReferralCode } from '../referralCode';
import { useAttempt } from '../useAttempt';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { getAppleUserCredentials, handleAppleSentryError } from './appleCredentials';
import { type SocialFlow, useSocialSignIn } from './useSocialSignIn';

/** The login with an Apple ID, which only iPhones offer. */
export function useAppleAuthentication(flow: SocialFlow) {
  const { signIn, error, setError, deletedAccountDetails, forgetDeletedAccount } = useSocialSignIn({
    provider: 'apple',
  });
  const { run, isRunning: isLoading } = useAttempt();
  const { trackLoginButtonPress, trackSignUpButtonPress } = useAuthMixPanelTracking();

  const handleAppleSignIn = (userConsent?: boolean) =>
    run(async () => {
      (flow === 'login' ? trackLoginButtonPress : trackSignUpButtonPress)({ type: 'apple' });
      forgetDeletedAccount();
      const credentials = await getAppleUserCredentials();
      if (credentials.error === APPLE_ERRORS.CANCELLED) return;
      if (credentials.error) {
        setError(tFunc('errors:user.defaultMessage'));
        return handleAppleSentryError(credentials.error);
      }
      await signIn({
        flow,
        token: credentials.authorizationCode ?? '',
        redirectUri: `${webAppBaseUrl(ENV)}/app/login`,
        findEmail: async () => credentials.email ?? '',
        referralCode: getReferralCode(),
        userConsent,
      });
    });

  return { handleAppleSignIn, isLoading, error, deletedAccountDetails };
}
