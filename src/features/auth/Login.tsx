/*
 * Puts the login screen together: social sign-in, the form for address and password, the submit
 * button and the footer parts. `useLoginInUtils` owns the state, `LoginForm` shows and edits it,
 * and the button sits outside the form, so both have to be fed from the same hook call.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { isAndroid } from '@/config/layout/platformValues';
import { Button } from '@/design-system/buttons/Button';
import { testProps } from '@/design-system/layout/testProps';
import { H2SB } from '@/design-system/text/Text';
import { AuthScreen } from './AuthScreen';
import { ConsentFormPopup } from './consent/ConsentFormPopup';
import { AuthFooter } from './furniture/AuthFooter';
import { AuthHeader } from './furniture/AuthHeader';
import { ThemeSwitch } from './furniture/ThemeSwitch';
import { LoginForm } from './login/LoginForm';
import { useLoginInUtils } from './login/useLoginInUtils';
import { SocialSignInButtons } from './social/SocialSignInButtons';
import { useManagerOfScreen } from './social/useCredentialManager';
import { useAuthMixPanelTracking } from './useAuthMixPanelTracking';
import type { RecaptchaHandle } from './useFreshRecaptchaToken';
import { VersionLabel } from './VersionLabel';

export function Login() {
  const { t } = useTranslation();
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const { trackLoginButtonPress } = useAuthMixPanelTracking();
  // Must precede `useLoginInUtils`, which takes the function as an argument.
  const destroyManager = useManagerOfScreen();
  // What the screen wires up itself is taken out by name; the rest stays in `form` for
  // `LoginForm`. The credential manager is switched on for Android alone.
  const { handleErrorMessage, handleLoginChange, handleSubmit, isLoading, ...form } =
    useLoginInUtils({ isCredentialManager: isAndroid, recaptchaRef, destroyManager });

  // The consent popup stands beside `AuthScreen`, so it is not part of the scrolling content.
  return (
    <>
      <AuthScreen header={<AuthHeader type="LOGIN" />} recaptchaRef={recaptchaRef}>
        <H2SB {...testProps('loginScreenTitle')}>{t('authentication:login')}</H2SB>
        <SocialSignInButtons flow="login" />
        <LoginForm
          login={form.login}
          errors={form.errors}
          deletedAccountDetails={form.deletedAccountDetails}
          isPasswordNotSet={form.isPasswordNotSet}
          isUserNotFound={form.isUserNotFound}
          setIsPasswordNotSet={form.setIsPasswordNotSet}
          setIsUserNotFound={form.setIsUserNotFound}
          onError={handleErrorMessage}
          onLoginChange={handleLoginChange}
        />
        <Button
          block
          loading={isLoading}
          onPress={() => {
            // Reported before `handleSubmit` runs, so a press counts even when the login is then
            // refused.
            trackLoginButtonPress({ type: 'email' });
            handleSubmit();
          }}
          testID="submit-login"
          title={t('authentication:login')}
        />
        <AuthFooter />
        <ThemeSwitch />
        <VersionLabel />
      </AuthScreen>
      <ConsentFormPopup />
    </>
  );
}
Login.displayName = 'LoginScreen';
