/*
 * Shows the fields for the mailed code and the new password on one screen and submits them
 * together. `useNewPasswordUtils` keeps both values, their errors and the resending; the screen
 * spreads them over the parts. The address comes from the route and is shown masked, while the
 * hook gets it in full.
 */
import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { maskEmail } from '@/calculations/format/masks';
import { Button } from '@/design-system/buttons/Button';
import { VerificationFields } from '@/design-system/code-entry/VerificationFields';
import { Header } from '@/design-system/header/Header';
import { PasswordWithValidation } from '@/design-system/password/PasswordWithValidation';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { AuthScreen } from './AuthScreen';
import { useNewPasswordUtils } from './password-reset/useNewPasswordUtils';
import type { RecaptchaHandle } from './useFreshRecaptchaToken';

/** Takes the code from the e-mail and the password that replaces the forgotten one. */
export function NewPassword() {
  const { t } = useTranslation();
  // Opened without params or without an address, the screen works with an empty string instead of
  // undefined.
  const { email = '' }: { email?: string } = useRoute().params ?? {};
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const utils = useNewPasswordUtils({ email, recaptchaRef });

  // Each failure has its own place: a wrong code at the cells, a bad password at its field, and a
  // lost answer under the button. `isLoading` marks the code fields and the button as busy
  // together, and the resend timer is hidden once the attempts are used up.
  return (
    <AuthScreen
      header={<Header cancelIconType="arrow" title={t('authentication:newPassword')} />}
      recaptchaRef={recaptchaRef}
    >
      <VerificationFields
        cellCount={6}
        showFields
        value={utils.values.otp}
        setValue={utils.handleVerificationCodeChange}
        otpError={utils.errors.otp}
        title={t('authentication:emailVerification')}
        subTitle={t('authentication:enterEmailOtp', { email: maskEmail(email) })}
        resendBtnText={t('authentication:resendCode')}
        handleResendOTP={utils.handleResendOTP}
        isBusy={utils.isLoading}
        hideResetTimer={utils.isOtpAttemptsExceeded}
      />
      <PasswordWithValidation
        password={utils.values.newPassword}
        onPasswordChange={utils.handleNewPassword}
        setPasswordError={utils.setNewPasswordError}
        isError={utils.errors.newPassword !== ''}
      />
      <View>
        <Button
          block
          loading={utils.isLoading}
          onPress={utils.handleSubmit}
          testID="submit-security"
          title={t('authentication:submit')}
        />
        {utils.isAnswerLost && (
          <FormMessage
            message={t('errors:unansweredReset')}
            messageType="error"
            testID="reset-error"
          />
        )}
      </View>
    </AuthScreen>
  );
}
NewPassword.displayName = 'NewPassword';
