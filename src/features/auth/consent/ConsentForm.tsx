/*
 * Shows the two consents as checkboxes with their texts and reports each press to the parent,
 * which owns the values. A press goes from the checkbox through `toggle` to `onConsentChange` and
 * then to analytics; the new value comes back as the `consent` prop. The policy links take another
 * path: they open a screen and clear the consent in the user store, which is also where a waiting
 * login is kept. A missing consent shows its error text under the item, without any submit.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { EXCHANGE_NAME } from '@/config/environment/appConstants';
import { MAIN_STACK } from '@/config/names/routeNames';
import { NO_CONSENT, useUserStore } from '@/data/api/session/userStore';
import { testProps } from '@/design-system/layout/testProps';
import { Checkbox } from '@/design-system/selection/Checkbox';
import { SmR } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { AlertTriangleIcon } from './AlertTriangleIcon';
import type { ConsentKey, Consents } from './consents';
import { useConsentMixpanelTracking } from './useConsentMixpanelTracking';

interface ConsentFormProps {
  consent: Consents;
  /**
   * Gets the value the box should have next, not the one it has. The form keeps no copy, so a
   * parent that doesn't store it leaves the box as it was.
   */
  onConsentChange: (key: ConsentKey, value: boolean) => void;
  /**
   * Only changes the `source` in analytics: "signup_page" when set, "login_pop_up" otherwise.
   */
  isSignUp?: boolean;
}

export function ConsentForm({ consent, onConsentChange, isSignUp = false }: ConsentFormProps) {
  const { t } = useTranslation();
  const { trackConsentCheckboxSelected, trackConsentCheckboxUnSelected } =
    useConsentMixpanelTracking();

  // `key` names the field of `Consents`, while `checkbox` is the name sent to analytics; the two
  // differ, as in `indianResident` and "residency".
  function toggle(key: ConsentKey, checkbox: string) {
    onConsentChange(key, !consent[key]);
    // `consent` is still the object of this render, so it holds the value from before the press. A
    // box that was ticked is therefore tracked as unselected, although `onConsentChange` has
    // already been called.
    const track = consent[key] ? trackConsentCheckboxUnSelected : trackConsentCheckboxSelected;
    track({ checkbox, source: isSignUp ? 'signup_page' : 'login_pop_up' });
  }

  return (
    <View style={styles.form}>
      <ConsentItem
        checked={consent.termsAndPrivacy}
        dataTestID="terms-and-privacy"
        errorMessage={t('errors:consent.acceptTerms')}
        onPressHandler={() => toggle('termsAndPrivacy', 'terms_&_privacy')}
      >
        <SmR color="main.text.secondary">
          {`${t('authentication:agreeToQV', { exchangeName: EXCHANGE_NAME })} `}
          <PolicyLink screen={MAIN_STACK.TOS} testID="goto-tos">
            {t('authentication:termsOfService')}
          </PolicyLink>
          {`\u00a0${t('authentication:and')}\u00a0`}
          <PolicyLink screen={MAIN_STACK.PRIVACY} testID="goto-privacy">
            {t('authentication:privacyPolicy')}
          </PolicyLink>
        </SmR>
      </ConsentItem>
      <ConsentItem
        checked={consent.indianResident}
        dataTestID="indian-resident"
        errorMessage={t('errors:consent.acceptResidency')}
        onPressHandler={() => toggle('indianResident', 'residency')}
      >
        <SmR color="main.text.secondary">{t('authentication:indianResident')}</SmR>
      </ConsentItem>
    </View>
  );
}
ConsentForm.displayName = 'ConsentForm';

interface PolicyLinkProps {
  screen: string;
  testID: string;
  children: string;
}

function PolicyLink({ screen, testID, children }: PolicyLinkProps) {
  const { navigate } = useAppNavigation();
  return (
    <SmR
      accessibilityRole="link"
      color="brand.text.primary"
      onPress={() => {
        // The order of the two calls doesn't delay anything for the user, but both are needed:
        // without the second, the consent would stay pending and its sheet could open again on
        // return.
        navigate(screen);
        // A login that waits for the consent would lie over the text.
        useUserStore.getState().setConsent(NO_CONSENT);
      }}
      style={styles.link}
      {...testProps(testID)}
    >
      {children}
    </SmR>
  );
}

interface ConsentItemProps {
  checked: boolean;
  onPressHandler: () => void;
  children: ReactNode;
  /** Shown as long as the box is not ticked. */
  errorMessage: string;
  dataTestID: string;
}

/**
 * Holds no state: the warning depends on `checked` alone and goes as soon as the parent passes
 * true. `dataTestID` is the stem of all the test IDs here, so "indian-resident" gives
 * "indian-resident-checkbox" and "indian-resident-error"; renaming it changes them together.
 */
export const ConsentItem = ({
  checked,
  onPressHandler,
  children,
  errorMessage,
  dataTestID,
}: ConsentItemProps) => (
  <View style={styles.item}>
    <Checkbox
      accessibilityLabel={`${dataTestID}-checkbox`}
      checked={checked}
      containerStyle={styles.box}
      hitSlop={12}
      onPress={onPressHandler}
      testID={`${dataTestID}-checkbox`}
      useTick
    />
    <View style={styles.texts}>
      {children}
      {!checked && (
        <View style={styles.warning} {...testProps(`${dataTestID}-error-container`)}>
          <AlertTriangleIcon {...testProps(`${dataTestID}-error-alert-icon`)} />
          <SmR
            color="negative.text.primary"
            style={styles.warningText}
            {...testProps(`${dataTestID}-error`)}
          >
            {errorMessage}
          </SmR>
        </View>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create(({ spacing }) => ({
  form: { gap: spacing.lg },
  item: { flexDirection: 'row', gap: spacing.sm },
  // In the middle of the first line.
  box: { marginTop: 2 },
  texts: { flex: 1, gap: spacing['2xs'] },
  link: { textDecorationLine: 'underline' },
  warning: { alignItems: 'center', flexDirection: 'row', gap: spacing['2xs'] },
  warningText: { flexShrink: 1 },
}));
