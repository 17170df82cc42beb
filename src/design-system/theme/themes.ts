/*
 * Joins the older colour names and the colour trees into themes. The four in `themes` are looked
 * up by name, and two of them also go into `appThemes`, the shape that style sheets receive.
 */
import { ColorScheme } from '@/config/environment/designNames';
import { type ColorTree, globalDark, globalLight, indiaDark, indiaLight } from './colorTree';
import {
  type LegacyColors,
  vantuDarkTheme,
  vantuDarkThemeInd,
  vantuLightTheme,
  vantuLightThemeInd,
} from './legacyColors';
import { cornerRadius, spacing } from './sizes';

/** The older colour names with the colour tree beside them. */
export type LegacyTheme = LegacyColors & ColorTree;

/**
 * The two halves of each theme have no top-level key in common, so neither spread overwrites the
 * other.
 */
export const themes: Record<ColorScheme, LegacyTheme> = {
  dark: { ...vantuDarkTheme, ...globalDark },
  ind_dark: { ...vantuDarkThemeInd, ...indiaDark },
  ind_light: { ...vantuLightThemeInd, ...indiaLight },
  light: { ...vantuLightTheme, ...globalLight },
};

/**
 * A missing, empty or unknown name gives `ind_dark`. `Object.hasOwn` keeps inherited names such as
 * `toString` from passing as themes.
 */
export const getActiveTheme = (name?: string): LegacyTheme =>
  name && Object.hasOwn(themes, name) ? themes[name as ColorScheme] : themes.ind_dark;

/** What every style sheet receives. */
export interface AppTheme {
  /**
   * The tree itself does not tell its mode, so the flag is added beside it.
   */
  colors: ColorTree & { isDark: boolean };
  cornerRadius: typeof cornerRadius;
  legacy: LegacyTheme;
  spacing: typeof spacing;
}

/** The themes that the client can show. */
export const appThemes = {
  [ColorScheme.IND_DARK]: {
    colors: { ...indiaDark, isDark: true },
    cornerRadius,
    legacy: themes.ind_dark,
    spacing,
  },
  [ColorScheme.IND_LIGHT]: {
    colors: { ...indiaLight, isDark: false },
    cornerRadius,
    legacy: themes.ind_light,
    spacing,
  },
} satisfies Record<string, AppTheme>;
export type AppThemeName = keyof typeof appThemes;
