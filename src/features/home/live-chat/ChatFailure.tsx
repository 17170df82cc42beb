/*
 * Fallback panel for when the chat page cannot be shown: an icon, a general error text and two
 * ways on. The first button hands control back to the parent through `onRetry`, since nothing here
 * reloads the page. The second opens the support home as an external link, which does not depend
 * on the chat at all. The panel keeps no state, so how long it stays is up to whoever renders it.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { routes } from '@/config/web-app/routes';
import { Button } from '@/design-system/buttons/Button';
import { FailureIcon } from '@/design-system/icons/FailureIcon';
import { LgSB } from '@/design-system/text/Text';
import { openExternalLink } from '@/shell/navigation/openExternalLink';

/** Whoever needs help gets it without the chat too. */
export function ChatFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.panel} testID="live-chat-failure">
      <FailureIcon />
      <LgSB>{t('errors:generalErrorMessage')}</LgSB>
      <Button block onPress={onRetry} testID="live-chat-retry" title={t('common:tryAgain')} />
      <Button
        block
        onPress={() => openExternalLink(routes.resources.supportHome)}
        style={styles.support}
        testID="live-chat-support"
        title={t('common:contactSupport')}
        titleProps={{ variant: 'h4Bold' }}
        variant="primary-bordered"
      />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  panel: { alignItems: 'center', gap: spacing.lg, paddingHorizontal: spacing['2xl'] },
  // As high as the button above.
  support: { height: scaleSize(47, 'height'), justifyContent: 'center' },
}));
