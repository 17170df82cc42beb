/*
 * Renders the email and password fields of the login with the error that belongs under each.
 * Values, errors and flags live in the parent's login hook and come in as props; edits and error
 * changes go back through its callbacks. The one piece of local state is isCorrected, which the
 * email field sets and the password field reads. Under each field a set error text takes
 * precedence over the softer hint that the user is unknown or has no password.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { LOGIN_ERRORS } from '@/config/constants/serverErrors';
import { PasswordInput } from '@/design-system/password/PasswordInput';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { authScreenStyles } from '../authScreenStyles';
import { EmailField } from '../email-field/EmailField';
import { DeletedAccountFormError } from '../furniture/DeletedAccountFormError';
import { PasswordNotSetFormError } from './PasswordNotSetFormError';
import { UserNotFoundFormError } from './UserNotFoundFormError';
import type { useLoginInUtils } from './useLoginInUtils';

type LoginUtils = ReturnType<typeof useLoginInUtils>;

interface LoginFormProps
  extends Pick<
    LoginUtils,
    | 'login'
    | 'errors'
    | 'deletedAccountDetails'
    | 'isPasswordNotSet'
    | 'isUserNotFound'
    | 'setIsPasswordNotSet'
    | 'setIsUserNotFound'
  > {
  onLoginChange: LoginUtils['handleLoginChange'];
  onError: LoginUtils['handleErrorMessage'];
}

/**
 * memo skips a render only while the props keep their identity, so the callbacks and objects
 * passed in have to be stable for it to help.
 */
export const LoginForm = memo(function LoginForm(props: LoginFormProps) {
  const { login, errors, onLoginChange, onError, setIsUserNotFound } = props;
  const [isCorrected, setIsCorrected] = useState(false);

  return (
    <View style={authScreenStyles.form}>
      <EmailField
        email={login.email}
        onChange={(email) => {
          // The unknown-user hint refers to the address that was submitted, so it goes as soon as
          // the address is edited.
          setIsUserNotFound(false);
          onLoginChange('email')(email);
        }}
        error={errors.email}
        onError={(text) => onError('email', text)}
        isCorrected={isCorrected}
        setIsCorrected={setIsCorrected}
        page="Login"
      >
        <EmailError {...props} error={errors.email} />
      </EmailField>
      <PasswordField {...props} isCorrected={isCorrected} />
    </View>
  );
});

interface EmailErrorProps extends Pick<LoginFormProps, 'deletedAccountDetails' | 'isUserNotFound'> {
  error: string;
}

function EmailError({ error, deletedAccountDetails, isUserNotFound }: EmailErrorProps) {
  const { t } = useTranslation();
  // The reactivation link needs both an error and the account's email; once the error is cleared,
  // the link goes too, even if the details are still held.
  if (error && deletedAccountDetails.email) {
    return <DeletedAccountFormError {...deletedAccountDetails} />;
  }
  if (!error) return isUserNotFound ? <UserNotFoundFormError /> : null;
  // Without the account's details it can't be reactivated from here.
  const isDeleted = error === LOGIN_ERRORS.DELETED_ACCOUNT_EXISTS;
  // In this one case the error holds a server code instead of a readable text and has to be
  // translated; other errors are displayed as they are.
  const message = isDeleted ? t('errors:user.deleted_account_exists') : error;
  return <FormMessage message={message} messageType="error" testID="email-error" />;
}

function PasswordField({
  login: { password },
  onLoginChange,
  errors,
  onError,
  isPasswordNotSet,
  setIsPasswordNotSet,
  isCorrected,
}: LoginFormProps & { isCorrected: boolean }) {
  const { t } = useTranslation();

  function handleChange(value: string) {
    // Typing clears both password notes before the new value is stored, so neither outlives the
    // input it was about.
    onError('password', '');
    setIsPasswordNotSet(false);
    onLoginChange('password')(value);
  }

  function handleBlur() {
    // Leaving a filled field clears its error. An empty one is reported as required unless
    // isCorrected is set, and in that case the error stays as it was.
    if (password) onError('password', '');
    else if (!isCorrected) onError('password', t('errors:passwordRequired'));
  }

  return (
    <View>
      <PasswordInput
        autoComplete="current-password"
        borderColor={errors.password ? 'error' : 'primary'}
        borderOnFocus
        onBlur={handleBlur}
        onChangeText={handleChange}
        testID="user-password"
        value={password}
      />
      {!errors.password && isPasswordNotSet && <PasswordNotSetFormError />}
      {errors.password !== '' && (
        <FormMessage message={errors.password} messageType="error" testID="password-error" />
      )}
    </View>
  );
}
