/*
 * Confirms the new password and, with no button to press, moves on to the login after three
 * seconds. The spinner stands for that wait, not for a request.
 */
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { useTimeout } from '@/calculations/hooks/useTimeout';
import { EXCHANGE_NAME } from '@/config/environment/appConstants';
import { MAIN_STACK } from '@/config/names/routeNames';
import { resetUserData } from '@/data/api/session/useUserDetails';
import { H1SB, SmR } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { successStyles } from './furniture/successStyles';
import { TickWithExtrasIcon } from './furniture/TickWithExtrasIcon';

const REDIRECT_DELAY_MS = 3000;

/** Ends at the login, where the new password or the linked service works from now on. */
export function ResetPasswordSuccess() {
  const { t } = useTranslation();
  const { theme } = useUnistyles();
  const { popToTop, push } = useAppNavigation();

  // The order matters: the user data is reset before any other screen comes up, and popToTop drops
  // the screens of the reset before the login is pushed. Without popToTop, going back from the
  // login would lead to this confirmation again instead of to the root of the stack.
  function handleRedirect() {
    resetUserData();
    popToTop();
    push(MAIN_STACK.LOGIN);
  }
  useTimeout(handleRedirect, REDIRECT_DELAY_MS);

  return (
    <View style={successStyles.screen}>
      <View style={successStyles.message}>
        <TickWithExtrasIcon />
        <H1SB style={successStyles.text}>{t('authentication:passwordChangeSuccess')}</H1SB>
      </View>
      <View style={successStyles.ways}>
        <SmR style={successStyles.text}>
          {`${t('authentication:accountReady', { exchangeName: EXCHANGE_NAME })}...`}
        </SmR>
        <ActivityIndicator color={theme.colors.brand.bg.primary} size="large" />
      </View>
    </View>
  );
}
