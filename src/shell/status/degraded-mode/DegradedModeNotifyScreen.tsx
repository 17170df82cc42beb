/*
 * Draws the notice for degraded mode, with one button that leads on to the positions or, without a
 * login, to the login screen. The app status decides how long the screen stays: once it changes,
 * the user is sent home. While in front, the screen also takes over the back button and marks
 * itself in the shared web view objects as the place to return to.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { TFunction } from 'i18next';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { Button } from '@/design-system/buttons/Button';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { gutters } from '@/design-system/layout/gutters';
import { BsR, LgSB } from '@/design-system/text/Text';
import { appControl } from '@/platform/app-control';
import { backButton } from '@/platform/back-button';
import { showSystemAlert } from '@/platform/system-alert';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { WarningTriangleIcon } from './WarningTriangleIcon';

/** Tells that only positions and orders can be managed for now, and leads there. */
export function DegradedModeNotifyScreen() {
  const { t } = useTranslation();
  const { theme } = useUnistyles();
  const { isAuthenticated } = useAuthToken();
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();
  // Any other status, a missing one included, counts as the end of degraded mode.
  const isDegraded = useSettingsSlice(({ appStatus }) => appStatus === 'degraded_mode');

  // Runs after the first render too, so opening the screen outside of degraded mode leads straight
  // home.
  useEffect(() => {
    if (!isDegraded) navigate(MAIN_STACK.HOME);
  }, [isDegraded, navigate]);

  // Tied to focus, not to mounting, because a screen can stay mounted beneath another and must not
  // catch the back button there. The returned function ends the subscription when focus is lost.
  // Without useCallback the effect would be set up again at each render.
  useFocusEffect(
    useCallback(() => {
      returnHereFromWebView();
      return backButton.subscribe(() => {
        askToExit(t);
        // Marks the press as dealt with, so that the question decides about leaving and not the
        // usual step back.
        return true;
      });
    }, [t]),
  );

  function goOn() {
    // Positions belong to a user, so without a login the button leads to the login screen and the
    // way back from web pages is not set again.
    if (!isAuthenticated) return navigate(MAIN_STACK.LOGIN);
    // Comes before the navigation, so that the page opens with its way back already in place.
    returnHereFromWebView();
    customNavigate({ route: routes.account.positions });
  }

  return (
    <View style={styles.screen} testID="degraded-mode-screen">
      <View style={styles.title}>
        <WarningTriangleIcon fill={theme.colors.warning.text.primary} />
        <LgSB color="warning.text.primary" style={[styles.centred, commonStyles.flexShrink1]}>
          {t('common:degradedMode.title')}
        </LgSB>
      </View>
      <BsR color="main.text.secondary" style={[styles.centred, gutters.xs3BMargin]}>
        {t('common:degradedMode.subtitle')}
      </BsR>
      <Button
        title={t(
          isAuthenticated
            ? 'common:degradedMode.buttonText'
            : 'common:degradedMode.loginButtonText',
        )}
        titleProps={{ variant: 'b1Bold' }}
        style={styles.button}
        onPress={goOn}
        testID="degraded-mode-continue-button"
      />
    </View>
  );
}
DegradedModeNotifyScreen.displayName = 'DegradedModeNotifyScreen';

/** The web application's way home, and the back button on its pages, then end on this screen. */
const returnHereFromWebView = () =>
  webViewObjects.setIsFromNonHomeScreen(true, MAIN_STACK.DEGRADED_MODE_NOTIFY_SCREEN);

/**
 * Cancel has no handler and merely closes the alert; only Yes ends the app.
 */
const askToExit = (t: TFunction) =>
  showSystemAlert(t('common:exitAppMessage'), '', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Yes', onPress: () => appControl.exit() },
  ]);

const styles = StyleSheet.create((theme) => ({
  screen: {
    ...gutters.lg1HPadding,
    alignItems: 'center',
    backgroundColor: theme.colors.main.bg.primary,
    flex: 1,
    justifyContent: 'center',
  },
  title: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'center' },
  centred: { textAlign: 'center' },
  button: { ...gutters.md3HPadding, ...gutters.xs2VMargin, height: 44 },
}));
