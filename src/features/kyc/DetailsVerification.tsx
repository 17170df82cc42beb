/*
 * Shows the screen for renewing identity details in one of two states that useRenewalFlow decides:
 * a loader while the form is not to be shown, or the stored data with the form below it. The
 * component keeps no state of its own and passes nothing to the two parts.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Header } from '@/design-system/header/Header';
import { Loader } from '@/design-system/rendering/Loader';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import { DetailsData } from './renewal/DetailsData';
import { DetailsForm } from './renewal/DetailsForm';
import { useRenewalFlow } from './renewal/useRenewalFlow';

/** Renews an identity that has run out, here or, if the exchange wants all of it, on its page. */
export function DetailsVerification() {
  useLeaveWithLogin();
  const { t } = useTranslation();
  const { goBack } = useNavigation();
  const { isFormShown, isCutOff } = useRenewalFlow();
  // Built once for both states. The close icon goes back to the screen before.
  const header = (
    <Header
      accessoryRight={<Header.CloseIcon handleCancel={goBack} />}
      enableBorder
      hideIcon
      title={t('homeAndAccount:reKycFlow.verifyYourDetails')}
    />
  );

  // While waiting, the header with its close icon appears only if isCutOff is set; otherwise the
  // loader fills the screen alone. The form state has the header in either case.
  if (!isFormShown) {
    return (
      <View style={styles.screen}>
        {isCutOff && header}
        <View style={styles.waiting}>
          <Loader title={t('homeAndAccount:reKycFlow.loadingWorkflow')} />
        </View>
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      {header}
      <ScrollView contentContainerStyle={styles.content}>
        <DetailsData />
        <DetailsForm />
      </ScrollView>
    </View>
  );
}
DetailsVerification.displayName = 'DetailsVerification';

const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
  waiting: { flex: 1, justifyContent: 'center' },
  content: { gap: spacing.xl, padding: spacing.lg },
}));
