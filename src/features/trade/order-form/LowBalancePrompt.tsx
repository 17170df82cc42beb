/*
 * Shows the translated message about an insufficient balance as an error.
 */
import { useTranslation } from 'react-i18next';
import { FormMessage } from '@/design-system/prices/FormMessage';

export function LowBalancePrompt() {
  const { t } = useTranslation();
  return <FormMessage message={t('errors:orders.insufficient_balance')} messageType="error" />;
}
