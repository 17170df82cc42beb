/*
 * Links the i18n library to device storage: each language change is written there in lower case,
 * and a change without a language reads it back. Storage errors are logged and never reach the
 * library, so a failed write leaves the new language in use.
 */
import type { LanguageDetectorAsyncModule } from 'i18next';
import { STORAGE_KEYS } from '../names/storageKeys';
import { log } from '../reporting/log';
import { getItemFromStorage, setItemToStorage } from '../storage/keyValueStorage';

const DEFAULT_LANGUAGE = 'en';

/** Remembers the chosen language. Its answer is asked for only by a change that names no language. */
export const languageDetectorPlugin = {
  type: 'languageDetector',
  async: true,
  callbackApi: true,
  init() {},

  detect(callback) {
    callback(readLanguage());
  },

  cacheUserLanguage(code) {
    try {
      setItemToStorage(STORAGE_KEYS.LANGUAGE, code.toLowerCase());
    } catch (error) {
      log.error('i18n:', 'Error setting language', error);
    }
  },
} satisfies LanguageDetectorAsyncModule;

function readLanguage() {
  try {
    const stored: unknown = getItemFromStorage(STORAGE_KEYS.LANGUAGE, DEFAULT_LANGUAGE);
    // Text that is empty, or a value that is not text, falls through to English.
    if (typeof stored === 'string' && stored) return stored.toLowerCase();
  } catch (error) {
    log.error('i18n:', 'Error reading language', error);
  }
  return DEFAULT_LANGUAGE;
}
