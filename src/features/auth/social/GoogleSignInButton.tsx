import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Button } from '@/design-system/buttons/Button';
import { opacity } from '@/design-system/theme/sizes';
import { getReferralCode } from '../referralCode';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { GoogleLogoIcon } from './GoogleLogoIcon';
import { SocialError } from './SocialError';
import { useGoogleSignIn } from './useGoogleSignIn';
import { type BeforePress, useSocialPress } from './useSocialPress';
import type { SocialFlow } from './useSocialSignIn';

export interface SocialSignInButtonProps {
  flow: SocialFlow;
  validateBeforePress?: BeforePress;
  prePressError?: string;
}

export function GoogleSignInButton({
  flow,
  validateBeforePress,
  prePressError,
}: SocialSignInButtonProps) {
  const { t } = useTranslation();
  const { oAuthRegisterHandler, isPending, error, deletedAccountDetails } = useGoogleSignIn();
  const { trackLoginButtonPress, trackSignUpButtonPress } = useAuthMixPanelTracking();

  const { handlePress, isRunning } = useSocialPress(
    'google',
    validateBeforePress,
    async (userConsent) => {
      (flow === 'login' ? trackLoginButtonPress : trackSignUpButtonPress)({ type: 'google' });
      await oAuthRegisterHandler({ flow, referralCode: getReferralCode(), userConsent });
    },
  );

  return (
    <View>
      <Button
        block
        borderLess
        icon={<GoogleLogoIcon />}
        loaderColor="#FFFFFF"
        loading={isRunning || isPending}
        onPress={handlePress}
        pressedStyle={styles.pressed}
        style={styles.button}
        testID="google-sign-in"
        title={t('authentication:loginWithGoogle')}
      />
      <SocialError
        deletedAccountDetails={deletedAccountDetails}
        error={error}
        isPending={isPending}
        prePressError={prePressError}
        testID="google-sign-in-error"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { backgroundColor: '#2793F6' },
  pressed: { opacity: opacity.level6 },
});
