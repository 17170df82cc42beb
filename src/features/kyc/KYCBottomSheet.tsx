/*
 * Opens a sheet after a sign-up that lists what the verification needs and leads to it. Two states
 * decide together: an event on the app bus sets isOpen, and the focus of the screen sets
 * isInFront. The event may come while another screen is in front; the wish to open is then kept
 * until this one gets the focus. Closing the sheet clears isOpen, whereas losing the focus only
 * hides it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { scaleSize } from '@/config/layout/scaleSize';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { Button } from '@/design-system/buttons/Button';
import { AutoImage } from '@/design-system/feedback/AutoImage';
import { images } from '@/design-system/feedback/images';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';
import { CheckCircledIcon } from '@/design-system/icons/CheckCircledIcon';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsB, BsR, SmR } from '@/design-system/text/Text';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { FaceIdIcon } from './icons/FaceIdIcon';
import { PanIcon } from './icons/PanIcon';
import { PhoneCheckMarkIcon } from './icons/PhoneCheckMarkIcon';

/** What stands in it; on a small phone its share of the screen would hide the last documents. */
const LEAST_HEIGHT = 370;
/**
 * Taken once, when the module loads. If the scaled height comes to 340, the sheet is 370 high; if
 * it comes to 430, it stays at 430.
 */
const SNAP_POINTS = [Math.max(scaleSize(400, 'height'), LEAST_HEIGHT)];

/** Greets whoever has just signed up, and leads on to the verification. */
export function KYCBottomSheet() {
  const { t } = useTranslation();
  const white = useUnistyles().theme.colors.main.text.onBg;
  const { customNavigate } = useCustomNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // The screen below listens to the back button from its focus on. A sheet that opened before it, while
  // the sign-up was still there, would not get the press.
  const [isInFront, setIsInFront] = useState(false);
  // The empty dependency list keeps the callback the same, so it runs on focus and blur and not at
  // each render.
  useFocusEffect(
    useCallback(() => {
      setIsInFront(true);
      return () => setIsInFront(false);
    }, []),
  );

  // Listens for as long as the component is mounted, in front or not, since the sign-up event can
  // come before the focus does.
  useEffect(() => {
    const open = ({ successType }: { successType?: string }) => {
      // The same event is sent with other success types or none, and those leave the sheet as it
      // is.
      if (successType === 'signup') setIsOpen(true);
    };
    appEventBus.on(EVENT_NAMES.USER_DATA_UPDATE, open);
    // The bus needs the very function that was registered, so open is made once per effect and
    // used for both calls.
    return () => appEventBus.off(EVENT_NAMES.USER_DATA_UPDATE, open);
  }, []);

  function startVerification() {
    trackEventOfUser(MixPanelEventNames.IDENTITY_VERIFICATION_CLICKED, {
      source: 'Signup success modal',
    });
    // Closed before the navigation. Losing the focus would hide the sheet too, but isOpen would
    // stay true and bring it back when the user returns.
    close();
    customNavigate({ route: routes.account.identityVerification });
  }

  // A tap beside the sheet does not close it, so the greeting is not lost by accident. With
  // dynamic sizing off, its height comes from SNAP_POINTS and not from the content; more content
  // may need a larger LEAST_HEIGHT.
  return (
    <BottomSheetV2
      enableBackDropDismiss={false}
      enableDynamicSizing={false}
      enableOverDrag={false}
      isOpen={isOpen && isInFront}
      onClose={close}
      snapPoints={SNAP_POINTS}
    >
      <BottomSheetV2.Header onClose={close} />
      <BottomSheetV2.Body>
        <View style={styles.greeting}>
          <CheckCircledIcon size="md" variant="success" />
          <BsR>{t('homeAndAccount:accountCreated')}</BsR>
          <BsB>{t('homeAndAccount:getVerifiedToStartTrading')}</BsB>
          <SmR color="positive.text.primary">{t('homeAndAccount:eta3Min')}</SmR>
        </View>
        <View style={styles.documents}>
          <Needed name={t('homeAndAccount:aadhar')}>
            <AutoImage source={images.AadharImg} style={styles.logo} testID="aadhar-image" />
          </Needed>
          <Needed name={t('homeAndAccount:pan')}>
            <PanIcon />
          </Needed>
          <Needed name={t('homeAndAccount:selfie')}>
            <FaceIdIcon />
          </Needed>
          <Needed name={t('homeAndAccount:phone')}>
            <PhoneCheckMarkIcon />
          </Needed>
        </View>
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer>
        <Button
          block
          icon={<ArrowForwardIcon color={white} />}
          invertIcon
          onPress={startVerification}
          testID="get-verified-button"
          title={t('homeAndAccount:verifyNow')}
        />
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}
KYCBottomSheet.displayName = 'KYCBottomSheet';

/**
 * One document that the user should have at hand: its picture as children, its name beside it.
 */
const Needed = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.document}>
    {children}
    <BsR>{name}</BsR>
  </View>
);

/**
 * Each document takes half the width and the row wraps, so the four stand in two rows of two, with
 * rowGap between the rows.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  greeting: { alignItems: 'center', gap: spacing.xs },
  documents: { flexDirection: 'row', flexWrap: 'wrap', marginTop: spacing.xl, rowGap: spacing.lg },
  document: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    paddingLeft: spacing['3xl'],
    width: '50%',
  },
  logo: { height: 24, resizeMode: 'contain', width: 24 },
}));
