/*
 * Asks for the consents in a bottom sheet while the user store says that a login is pending. The
 * store decides whether the sheet is open, and local state holds the ticks. Submitting hands over
 * to `useConsentLoginUtils`, which reads the waiting login from the store itself. Closing the
 * sheet, or unmounting this component, puts `NO_CONSENT` back, and that both hides the sheet and
 * withdraws the login.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { NO_CONSENT, useUserStore } from '@/data/api/session/userStore';
import { Button } from '@/design-system/buttons/Button';
import { testProps } from '@/design-system/layout/testProps';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsSB } from '@/design-system/text/Text';
import { ConsentForm } from './ConsentForm';
import { ALL_CONSENTS, hasAllConsents } from './consents';
import { useConsentLoginUtils } from './useConsentLoginUtils';
import { useConsentMixpanelTracking } from './useConsentMixpanelTracking';

const SNAP_POINTS = [scaleSize(400, 'height')];

/** Opens when a login waits for the user's consent, and finishes it. */
export function ConsentFormPopup({ isSignUpFlow = false }: { isSignUpFlow?: boolean }) {
  const { t } = useTranslation();
  const isPending = useUserStore(({ consent }) => consent.isPending);
  // A login and a sign-up may lie over each other.
  const isFocused = useIsFocused();
  // Both boxes start ticked, so the button is enabled at first and is disabled once either one is
  // unticked.
  const [consents, setConsents] = useState(ALL_CONSENTS);
  const { handleSubmit, isApiLoading } = useConsentLoginUtils();
  const { trackConsentPopupClosed } = useConsentMixpanelTracking();

  const setConsent = useUserStore((state) => state.setConsent);
  useEffect(() => {
    // The component stays mounted between logins, so ticks removed in one attempt would otherwise
    // still be missing in the next. Resetting once nothing is pending prepares the following
    // opening.
    if (!isPending) setConsents(ALL_CONSENTS);
  }, [isPending]);
  // Who leaves the screen has given the login up.
  useEffect(() => () => setConsent(NO_CONSENT), [setConsent]);

  // Used by the sheet and by its header; only the header's close button is tracked as well, so
  // other ways of closing send no event from here.
  const close = () => setConsent(NO_CONSENT);

  return (
    <BottomSheetV2
      enableBackDropDismiss={false}
      enableDynamicSizing={false}
      enableOverDrag={false}
      isOpen={isPending && isFocused}
      onClose={close}
      snapPoints={SNAP_POINTS}
    >
      <BottomSheetV2.Header
        onClose={() => {
          close();
          trackConsentPopupClosed({ source: 'login_pop_up' });
        }}
        title={t('authentication:acceptTermsAndPolicyHeader')}
      />
      <BottomSheetV2.Body>
        <BsSB style={styles.heading} {...testProps('accept-terms-and-policy-heading')}>
          {t('authentication:acceptTermsAndPolicy')}
        </BsSB>
        <ConsentForm
          consent={consents}
          onConsentChange={(key, value) => setConsents((all) => ({ ...all, [key]: value }))}
        />
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer>
        <Button
          block
          disabled={!hasAllConsents(consents)}
          loading={isApiLoading}
          onPress={() => handleSubmit(isSignUpFlow ? 'Sign-up' : 'Sign-in')}
          testID="nri-consent-submit"
          title={t('common:continue')}
        />
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}
ConsentFormPopup.displayName = 'ConsentFormPopup';

const styles = StyleSheet.create(({ spacing }) => ({ heading: { marginBottom: spacing.lg } }));
