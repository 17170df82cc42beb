/*
 * Draws one pressable card that leads to the profile, with the identity status, the masked email
 * and the full user id on the left and an arrow on the right. useProfile supplies both the user's
 * data and the navigation, so the card keeps no state of its own.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { maskEmail } from '@/calculations/format/masks';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { LgR, SmSB } from '@/design-system/text/Text';
import { KycStatusButton } from '@/features/kyc/KycStatusButton';
import { useProfile } from '../useProfile';

/**
 * Only reports the tap. Standing outside the component, it is the same function on each render.
 */
const trackVerification = () =>
  trackEventOfUser(MixPanelEventNames.IDENTITY_VERIFICATION_CLICKED, { source: 'My Account Tag' });

/** Who is logged in, and the way to the profile. */
export function ProfileCard() {
  const { t } = useTranslation();
  const { email, goToProfileScreen, uid } = useProfile();
  // The icon takes a colour value from the theme, while the texts take the name of a colour.
  const iconColor = useUnistyles().theme.colors.main.text.tertiary;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={goToProfileScreen}
      style={[styles.card, gutters.sm2Padding]}
      {...testProps('profile-card')}
    >
      <View style={styles.user}>
        <View style={gutters.xs2BMargin}>
          <KycStatusButton handleIdentityVerificationClick={trackVerification} />
        </View>
        <LgR style={gutters.xs1BMargin} truncate>
          {maskEmail(email)}
        </LgR>
        <SmSB color="main.text.secondary">{`${t('homeAndAccount:userId')}: ${uid}`}</SmSB>
      </View>
      <ChevronRightIcon color={iconColor} />
    </Pressable>
  );
}

/**
 * `flexShrink` lets the text column give way, so a long email is cut short instead of pushing the
 * arrow out of the card.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
  },
  user: { alignItems: 'flex-start', flexShrink: 1 },
});
