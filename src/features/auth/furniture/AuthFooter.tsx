/*
 * Renders the lower part of the login screen: three help buttons, the sign-up offer and a sentence
 * with a link to the compliance rule. Two of the helps navigate to another screen, while the third
 * and the compliance link open a bottom sheet. Both sheets stay mounted at the end of the footer
 * and are driven by one piece of state, which their shared close handler resets. The help and
 * sign-up buttons also send an analytics event after acting.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { Button } from '@/design-system/buttons/Button';
import { testProps } from '@/design-system/layout/testProps';
import { BsR, SmR } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useReplaceScreen } from '../useReplaceScreen';
import { ComplianceMessage } from './ComplianceMessage';
import { Request2faDisable } from './Request2faDisable';

/** Ways out for those who can't log in, and what a login agrees to. */
export function AuthFooter() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const replace = useReplaceScreen();
  // One value instead of two booleans means that the sheets can't both be open: setting '2fa'
  // closes 'compliance' and the other way round, and undefined closes both.
  const [openSheet, setOpenSheet] = useState<'2fa' | 'compliance'>();
  const closeSheet = () => setOpenSheet(undefined);
  const trackForgotEmail = useTrackMixPanelEvent(MixPanelEventNames.FORGOT_EMAIL_INITIATED);
  const trackForgotPassword = useTrackMixPanelEvent(MixPanelEventNames.FORGOT_PASSWORD);
  const trackLost2fa = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_LOST_2FA);
  const trackSignUpOpened = useTrackMixPanelEvent(MixPanelEventNames.SIGNUP_OPENED);

  const source = 'login';
  // Each entry is spread onto a Button, so its fields must be valid Button props. The testID
  // doubles as the React key and therefore has to stay unique in this list.
  const helps = [
    {
      testID: 'forgot-email',
      title: t('authentication:forgotEmail.forgotEmailId'),
      onPress() {
        navigate(MAIN_STACK.FORGOT_EMAIL);
        trackForgotEmail({ source });
      },
    },
    {
      testID: 'forgot-password',
      title: t('authentication:forgotPassword'),
      onPress() {
        navigate(MAIN_STACK.FORGOT_PASSWORD);
        trackForgotPassword({ source });
      },
    },
    {
      testID: 'lost-2fa',
      title: t('authentication:lost2Fa'),
      onPress() {
        // Losing the second factor opens a sheet on top of the login instead of leaving the
        // screen, and its event carries no source.
        setOpenSheet('2fa');
        trackLost2fa();
      },
    },
  ];

  return (
    <View style={styles.footer}>
      <View style={styles.helps}>
        {helps.map((help) => (
          <Button
            key={help.testID}
            {...help}
            hitSlop={6}
            titleProps={{ color: 'textSecondary', variant: 'h4SemiBold' }}
            variant="text"
          />
        ))}
      </View>
      <View style={styles.signUp}>
        <BsR>{`${t('authentication:dontHaveAnAccount')}?`}</BsR>
        <Button
          hitSlop={10}
          onPress={() => {
            // Sign-up goes through the replace hook, unlike the helps above, which use navigate.
            replace(MAIN_STACK.SIGN_UP);
            trackSignUpOpened({ page_name: 'Sign-in', source });
          }}
          style={styles.signUpButton}
          testID="secondary-signup"
          title={t('authentication:signUp')}
          titleProps={{ variant: 'h4Bold' }}
          variant="text"
        />
      </View>
      <SmR color="main.text.secondary">
        {t('authentication:loginT&C.prefix')}
        <SmR
          accessibilityRole="link"
          color="brand.text.primary"
          onPress={() => setOpenSheet('compliance')}
          {...testProps('compliance-rule')}
        >
          {t('authentication:loginT&C.rule')}
        </SmR>
        {t('authentication:loginT&C.suffix')}
      </SmR>
      <Request2faDisable bottomSheet={openSheet === '2fa'} handleClose={closeSheet} />
      <ComplianceMessage bottomSheet={openSheet === 'compliance'} handleClose={closeSheet} />
    </View>
  );
}

/**
 * The helps wrap onto further rows when their translated titles don't fit side by side, which is
 * why they have both a row gap and a column gap.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  footer: { gap: spacing.xl },
  helps: { columnGap: spacing.md, flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.md },
  signUp: { alignItems: 'center', flexDirection: 'row', gap: spacing['2xs'] },
  signUpButton: { top: -1 },
}));
