/*
 * Asks for a code sent by phone or e-mail, for one from an authenticator, or for both, as `flow`
 * and `verificationType` demand. The codes, errors and requests live in useVerificationUtils; this
 * screen derives from them which fields show, when the button opens and when useAutoSubmit may
 * act. Button and automatic path share `submit`, which turns to handleSubmit for a login and to
 * handleRegistrationSubmit for any other flow.
 */
import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { maskEmail, maskPhone } from '@/calculations/format/masks';
import { AuthVerificationType } from '@/config/constants/compliance';
import { Button } from '@/design-system/buttons/Button';
import { VerificationFields } from '@/design-system/code-entry/VerificationFields';
import { Header } from '@/design-system/header/Header';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { SmR } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { AuthScreen } from './AuthScreen';
import type { RecaptchaHandle } from './useFreshRecaptchaToken';
import { EmailSpamIcon } from './verification/EmailSpamIcon';
import { OTPModelLinks } from './verification/OTPModelLinks';
import { useAutoSubmit } from './verification/useAutoSubmit';
import { useVerificationUtils } from './verification/useVerificationUtils';
import type { VerificationParams } from './verification/verificationParams';
import { needsAuthenticator, sendsToEmail, sendsToPhone } from './verification/verificationTypes';

const CODE_LENGTH = 6;

const isCodeValid = (code: string) => code.length === CODE_LENGTH;
/**
 * An error counts only while its code is short: with an error set, '12345' gives true and '123456'
 * gives false. A fully retyped code is thus no longer held back by the error of the one before.
 */
const isErrorPresent = (error: string, code: string) => error !== '' && code.length < CODE_LENGTH;

/** The second step of a login, and the last one of a sign-up. */
export function SecurityVerification() {
  const { t } = useTranslation();
  // A route opened without params gives an empty object, and `flow` then falls back to 'login'.
  const params: VerificationParams = useRoute().params ?? {};
  const { flow = 'login', verificationType } = params;
  const isPhoneAuth = sendsToPhone(verificationType);
  // A sign-up is confirmed by e-mail, whatever `verificationType` says.
  const isEmailAuth = flow === 'register' || sendsToEmail(verificationType);
  const showAuthenticatorFields = needsAuthenticator(verificationType);

  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const utils = useVerificationUtils({ params, isPhoneAuth, recaptchaRef });
  const { emailOtp, error, isOtpExhaustedError, isRunning, mfa, phoneOtp } = utils;

  // Each code that is asked for must be full, and those not asked for don't count. With e-mail and
  // authenticator both wanted, '123456' and '12345' keep the button closed. An exhausted code
  // closes it whatever has been typed.
  const isDisabled =
    (isEmailAuth && !isCodeValid(emailOtp)) ||
    (showAuthenticatorFields && !isCodeValid(mfa)) ||
    (isPhoneAuth && !isCodeValid(phoneOtp)) ||
    isOtpExhaustedError;

  function submit() {
    // Tested here as well as on the button, because useAutoSubmit calls this function without
    // going through the button.
    if (isDisabled) return;
    if (flow === 'login') {
      // `latch` is declared further down, so `submit` must not run during a render before that
      // line is reached. Only the login path calls it.
      latch();
      utils.handleSubmit(showAuthenticatorFields);
    } else utils.handleRegistrationSubmit();
  }

  // With an authenticator alone no code is sent, so its own code and error take the primary place.
  // Otherwise the sent code is the primary one, the phone's coming before the e-mail's, and an
  // authenticator code is a second condition on top.
  const isAuthenticatorAlone = verificationType === AuthVerificationType.MFA;
  const sentCode = isPhoneAuth ? phoneOtp : emailOtp;
  const primaryCode = isAuthenticatorAlone ? mfa : sentCode;
  const primaryError = isAuthenticatorAlone ? error.authenticator : error.otp;
  // Complete means that every code in play is full and nothing is running, so a request under way
  // is not doubled. With an e-mail code of '123456' and an authenticator code still empty,
  // `isComplete` stays false until the second field has its six characters too.
  const latch = useAutoSubmit({
    isComplete:
      !isRunning && isCodeValid(primaryCode) && (!showAuthenticatorFields || isCodeValid(mfa)),
    isErrorShowing:
      isErrorPresent(primaryError, primaryCode) ||
      (showAuthenticatorFields && isErrorPresent(error.authenticator, mfa)),
    submit,
  });

  return (
    <AuthScreen
      header={
        <Header
          cancelIconType="arrow"
          title={t('authentication:securityVerification')}
          titleProps={testProps('headerTitle')}
        />
      }
      recaptchaRef={recaptchaRef}
    >
      <VerificationFields
        cellCount={CODE_LENGTH}
        showFields={isEmailAuth || isPhoneAuth}
        value={sentCode}
        setValue={isPhoneAuth ? utils.setPhoneOtp : utils.setEmailOtp}
        otpError={error.otp}
        title={t(
          isPhoneAuth ? 'authentication:phoneVerification' : 'authentication:emailVerification',
        )}
        subTitle={
          isPhoneAuth
            ? t('authentication:enterPhoneOtp', { phone: maskPhone(params.phone) })
            : t('authentication:enterEmailOtp', { email: maskEmail(params.email) })
        }
        resendBtnText={t('authentication:resendCode')}
        handleResendOTP={utils.handleResendOTP}
        isBusy={isRunning}
        hideResetTimer={isOtpExhaustedError}
        isResendOpen={params.isCodeMissing}
        showAuthenticatorFields={showAuthenticatorFields}
        authenticatorOTP={mfa}
        setAuthenticatorOTP={utils.setMfa}
        // A refusal of the whole login stands under the codes that there are.
        authenticatorError={error.authenticator || (isAuthenticatorAlone ? error.otp : '')}
        authenticatorTitle={t('authentication:2faCode')}
        authenticatorSubTitle={t('authentication:enter2fa')}
      />
      <Button
        block
        disabled={isDisabled}
        loading={isRunning}
        onPress={submit}
        testID="submit-security"
        title={t('authentication:submit')}
      />
      <OTPModelLinks
        getRecaptchaToken={utils.getRecaptchaToken}
        isBusy={isRunning}
        run={utils.run}
        isPhoneAdded={params.phoneNumberAdded}
        pre2faToken={params.pre_2fa_token ?? ''}
        verificationType={verificationType}
      />
      {!isPhoneAuth && !showAuthenticatorFields && <SpamTip />}
    </AuthScreen>
  );
}
// React shows this name in its developer tools and warnings in place of the function's own.
SecurityVerification.displayName = 'SecurityVerificationScreen';

/**
 * The screen leaves this out for codes by phone, and also wherever an authenticator code is asked
 * for, even if another code goes out by e-mail.
 */
function SpamTip() {
  const { t } = useTranslation();
  return (
    <View style={styles.tip}>
      <EmailSpamIcon />
      <SmR color="main.text.secondary" style={styles.tipText} {...testProps('email-span-tip')}>
        {t('authentication:emailSpanTip')}
      </SmR>
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  // As the info card that may lie above it.
  tip: {
    ...gutters.md1Padding,
    alignItems: 'center',
    backgroundColor: colors.main.bg.primaryAlt,
    borderRadius: radius.rd6,
    flexDirection: 'row',
  },
  tipText: { ...gutters.sm2HPadding, flex: 1 },
}));
