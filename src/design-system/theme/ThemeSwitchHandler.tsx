/*
 * Draws nothing and carries the stored theme name over to the style sheet runtime, on mount and
 * after each change.
 */
import { useEffect } from 'react';
import { UnistylesRuntime } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { type AppThemeName, appThemes } from './themes';

/** Shows every screen in the stored theme, whoever stores it. */
export function ThemeSwitchHandler() {
  const [choice] = useLocalStorage<string>(STORAGE_KEYS.THEME, ColorScheme.IND_DARK);
  useEffect(() => {
    // Stored text can be anything, so only own keys of `appThemes` pass; others fall back to the
    // dark theme.
    const isKnown = choice !== undefined && Object.hasOwn(appThemes, choice);
    UnistylesRuntime.setTheme(isKnown ? (choice as AppThemeName) : ColorScheme.IND_DARK);
  }, [choice]);
  return null;
}
