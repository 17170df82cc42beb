/*
 * Confirms a successful renewal and keeps the user informed while the profile is refreshed.
 * useProfileRefresh runs the wait and returns the count that picks the message; the header has no
 * close icon, so the page offers no button to leave.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Header } from '@/design-system/header/Header';
import { CheckCircledIcon } from '@/design-system/icons/CheckCircledIcon';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import { RekycStatusContent } from './renewal/RekycStatusContent';
import { useProfileRefresh } from './renewal/useProfileRefresh';

/** After a renewal: waits until the exchange knows of it, and leads back. */
export function RekycSuccessful() {
  useLeaveWithLogin();
  const { t } = useTranslation();
  // With a count of 5 the message asks for 5 seconds of patience, and at 0 it changes to the text
  // about still refreshing. i18next also uses count to choose the plural form.
  const count = useProfileRefresh();
  return (
    <View style={styles.screen}>
      <Header hideIcon />
      <RekycStatusContent
        heading={t('homeAndAccount:reKycFlow.rekycSuccess')}
        icon={<CheckCircledIcon size="md" variant="success" />}
        message={
          count > 0
            ? t('homeAndAccount:reKycFlow.pleaseWaitForSeconds', { count })
            : t('homeAndAccount:reKycFlow.stillRefreshingPleaseWait')
        }
        testID="rekyc-successful"
      />
    </View>
  );
}
RekycSuccessful.displayName = 'RekycSuccessful';

const styles = StyleSheet.create(({ colors }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
}));
