/*
 * Shows an error saying that the account was deleted, next to a text button that starts its
 * reactivation. A press hands the account's details over on the app event bus and then navigates
 * to the web view route. The component keeps no state and relies on its parent for the details.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { testProps } from '@/design-system/layout/testProps';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import type { DeletedAccountDetails } from '../deletedAccount';

/** Leads to the page that brings a deleted account back. */
export function DeletedAccountFormError({ email, userId }: DeletedAccountDetails) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  function reactivate() {
    // Both details are needed for the event, so a press without either one neither emits nor
    // navigates.
    if (!email || !userId) return;
    // The route gets empty params, so the event is what carries the email and user id. It is
    // emitted before navigating.
    appEventBus.emit(EVENT_NAMES.DELETED_ACCOUNT_EXISTS, { email, userId });
    navigate(MAIN_STACK.WEBVIEW, {});
  }

  return (
    <View style={styles.row} {...testProps('deleted-account-form-error')}>
      <FormMessage message={t('authentication:deletedAccountExists')} messageType="error" />
      <Button
        onPress={reactivate}
        testID="account-reactivation"
        title={t('authentication:clickHere')}
        titleProps={{ variant: 'b3SemiBoldBold' }}
        variant="text"
      />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  row: { alignItems: 'baseline', flexDirection: 'row', flexWrap: 'wrap', gap: spacing['2xs'] },
}));
