/*
 * Greets a user whose account is ready and offers two ways on. One opens the identity check as an
 * external link and leaves the screen, the other only leaves; both end in `leave`, which picks the
 * next screen by the state of the app.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EXCHANGE_NAME, WEB_LINKS } from '@/config/environment/appConstants';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { Button } from '@/design-system/buttons/Button';
import { BsR, H1SB, SmR } from '@/design-system/text/Text';
import { openExternalLink } from '@/shell/navigation/openExternalLink';
import { successStyles } from './furniture/successStyles';
import { TickWithExtrasIcon } from './furniture/TickWithExtrasIcon';
import { useReplaceScreen } from './useReplaceScreen';

/** Leads a new user on to the identity check or to the markets. */
export function SignUpSuccess() {
  const { t } = useTranslation();
  const replace = useReplaceScreen();

  function leave() {
    // getState reads the status at the moment of the press without subscribing to it. A status
    // that changes while the screen is open thus causes no render here, yet still decides where
    // the user lands.
    if (useSettingsSlice.getState().appStatus === 'degraded_mode') {
      replace(MAIN_STACK.DEGRADED_MODE_NOTIFY_SCREEN);
    } else replace(MAIN_STACK.MAIN, { screen: MAIN_STACK.HOME });
  }

  return (
    <View style={successStyles.screen}>
      <View style={successStyles.message}>
        <TickWithExtrasIcon />
        <H1SB style={successStyles.text}>{`${t('authentication:congratulations')}!`}</H1SB>
        <BsR style={successStyles.text}>
          {t('authentication:accountReady', { exchangeName: EXCHANGE_NAME })}
        </BsR>
      </View>
      <View style={successStyles.ways}>
        <Button
          block
          onPress={() => {
            // `leave` follows at once, without waiting for the link, so whoever returns from the
            // identity check finds the next screen and not this one.
            openExternalLink(WEB_LINKS.IDENTITY_VERIFY);
            leave();
          }}
          testID="verify-account"
          title={t('authentication:getVerified')}
        />
        <SmR color="main.text.secondary" style={successStyles.text}>
          {t('authentication:unverifiedInfo')}
        </SmR>
        <Button
          onPress={leave}
          style={successStyles.link}
          testID="view-markets"
          title={t('authentication:viewMarkets')}
          variant="text"
        />
      </View>
    </View>
  );
}
