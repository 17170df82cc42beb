import { useTranslation } from 'react-i18next';

/** Texts of the preferences by their short names. */
export function usePreferenceText() {
  const { t } = useTranslation();
  return (name: string) => t(`homeAndAccount:resources.preferences.${name}`);
}
