/*
 * Shares a set of background styles and one text colour that follow the theme. The styles are
 * created once for the module, and the hook hands the same object to each caller, together with
 * the active theme.
 */
import { StyleSheet, useUnistyles } from 'react-native-unistyles';

/**
 * Colours come from both `theme.colors.main` and `theme.legacy.colors`, so a theme has to fill
 * both.
 */
const colorStyles = StyleSheet.create((theme) => ({
  appBackground: { backgroundColor: theme.colors.main.bg.surfaceAlt },
  componentBackground: { backgroundColor: theme.colors.main.bg.secondary },
  surfaceBackground: { backgroundColor: theme.colors.main.bg.surface },
  primaryAltBackground: { backgroundColor: theme.colors.main.bg.primaryAlt },
  infoBackground: { backgroundColor: theme.legacy.colors.infoBackground },
  transparentBackground: { backgroundColor: theme.legacy.colors.transparent },
  tabBackground: { backgroundColor: theme.colors.main.bg.primary },
  textPrimaryColor: { color: theme.legacy.colors.textPrimary },
}));

/** The backgrounds that screens share, and the active theme. */
export function useCommonColorStyles() {
  // Draws the calling component anew when the theme changes.
  const { theme } = useUnistyles();
  return { styles: colorStyles, theme };
}
