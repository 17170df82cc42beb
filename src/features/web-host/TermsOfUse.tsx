import { useTranslation } from 'react-i18next';
import { APP_UTIL_URLS } from '@/config/environment/appConstants';
import { PolicyWebView } from './PolicyWebView';

export function TermsOfUse() {
  const { t } = useTranslation();
  return <PolicyWebView title={t('authentication:termsOfUse')} url={APP_UTIL_URLS.TERMS} />;
}
