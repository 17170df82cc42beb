/*
 * Reads the stored look once after mounting and shares it through a context. While the scheme is
 * undefined the provider draws nothing, so its children do not flash in the wrong colours.
 * `useTheme` turns the scheme into a set of colours and fonts.
 */
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { shellLog } from '@/config/reporting/log';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { retrieveLocalData } from '@/config/storage/asyncStorage';
import { shellDarkTheme, shellLightTheme } from './shellThemes';

/** The two looks of the older screens around the hosted web application. */
export const ColorScheme = { dark: 'dark', light: 'light' } as const;
export type ColorScheme = keyof typeof ColorScheme;

interface SchemeChoice {
  /** Absent until the stored choice is read. */
  scheme?: ColorScheme;
  setColorScheme: (scheme: ColorScheme) => void;
}

/**
 * Serves components outside a provider: they get dark and a setter that does nothing.
 */
const SchemeContext = createContext<SchemeChoice>({
  scheme: ColorScheme.dark,
  setColorScheme: () => {},
});

/** Draws its children once the stored choice is known. */
export function ThemeProvider({ children }: { children: ReactNode }) {
  const [scheme, setColorScheme] = useState<ColorScheme>();

  useEffect(() => {
    retrieveLocalData<ColorScheme>(SHELL_STORAGE_KEYS.THEME)
      .then((stored) => setColorScheme(stored ?? ColorScheme.dark))
      .catch((error) => shellLog.error('Theme', 'Error reading color scheme', error));
  }, []);

  // Keeps the same object between renders, so consumers render again only when the scheme changes.
  const choice = useMemo(() => ({ scheme, setColorScheme }), [scheme]);
  return <SchemeContext value={choice}>{scheme && children}</SchemeContext>;
}

export const useColorScheme = () => useContext(SchemeContext);

/**
 * An undefined scheme also gives the dark theme.
 */
export const useTheme = () =>
  useColorScheme().scheme === ColorScheme.light ? shellLightTheme : shellDarkTheme;
