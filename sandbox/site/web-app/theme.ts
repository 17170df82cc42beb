import { isInClient } from './bridge/clientBridge';

const STORE_KEY = 'web-app:theme';

/** The names that the client and the web application use between them. */
export type ThemeName = 'indian_dark' | 'indian_light';

export const currentTheme = (): ThemeName =>
  document.documentElement.dataset.theme === 'dark' ? 'indian_dark' : 'indian_light';

/** Before anything is drawn: as it was left, else as the surroundings are. */
export function startTheme(): void {
  const isDark = isInClient() || matchMedia('(prefers-color-scheme: dark)').matches;
  applyTheme(localStorage.getItem(STORE_KEY) ?? (isDark ? 'indian_dark' : 'indian_light'));
}

export function applyTheme(theme: string): void {
  document.documentElement.dataset.theme = theme === 'indian_dark' ? 'dark' : 'light';
  localStorage.setItem(STORE_KEY, theme);
}
