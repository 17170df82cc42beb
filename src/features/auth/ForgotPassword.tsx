/*
 * Draws the form that asks for a reset code: the address with its error, a note and the button.
 * `useForgotPasswordUtils` holds the address and does the sending, while the screen just passes
 * its values and handlers on. The two sides share the recaptcha ref, which `AuthScreen` attaches
 * to the invisible check and the hook receives for its tokens.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/design-system/buttons/Button';
import { IconButton } from '@/design-system/buttons/IconButton';
import { InfoCard } from '@/design-system/cards/InfoCard';
import { Header } from '@/design-system/header/Header';
import { ClosedCircleLine } from '@/design-system/icons/ClosedCircleLine';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { AuthScreen } from './AuthScreen';
import { authScreenStyles } from './authScreenStyles';
import { useForgotPasswordUtils } from './password-reset/useForgotPasswordUtils';
import type { RecaptchaHandle } from './useFreshRecaptchaToken';

/** Sends the code with which a forgotten password is replaced. */
export function ForgotPassword() {
  const { t } = useTranslation();
  // Null until the check inside `AuthScreen` has mounted. The hook and `AuthScreen` must get the
  // same ref, or the hook would look at one that is never filled.
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  // `email` holds the text and its error together, and an empty error string means there is none.
  const { email, handleEmailChange, handleEmailBlur, clearEmail, handleSubmit, isLoading } =
    useForgotPasswordUtils(recaptchaRef);

  // The clear button is there only while something is typed. The submit button is not disabled for
  // an empty or malformed address, so such input reaches `handleSubmit`.
  return (
    <AuthScreen
      header={<Header cancelIconType="arrow" title={t('authentication:resetPassword')} />}
      recaptchaRef={recaptchaRef}
    >
      <View>
        <TextInputMaterial
          accessoryRight={
            email.value ? (
              <IconButton
                accessibilityLabel={t('common:clear')}
                hitSlop={10}
                icon={<ClosedCircleLine />}
                onPress={clearEmail}
                size="sm"
                testID="clear-email"
              />
            ) : undefined
          }
          autoCapitalize="none"
          autoComplete="email"
          block
          borderColor={email.error ? 'error' : 'primary'}
          borderOnFocus
          keyboardType="email-address"
          onBlur={handleEmailBlur}
          onChangeText={handleEmailChange('value')}
          placeholder={t('authentication:email')}
          testID="email-input"
          value={email.value}
        />
        {email.error !== '' && (
          <FormMessage message={email.error} messageType="error" testID="email-error" />
        )}
      </View>
      <InfoCard
        containerStyle={authScreenStyles.info}
        infoText={t('authentication:passwordResetInfo')}
      />
      <Button
        block
        loading={isLoading}
        onPress={handleSubmit}
        testID="get-reset-code"
        title={t('authentication:getResetCode')}
      />
    </AuthScreen>
  );
}
ForgotPassword.displayName = 'ForgotPassword';
