/*
 * Shows the translated line for an e-mail that belongs to no account, with a link between its two
 * halves that opens the sign-up screen; it takes no props and keeps no state.
 */
import { useTranslation } from 'react-i18next';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { FormErrorLink } from './FormErrorLink';

export function UserNotFoundFormError() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <FormErrorLink
      prefix={t('authentication:userNotFound.prefix')}
      callToAction={t('authentication:userNotFound.cta')}
      suffix={t('authentication:userNotFound.suffix')}
      onPress={() => navigate(MAIN_STACK.SIGN_UP)}
      testID="user-not-found-form-error"
    />
  );
}
