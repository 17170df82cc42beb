/*
 * Tells whether the theme kept in local storage is dark, and offers a function that stores the
 * opposite one.
 */
import { useLocalStorage } from '@app/api/environment/useLocalStorage';
import { useMemoizedFn } from '@app/calculations/hooks/useMemoizedFn';
import { ColorScheme } from '@app/config/environment/designNames';
import { STORAGE_KEYS } from '@app/config/names/storageKeys';

/** The stored theme. All screens and the web application follow it. */
export function useThemeToggle() {
  const [theme, setTheme] = useLocalStorage<string>(STORAGE_KEYS.THEME, ColorScheme.IND_DARK);
  // Any stored value other than `IND_DARK` counts as light, so the next toggle writes `IND_DARK`.
  const isDark = theme === ColorScheme.IND_DARK;
  const toggleTheme = useMemoizedFn(() =>
    setTheme(isDark ? ColorScheme.IND_LIGHT : ColorScheme.IND_DARK),
  );
  return { isDark, toggleTheme };
}
