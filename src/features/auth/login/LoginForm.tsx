import { memo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { LOGIN_ERRORS } from '@/config/constants/serverErrors';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { isEmailValid } from '@/config/schemas/contactDetails';
import { IconButton } from '@/design-system/buttons/IconButton';
import { ToggleIconButton } from '@/design-system/buttons/ToggleIconButton';
import { ClosedCircleLine } from '@/design-system/icons/ClosedCircleLine';
import { EyeIcon } from '@/design-system/icons/EyeIcon';
import { EyeSlashedIcon } from '@/design-system/icons/EyeSlashedIcon';
import { TextInputMaterial } from '@/design-system/inputs/TextInputMaterial';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { DeletedAccountFormError } from '../furniture/DeletedAccountFormError';
import { DidYouMean } from './DidYouMean';
import { EmailSuggestionText } from './EmailSuggestionText';
import { checkEmailForValidDomains, getSuggestedEmailDomain } from './emailDomains';
import { PasswordNotSetFormError } from './PasswordNotSetFormError';
import { UserNotFoundFormError } from './UserNotFoundFormError';
import type { useLoginInUtils } from './useLoginInUtils';

const LONGEST_PASSWORD = 50;
const ICON_SLOP = 10;

type LoginUtils = ReturnType<typeof useLoginInUtils>;

interface LoginFormProps
  extends Pick<
    LoginUtils,
    | 'login'
    | 'clearField'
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

export const LoginForm = memo(function LoginForm(props: LoginFormProps) {
  const [isCorrected, setIsCorrected] = useState(false);
  return (
    <View style={styles.form}>
      <EmailField {...props} isCorrected={isCorrected} setIsCorrected={setIsCorrected} />
      <PasswordField {...props} isCorrected={isCorrected} />
    </View>
  );
});

interface EmailFieldProps extends LoginFormProps {
  /** The address has been corrected, and the user may want the typed one back. */
  isCorrected: boolean;
  setIsCorrected: (isCorrected: boolean) => void;
}

function EmailField({
  login: { email },
  onLoginChange,
  clearField,
  errors,
  onError,
  deletedAccountDetails,
  isUserNotFound,
  setIsUserNotFound,
  isCorrected,
  setIsCorrected,
}: EmailFieldProps) {
  const { t } = useTranslation();
  const [hasBlurError, setHasBlurError] = useState(false);
  const typed = useRef(email);
  const trackCorrection = useTrackMixPanelEvent(MixPanelEventNames.DOMAIN_AUTO_CORRECTED);
  const trackReturn = useTrackMixPanelEvent(MixPanelEventNames.DOMAIN_DID_YOU_MEAN_CLICKED);
  const completion = getSuggestedEmailDomain(email);
  const setEmail = onLoginChange('email');

  function handleChange(value: string) {
    onError('email', '');
    setIsUserNotFound(false);
    setIsCorrected(false);
    setEmail(value);
    typed.current = value;
  }

  function handleClear() {
    clearField('email');
    setHasBlurError(false);
    onError('email', '');
    setIsCorrected(false);
    typed.current = '';
    setIsUserNotFound(false);
  }

  function handleBlur() {
    if (completion) return setEmail(email + completion);

    const isValid = isEmailValid(email);
    setHasBlurError(!isValid);
    if (isValid) onError('email', '');
    else onError('email', t(email ? 'errors:emailInValid' : 'errors:emailRequired'));

    const corrected = checkEmailForValidDomains(email);
    setIsCorrected(corrected !== undefined);
    if (corrected === undefined) return;
    setEmail(corrected);
    trackCorrection({
      corrected_email: corrected,
      original_email: typed.current,
      page: 'Login',
    });
  }

  function handleReturnToTyped() {
    const suggested = typed.current;
    setEmail(suggested);
    setIsCorrected(false);
    trackReturn({ page: 'Login', suggested_email: suggested, user_email: email });
    typed.current = '';
  }

  return (
    <View>
      <TextInputMaterial
        accessoryLeft={
          completion ? <EmailSuggestionText email={email} suggestion={completion} /> : undefined
        }
        accessoryRight={
          email ? (
            <IconButton
              accessibilityLabel={t('common:clear')}
              hitSlop={ICON_SLOP}
              icon={<ClosedCircleLine />}
              onPress={handleClear}
              size="sm"
              testID="clear-email"
            />
          ) : undefined
        }
        autoCapitalize="none"
        autoComplete="email"
        block
        borderColor={hasBlurError || errors.email ? 'error' : 'primary'}
        borderOnFocus
        keyboardType="email-address"
        onBlur={handleBlur}
        onChangeText={handleChange}
        placeholder={t('authentication:email')}
        testID="user-email"
        textStyle={styles.text}
        value={email}
      />
      {isCorrected && typed.current !== '' && (
        <DidYouMean address={typed.current} onPress={handleReturnToTyped} />
      )}
      <EmailError
        error={errors.email}
        deletedAccountDetails={deletedAccountDetails}
        isUserNotFound={isUserNotFound}
      />
    </View>
  );
}

interface EmailErrorProps extends Pick<LoginFormProps, 'deletedAccountDetails' | 'isUserNotFound'> {
  error: string;
}

function EmailError({ error, deletedAccountDetails, isUserNotFound }: EmailErrorProps) {
  const { t } = useTranslation();
  if (error && deletedAccountDetails.email) {
    return <DeletedAccountFormError {...deletedAccountDetails} />;
  }
  if (!error) return isUserNotFound ? <UserNotFoundFormError /> : null;
  // Without the account's details it can't be reactivated from here.
  const isDeleted = error === LOGIN_ERRORS.DELETED_ACCOUNT_EXISTS;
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
  const [isShown, setIsShown] = useState(false);

  function handleChange(value: string) {
    onError('password', '');
    setIsPasswordNotSet(false);
    onLoginChange('password')(value);
  }

  function handleBlur() {
    if (password) onError('password', '');
    else if (!isCorrected) onError('password', t('errors:passwordRequired'));
  }

  return (
    <View>
      <TextInputMaterial
        accessoryRight={
          <ToggleIconButton
            accessibilityLabel={t(isShown ? 'common:hide' : 'common:show')}
            hide={!password}
            hitSlop={ICON_SLOP}
            iconDefault={<EyeSlashedIcon />}
            iconToggled={<EyeIcon />}
            isToggled={isShown}
            onToggle={() => setIsShown(!isShown)}
            testID="show-password"
          />
        }
        autoCapitalize="none"
        autoComplete="current-password"
        block
        borderColor={errors.password ? 'error' : 'primary'}
        borderOnFocus
        isSecure={!isShown}
        maxLength={LONGEST_PASSWORD}
        onBlur={handleBlur}
        onChangeText={handleChange}
        placeholder={t('authentication:password')}
        testID="user-password"
        textStyle={styles.text}
        value={password}
      />
      {!errors.password && isPasswordNotSet && <PasswordNotSetFormError />}
      {errors.password !== '' && (
        <FormMessage message={errors.password} messageType="error" testID="password-error" />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  form: { gap: spacing.lg },
  // Long texts end before the icon.
  text: { paddingRight: spacing.sm },
}));
