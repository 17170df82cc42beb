import { UnistylesRuntime } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { storeLocalData } from '@/config/storage/asyncStorage';
import { setItemToStorage } from '@/config/storage/keyValueStorage';
import { i18n } from '@/config/texts/i18n';
import type { PageHost } from './PageHost';

/** What the page calls its dark theme; every other name means the light one. */
export const DARK_PAGE_THEME = 'indian_dark';

export async function changeTheme(pageTheme: string, { setColorScheme }: PageHost) {
  const isDark = pageTheme === DARK_PAGE_THEME;
  const scheme = isDark ? 'dark' : 'light';
  setColorScheme(scheme);
  await storeLocalData(SHELL_STORAGE_KEYS.THEME, scheme);
  const appTheme = isDark ? ColorScheme.IND_DARK : ColorScheme.IND_LIGHT;
  setItemToStorage(STORAGE_KEYS.THEME, appTheme);
  UnistylesRuntime.setTheme(appTheme);
}

export async function changeLocale(locale: string) {
  await i18n.changeLanguage(locale.toLowerCase());
  await storeLocalData(SHELL_STORAGE_KEYS.LANGUAGE, locale);
}
