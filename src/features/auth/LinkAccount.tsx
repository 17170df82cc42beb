/*
 * Asks for the password of an existing account so that a sign-in service can be linked to it. The
 * route's params say which service and which address: the screen needs the service for its text,
 * and the form hands all of them to `useLinkAccountUtils`, which keeps the password and the errors
 * and submits. Those who don't know the password can leave through the link at the bottom.
 */
import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { Button } from '@/design-system/buttons/Button';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { PasswordInput } from '@/design-system/password/PasswordInput';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { BsR, H2SB } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { AuthScreen } from './AuthScreen';
import { authScreenStyles } from './authScreenStyles';
import { AuthHeader } from './furniture/AuthHeader';
import type { LinkAccountParams } from './social/linkAccountParams';
import { useLinkAccountUtils } from './social/useLinkAccountUtils';
import type { RecaptchaHandle, RecaptchaRef } from './useFreshRecaptchaToken';

/** For those who sign in with a service whose address has an account with a password already. */
export function LinkAccount() {
  const { t } = useTranslation();
  // The screen can be opened without params; the empty object keeps the destructuring from
  // throwing, and `provider` is then undefined.
  const { provider }: LinkAccountParams = useRoute().params ?? {};
  // Created here and not in the form, because `AuthScreen` mounts the check while the form's hook
  // uses it.
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  return (
    <AuthScreen header={<AuthHeader type="SIGNUP" />} recaptchaRef={recaptchaRef}>
      <H2SB>{t('authentication:linkAccount')}</H2SB>
      <BsR color="main.text.secondary">
        {t('authentication:linkAccountDescription', { provider })}
      </BsR>
      <LinkAccountForm recaptchaRef={recaptchaRef} />
      <ForgotPasswordLink />
    </AuthScreen>
  );
}
// Differs from the function's name, so React's developer tools show this one.
LinkAccount.displayName = 'LinkAccountScreen';

function LinkAccountForm({ recaptchaRef }: { recaptchaRef: RecaptchaRef }) {
  const { t } = useTranslation();
  const params: LinkAccountParams = useRoute().params ?? {};
  // `recaptchaRef` comes after the spread, so no route param of that name can replace it.
  const { fields, errors, handleErrorMessage, handleLoginChange, handleSubmit, isLoading } =
    useLinkAccountUtils({ ...params, recaptchaRef });

  // The address is fixed by the route and cannot be edited; a missing one shows as an empty field.
  // Leaving the password field clears the message only if something is typed, so a message about
  // an empty password survives the blur.
  return (
    <View style={authScreenStyles.form}>
      <TextInputMaterial
        autoCapitalize="none"
        block
        disabled
        keyboardType="email-address"
        placeholder={t('authentication:email')}
        testID="user-email"
        value={params.email ?? ''}
      />
      <PasswordInput
        autoComplete="current-password"
        borderColor={errors.defaultMessage ? 'error' : 'primary'}
        borderOnFocus
        onBlur={() => fields.password && handleErrorMessage('')}
        onChangeText={handleLoginChange('password')}
        testID="user-password"
        value={fields.password}
      />
      <View>
        <Button
          block
          loading={isLoading}
          onPress={handleSubmit}
          testID="submit-linkAccount"
          title={t('authentication:login')}
        />
        {errors.defaultMessage !== '' && (
          <FormMessage
            message={errors.defaultMessage}
            messageType="error"
            testID="link-account-error"
          />
        )}
      </View>
    </View>
  );
}

function ForgotPasswordLink() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // The hook only prepares the tracker with its event; the report goes out when the press calls
  // `track`.
  const track = useTrackMixPanelEvent(MixPanelEventNames.FORGOT_PASSWORD);
  return (
    <Button
      onPress={() => {
        navigate(MAIN_STACK.FORGOT_PASSWORD);
        track();
      }}
      style={authScreenStyles.link}
      testID="forgot-password"
      title={t('authentication:forgotPassword')}
      titleProps={{ color: 'textSecondary', variant: 'h4SemiBold' }}
      variant="text"
    />
  );
}
