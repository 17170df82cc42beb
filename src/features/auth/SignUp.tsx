/*
 * Lays out the sign-up: social buttons, the form with its referral part, the submit button, the
 * consents and the way to the login. useSignUpUtils holds the registration, the errors and the
 * consent; the parts receive these as props and report changes through its handlers, so the screen
 * keeps no form state of its own. `recaptchaRef` goes both to AuthScreen and to that hook, which
 * makes them work with the same handle.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { isAndroid } from '@/config/layout/platformValues';
import { Button } from '@/design-system/buttons/Button';
import { testProps } from '@/design-system/layout/testProps';
import { H2SB, SmR } from '@/design-system/text/Text';
import { AuthScreen } from './AuthScreen';
import { authScreenStyles } from './authScreenStyles';
import { ConsentForm } from './consent/ConsentForm';
import { ConsentFormPopup } from './consent/ConsentFormPopup';
import { AuthHeader } from './furniture/AuthHeader';
import { ThemeSwitch } from './furniture/ThemeSwitch';
import { LoginCTA } from './sign-up/LoginCTA';
import { ReferralScreen } from './sign-up/ReferralScreen';
import { SignUpForm } from './sign-up/SignUpForm';
import { useSignUpUtils } from './sign-up/useSignUpUtils';
import { SocialSignInButtons } from './social/SocialSignInButtons';
import { useManagerOfScreen } from './social/useCredentialManager';
import { useAuthMixPanelTracking } from './useAuthMixPanelTracking';
import type { RecaptchaHandle } from './useFreshRecaptchaToken';
import { VersionLabel } from './VersionLabel';

/**
 * A social sign-up passes two checks in a fixed order: oAuthPreSignupValidation comes first, and
 * settleReferralCode runs only if the first gives a truthy result. A provider refused by the first
 * check therefore leaves the referral code untouched.
 */
export function SignUp() {
  const { t } = useTranslation();
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const { trackSignUpButtonPress } = useAuthMixPanelTracking();
  // Has to come before useSignUpUtils, which takes the function as an option.
  const destroyManager = useManagerOfScreen();
  const utils = useSignUpUtils({ isCredentialManager: isAndroid, recaptchaRef, destroyManager });
  // An empty string in `errors` stands for no error, which is why the terms text below is rendered
  // only when it differs from ''.
  const { errors, handleRegisterChange, registration } = utils;

  return (
    <>
      <AuthScreen header={<AuthHeader type="SIGNUP" />} recaptchaRef={recaptchaRef}>
        <H2SB {...testProps('signUpScreenTitle')}>{t('authentication:signUp')}</H2SB>
        <SocialSignInButtons
          flow="register"
          errors={errors}
          validateBeforePress={(provider) =>
            utils.oAuthPreSignupValidation(provider) && utils.settleReferralCode()
          }
        />
        <View style={authScreenStyles.form}>
          <SignUpForm
            registration={registration}
            errors={errors}
            deletedAccountDetails={utils.deletedAccountDetails}
            existingUserBtnType={utils.existingUserBtnType}
            navigateToVerifyScreen={utils.navigateToVerifyScreen}
            onChange={handleRegisterChange}
            onError={utils.handleErrorMessage}
          />
          <ReferralScreen
            registration={registration}
            referralAnswer={utils.referralAnswer}
            clearField={utils.clearField}
            onChange={handleRegisterChange}
          />
        </View>
        <View>
          <Button
            block
            loading={utils.isLoading}
            onPress={() => {
              // Tracked ahead of handleSubmit and regardless of its outcome, so a press counts
              // even when the form is then refused.
              trackSignUpButtonPress({ type: 'email' });
              utils.handleSubmit();
            }}
            testID="submit-signUp"
            title={t('authentication:signUp')}
          />
          {errors.terms !== '' && (
            <SmR
              color="negative.text.primary"
              style={authScreenStyles.underButton}
              {...testProps('terms-unchecked-error')}
            >
              {errors.terms}
            </SmR>
          )}
        </View>
        <LoginCTA />
        <ConsentForm consent={utils.terms} isSignUp onConsentChange={utils.handleTermsChange} />
        <ThemeSwitch />
        <VersionLabel />
      </AuthScreen>
      <ConsentFormPopup isSignUpFlow />
    </>
  );
}
// The name that React's developer tools and warnings show for the screen.
SignUp.displayName = 'SignUpScreen';
