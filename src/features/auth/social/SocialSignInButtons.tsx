import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isIOS } from '@/config/layout/platformValues';
import { LineWithText } from '../furniture/LineWithText';
import { isGoogleOffered } from '../useOAuth';
import { AppleSignInButton } from './AppleSignInButton';
import { GoogleSignInButton } from './GoogleSignInButton';
import type { BeforePress } from './useSocialPress';
import type { SocialFlow } from './useSocialSignIn';

interface SocialSignInButtonsProps {
  flow: SocialFlow;
  validateBeforePress?: BeforePress;
  /** Of the check above, under each button. */
  errors?: { google: string; apple: string };
}

/** The ways in through other services, above the form. A build may have none. */
export function SocialSignInButtons({
  flow,
  validateBeforePress,
  errors,
}: SocialSignInButtonsProps) {
  if (!isGoogleOffered && !isIOS) return null;
  const shared = { flow, validateBeforePress };
  return (
    <>
      <View style={styles.buttons}>
        {isGoogleOffered && <GoogleSignInButton {...shared} prePressError={errors?.google} />}
        {isIOS && <AppleSignInButton {...shared} prePressError={errors?.apple} />}
      </View>
      <LineWithText text="OR" textProps={{ fontWeight: 'bold' }} />
    </>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ buttons: { gap: spacing.lg } }));
