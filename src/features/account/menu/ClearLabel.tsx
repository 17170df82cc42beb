/*
 * Shows the translated word for clearing in the colour of negative text.
 */
import { useTranslation } from 'react-i18next';
import { BsSB } from '@/design-system/text/Text';

export function ClearLabel() {
  const { t } = useTranslation();
  return <BsSB color="negative.text.primary">{t('homeAndAccount:accounts.clear')}</BsSB>;
}
