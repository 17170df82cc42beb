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
import type { SocialFlow } from './useSocialSignIn';

export interface SocialSignInButtonProps {
  flow: SocialFlow;
  /** False stops the press; anything else is the consent that goes to the exchange. */
  validateBeforePress?: (provider: 'google' | 'apple') => boolean;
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

  function handlePress() {
    const userConsent = validateBeforePress?.('google');
    if (userConsent === false) return;
    oAuthRegisterHandler({ flow, referralCode: getReferralCode(), userConsent });
    (flow === 'login' ? trackLoginButtonPress : trackSignUpButtonPress)({ type: 'google' });
  }

  return (
    <View>
      <Button
        block
        borderLess
        icon={<GoogleLogoIcon />}
        loaderColor="#FFFFFF"
        loading={isPending}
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
