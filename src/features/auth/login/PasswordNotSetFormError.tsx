/*
 * Tells that the account has no password yet and links to the forgotten-password screen, where one
 * can be requested. It supplies the translated parts and the navigation, and leaves layout and
 * test ids to FormErrorLink.
 */
import { useTranslation } from 'react-i18next';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { FormErrorLink } from './FormErrorLink';

/** The account has only been used through another service so far. */
export function PasswordNotSetFormError() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <FormErrorLink
      prefix={t('authentication:passwordNotSet.prefix')}
      callToAction={t('authentication:passwordNotSet.CTA')}
      suffix={t('authentication:passwordNotSet.suffix')}
      onPress={() => navigate(MAIN_STACK.FORGOT_PASSWORD)}
      testID="password-not-set-form-error"
    />
  );
}
