/*
 * Tells the user that the selfie check of a renewal did not succeed and offers one way on. The
 * flag in the route params chooses it: 'selfie_failed' starts another selfie,
 * 'try_full_verification' opens the identity verification page. The chosen button is handed to the
 * shared status content, while the close icon leads back in either case.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { WEB_LINKS } from '@/config/environment/appConstants';
import { Button } from '@/design-system/buttons/Button';
import { Header } from '@/design-system/header/Header';
import { FailureIcon } from '@/design-system/icons/FailureIcon';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import type { FailureParams } from './renewal/failures';
import { LaunchSelfieVerification } from './renewal/LaunchSelfieVerification';
import { RekycStatusContent } from './renewal/RekycStatusContent';

/** After a renewal that failed: another selfie, or the whole verification. */
export function RekycSelfieFailed() {
  useLeaveWithLogin();
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const { customNavigate } = useCustomNavigation();
  const params = useRoute().params as FailureParams | undefined;

  // The params of the failed attempt go in again as formData, so the retry works with the same
  // details. The comparison yields false for another flag or for missing params.
  const wayOn = params?.flag === 'selfie_failed' && (
    <LaunchSelfieVerification
      formData={params}
      shouldShowAlert
      text={t('common:confirmation.retry')}
    />
  );
  const otherWay = params?.flag === 'try_full_verification' && (
    <Button
      block
      onPress={() => customNavigate({ route: WEB_LINKS.IDENTITY_VERIFY })}
      testID="try-full-verification"
      title={t('homeAndAccount:reKycFlow.tryFullVerification')}
    />
  );
  // At most one of the two is an element, since they test the same flag for different values. If
  // both are false the status content is left out and only the header with its close icon remains.
  const ctaButton = wayOn || otherWay;

  return (
    <View style={styles.screen}>
      <Header accessoryRight={<Header.CloseIcon handleCancel={goBack} />} hideIcon />
      {ctaButton && (
        <RekycStatusContent
          ctaButton={ctaButton}
          heading={t('homeAndAccount:reKycFlow.selfieVerificationUnsuccessful')}
          icon={<FailureIcon />}
          testID="rekyc-failed"
        />
      )}
    </View>
  );
}
RekycSelfieFailed.displayName = 'RekycSelfieFailed';

const styles = StyleSheet.create(({ colors }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
}));
