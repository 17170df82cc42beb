/*
 * Offers the buttons for login and signup in two forms. The full header puts a row with the brand
 * icon and a slogan above them; the sticky one leaves that row out and takes another wrapper
 * style. Each button asks for its navigation and then reports its own event.
 */
import { useTranslation } from 'react-i18next';
import { VantuIndiaIcon } from '@/config/brand/VantuIndiaIcon';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { Button } from '@/design-system/buttons/Button';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { LgSB } from '@/design-system/text/Text';
import { useAccountActions } from '@/features/account/useAccountActions';
import { homeStyles } from '../homeStyles';

/** Lets visitors log in or sign up. */
export function AuthHeader({ isSticky = false }: { isSticky?: boolean }) {
  const { t } = useTranslation();
  const { navigateToLogin, navigateToSignup } = useAccountActions();
  // This only prepares the report; the event is sent when the returned function is called in the
  // press handler.
  const trackLogin = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_HEADER);
  const trackSignup = useTrackMixPanelEvent(MixPanelEventNames.SIGNUP_HEADER);

  return (
    <Flex
      vertical
      flexGap="md2"
      style={[
        homeStyles.sidePadding,
        isSticky ? homeStyles.stickyAuthWrapper : gutters.md1VPadding,
      ]}
    >
      {!isSticky && (
        <Flex alignItems="center" flexGap="sm1">
          <VantuIndiaIcon width={28} height={28} />
          <LgSB style={commonStyles.flexShrink1} truncate>
            {t('homeAndAccount:indias1CryptoFnOExchange')}
          </LgSB>
        </Flex>
      )}
      <Flex flexGap="sm1" style={!isSticky && homeStyles.authButtonsContainer}>
        <Button
          hitSlop={8}
          title={t('homeAndAccount:login')}
          onPress={() => {
            // Both calls run in the same press, navigation first, so reporting does not hold the
            // user up.
            navigateToLogin();
            trackLogin();
          }}
          style={homeStyles.accessoryLeftBtn}
          titleProps={{ style: homeStyles.leftButtonText }}
          testID="log-in"
        />
        <Button
          hitSlop={8}
          title={t('homeAndAccount:signup')}
          onPress={() => {
            // Same order as for login, but with the signup event, which keeps the two buttons
            // apart in the reports.
            navigateToSignup();
            trackSignup();
          }}
          style={homeStyles.accessoryRightBtn}
          testID="sign-up"
        />
      </Flex>
    </Flex>
  );
}
