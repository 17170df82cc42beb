/*
 * Replaces the code entry with the given message and two ways on. Retrying opens the screen for a
 * forgotten email, and the other button leads to the support ticket page. The component holds no
 * state and doesn't interpret the message, so the caller must pass a text that is ready to show.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { Button } from '@/design-system/buttons/Button';
import { ArrowOutwardIcon } from '@/design-system/icons/ArrowOutwardIcon';
import { FailureIcon } from '@/design-system/icons/FailureIcon';
import { H2SB } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { resultStyles } from './resultStyles';

/** The code can't be entered any more: the user begins anew or asks for help. */
export function EmailRetrievingError({ errorMessage }: { errorMessage: string }) {
  const { t } = useTranslation();
  // Needed only for the arrow, whose colour is passed in as a value.
  const { theme } = useUnistyles();
  const { navigate } = useAppNavigation();
  // The two targets are of different kinds: `navigate` takes the name of a screen in the main
  // stack, while `customNavigate` takes an object with a route from the web app's table.
  const { customNavigate } = useCustomNavigation();
  return (
    <View style={resultStyles.result}>
      <FailureIcon />
      <H2SB style={resultStyles.text}>{errorMessage}</H2SB>
      <Button
        block
        onPress={() => navigate(MAIN_STACK.FORGOT_EMAIL)}
        testID="confirmation-retry"
        title={t('common:confirmation.retry')}
      />
      <Button
        block
        icon={<ArrowOutwardIcon color={theme.colors.brand.text.primary} size="sm" />}
        invertIcon
        onPress={() => customNavigate({ route: routes.resources.supportTicket })}
        style={styles.support}
        testID="contact-support"
        title={t('common:contactSupport')}
        titleProps={{ variant: 'h4Bold' }}
        variant="primary-bordered"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the button above.
  support: { height: scaleSize(47, 'height'), justifyContent: 'center' },
});
