/*
 * Renders the bar on top of the auth screens: a logo that pops the stack to its top, a button to
 * the opposite auth screen and a close button. The type prop decides which opposite screen is
 * offered, and the theme decides which logo is drawn. Switching between login and sign-up goes
 * through the replace hook and is then tracked, while closing prefers the navigation history.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Image, Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { Button } from '@/design-system/buttons/Button';
import { IconButton } from '@/design-system/buttons/IconButton';
import { images } from '@/design-system/feedback/images';
import { CloseIcon } from '@/design-system/icons/CloseIcon';
import { testProps } from '@/design-system/layout/testProps';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useReplaceScreen } from '../useReplaceScreen';

interface AuthHeaderProps {
  /** The login offers the sign-up; all other screens offer the login. */
  type?: 'LOGIN' | 'SIGNUP';
}

/**
 * Leaving out the type has the same effect as 'SIGNUP', because the code compares with 'LOGIN'
 * alone.
 */
export function AuthHeader({ type }: AuthHeaderProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { popToTop } = useAppNavigation();
  const replace = useReplaceScreen();
  const trackSignUpOpened = useTrackMixPanelEvent(MixPanelEventNames.SIGNUP_OPENED);
  const trackLoginOpened = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_HEADER);
  const isDark = useIsDark();

  function openSignUp() {
    replace(MAIN_STACK.SIGN_UP);
    trackSignUpOpened({ page_name: 'Sign-in' });
  }
  function openLogin() {
    replace(MAIN_STACK.LOGIN);
    trackLoginOpened({ page_name: 'Signup Page' });
  }
  // Goes back if there is a screen to return to. When the login was the first screen, as after a
  // cold start into it, there is no history and goBack would lead nowhere, so Main takes its
  // place. The nested screen param is needed to land on the home tab whatever the tab navigator's
  // initial one is.
  function close() {
    if (navigation.canGoBack()) navigation.goBack();
    else replace(MAIN_STACK.MAIN, { screen: MAIN_STACK.HOME });
  }

  return (
    <View accessibilityRole="header" style={styles.header}>
      <Pressable
        accessibilityLabel={t('common:tabs.home')}
        accessibilityRole="button"
        onPress={popToTop}
        style={styles.logoArea}
        {...testProps('auth-header-logo')}
      >
        <Image
          resizeMode="stretch"
          source={isDark ? images.VedadAvedizizUzozeLogoDark : images.VedadAvedizizUzozeLogoLight}
          style={styles.logo}
        />
      </Pressable>
      {type === 'LOGIN' ? (
        <Button
          hitSlop={10}
          onPress={openSignUp}
          testID="goto-sign-up"
          title={t('authentication:signUp')}
          titleProps={{ variant: 'h4Bold' }}
          variant="text"
        />
      ) : (
        <Button
          hitSlop={10}
          onPress={openLogin}
          testID="goto-sign-in"
          title={t('authentication:login')}
          titleProps={{ variant: 'h4Bold' }}
          variant="text"
        />
      )}
      <IconButton
        accessibilityLabel={t('common:close')}
        icon={<CloseIcon size="sm" />}
        hitSlop={10}
        onPress={close}
        style={styles.close}
        testID="header-cancel-btn"
      />
    </View>
  );
}

/**
 * The logo area takes the free width and so pushes the two buttons to the right edge. The whole
 * area reacts to a press, not just the 148 by 32 image inside it.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    height: 54,
    paddingHorizontal: spacing.lg,
  },
  logoArea: { flex: 1 },
  logo: { height: 32, width: 148 },
  close: { height: 24, width: 24 },
}));
