import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { SIGNUP_ERRORS } from '@/config/constants/serverErrors';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { AcceptedMark } from '@/design-system/password/AcceptedMark';
import { PasswordInput } from '@/design-system/password/PasswordInput';
import { PasswordStrengthWidget } from '@/design-system/password/PasswordStrengthWidget';
import { usePasswordStrengthCheck } from '@/design-system/password/usePasswordStrengthCheck';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { SmR } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { authScreenStyles } from '../authScreenStyles';
import { EmailField } from '../email-field/EmailField';
import { DeletedAccountFormError } from '../furniture/DeletedAccountFormError';
import type { useSignUpUtils } from './useSignUpUtils';

type SignUpUtils = ReturnType<typeof useSignUpUtils>;

interface SignUpFormProps
  extends Pick<
    SignUpUtils,
    | 'registration'
    | 'errors'
    | 'existingUserBtnType'
    | 'navigateToVerifyScreen'
    | 'deletedAccountDetails'
  > {
  onChange: SignUpUtils['handleRegisterChange'];
  onError: SignUpUtils['handleErrorMessage'];
}

export function SignUpForm(props: SignUpFormProps) {
  const { registration, errors, onChange, onError } = props;
  const [isCorrected, setIsCorrected] = useState(false);
  return (
    <View style={authScreenStyles.form}>
      <EmailField
        email={registration.email}
        onChange={onChange('email')}
        error={errors.email}
        onError={(text) => onError('email', text)}
        isCorrected={isCorrected}
        setIsCorrected={setIsCorrected}
        page="Sign up"
        hasMark
      >
        {errors.email !== '' && <EmailError {...props} />}
      </EmailField>
      <PasswordField
        password={registration.password}
        onChange={onChange('password')}
        error={errors.password}
        onError={(text) => onError('password', text)}
        isCorrected={isCorrected}
      />
    </View>
  );
}
SignUpForm.displayName = 'SignUpForm';

/** What is wrong with the address, and the way for those who have an account already. */
function EmailError({
  errors,
  deletedAccountDetails,
  existingUserBtnType,
  navigateToVerifyScreen,
}: SignUpFormProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  if (deletedAccountDetails.email) return <DeletedAccountFormError {...deletedAccountDetails} />;
  // Without the account's details it can't be reactivated from here.
  const isDeleted = errors.email === SIGNUP_ERRORS.DELETED_ACCOUNT_EXISTS;
  return (
    <View style={styles.error}>
      <FormMessage
        message={isDeleted ? t('errors:user.deleted_account_exists') : errors.email}
        messageType="error"
        testID="email-error"
      />
      {existingUserBtnType === 'notVerified' && (
        <WayOut onPress={navigateToVerifyScreen} testID="login-or-verify" title="Verify Now" />
      )}
      {existingUserBtnType === 'verified' && (
        <>
          <WayOut onPress={() => navigate(MAIN_STACK.LOGIN)} testID="goto-login" title="Login" />
          <SmR>or</SmR>
          <WayOut
            onPress={() => navigate(MAIN_STACK.FORGOT_PASSWORD)}
            testID="goto-reset-password"
            title="Reset Password"
          />
        </>
      )}
    </View>
  );
}

interface WayOutProps {
  title: string;
  onPress: () => void;
  testID: string;
}

const WayOut = (props: WayOutProps) => (
  <Button {...props} titleProps={{ variant: 'b3SemiBoldBold' }} variant="text" />
);

interface PasswordFieldProps {
  password: string;
  onChange: (password: string) => void;
  error: string;
  onError: (text: string) => void;
  /** The address above has been corrected: the user is on the way back to it. */
  isCorrected: boolean;
}

function PasswordField({ password, onChange, error, onError, isCorrected }: PasswordFieldProps) {
  const { t } = useTranslation();
  const { theme } = useUnistyles();
  const { checkList, errorObject } = usePasswordStrengthCheck(password, theme);
  const [wasFocused, setWasFocused] = useState(false);
  const isAccepted = checkList.minimumChars && errorObject.passwordScore >= 1;

  function check(value: string) {
    if (value) onError('');
    else if (!isCorrected) onError(t('errors:passwordRequired'));
  }

  return (
    <View>
      <PasswordInput
        autoComplete="new-password"
        borderColor={error ? 'error' : 'primary'}
        borderOnFocus
        isMarkLast
        mark={isAccepted ? <AcceptedMark /> : undefined}
        onBlur={() => check(password)}
        onChangeText={(value) => {
          onChange(value);
          check(value);
        }}
        onFocus={() => setWasFocused(true)}
        testID="user-password"
        value={password}
      />
      {password !== '' && (wasFocused || error !== '') && (
        <PasswordStrengthWidget
          password={password}
          passwordStrengthScore={errorObject.passwordScore}
        />
      )}
      {password === '' && error !== '' && (
        <FormMessage message={error} messageType="error" testID="password-error" />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  error: {
    alignItems: 'baseline',
    columnGap: spacing['2xs'],
    flexDirection: 'row',
    flexWrap: 'wrap',
  },
}));
