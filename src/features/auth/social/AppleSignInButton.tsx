import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { Button } from '@/design-system/buttons/Button';
import { AppleLogoIcon } from './AppleLogoIcon';
import type { SocialSignInButtonProps } from './GoogleSignInButton';
import { SocialError } from './SocialError';
import { useAppleAuthentication } from './useAppleAuthentication';
import { useSocialPress } from './useSocialPress';

export function AppleSignInButton({
  flow,
  validateBeforePress,
  prePressError,
}: SocialSignInButtonProps) {
  const { t } = useTranslation();
  const { isDark } = useUnistyles().theme.colors;
  const { handleAppleSignIn, isLoading, error, deletedAccountDetails } =
    useAppleAuthentication(flow);

  const { handlePress, isRunning } = useSocialPress(
    'apple',
    validateBeforePress,
    handleAppleSignIn,
  );

  return (
    <View>
      <Button
        block
        borderLess
        icon={<AppleLogoIcon />}
        loaderColor={isDark ? '#000000' : '#FFFFFF'}
        loading={isRunning || isLoading}
        onPress={handlePress}
        pressedStyle={styles.button}
        style={styles.button}
        testID="apple-sign-in"
        title={t('authentication:loginWithApple')}
        titleProps={{ style: styles.title }}
      />
      <SocialError
        deletedAccountDetails={deletedAccountDetails}
        error={error}
        isPending={isLoading}
        prePressError={prePressError}
        testID="apple-sign-in-error"
      />
    </View>
  );
}
AppleSignInButton.displayName = 'AppleSignInButton';

/** Apple asks for black on white, or white on black. */
const styles = StyleSheet.create(({ colors }) => ({
  button: { backgroundColor: colors.isDark ? '#FFFFFF' : '#000000' },
  title: { color: colors.isDark ? '#000000' : '#FFFFFF' },
}));
