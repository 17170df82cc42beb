import { useTranslation } from 'react-i18next';

const availableLocales = { EN: 'English', IT: 'Italiano' } as const;

export function useLanguageSwitch() {
  const { i18n } = useTranslation();
  return {
    /** A key of `availableLocales`. */
    activeLanguage: i18n.language.toUpperCase(),
    availableLocales,
    async handleLanguageSwitch(code: string) {
      await i18n.changeLanguage(code.toLowerCase());
    },
  };
}
