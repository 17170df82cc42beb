import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { catalogueLookup, pathOf } from './catalogueLookup';
import { languageDetectorPlugin } from './languageDetector';
import { resources } from './resources';

export { INTL_NAMESPACE } from './namespaces';
export { resources };

export const i18n = createInstance();

// Texts are in memory, so the instance is ready as soon as this module is loaded.
i18n
  .use(initReactI18next)
  .use(languageDetectorPlugin)
  .use(catalogueLookup(resources))
  .init({
    lng: 'en',
    fallbackLng: 'en',
    resources,
    // The lookup reads the namespace itself: the library would change a ":" further on in the key.
    nsSeparator: false,
    parseMissingKeyHandler: (key, defaultValue?: string) => defaultValue ?? pathOf(key),
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });

/** Translates in the language current at the call, for code outside screens. */
export const tFunc = i18n.t;
