/*
 * Derives a dark flag from the stored theme name and offers a function that stores the opposite
 * theme.
 */
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { ColorScheme } from '@/config/environment/designNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';

/** The stored theme. All screens and the web application follow it. */
export function useThemeToggle() {
  const [theme, setTheme] = useLocalStorage<string>(STORAGE_KEYS.THEME, ColorScheme.IND_DARK);
  // Any other stored name counts as light, so the next toggle stores `IND_DARK`.
  const isDark = theme === ColorScheme.IND_DARK;
  const toggleTheme = useMemoizedFn(() =>
    setTheme(isDark ? ColorScheme.IND_LIGHT : ColorScheme.IND_DARK),
  );
  return { isDark, toggleTheme };
}
