/*
 * Builds four themes of role names, such as `textPrimary` or `errorBadge`, from the shades of the
 * palette. Colours that depend only on the mode stand in one dark and one light set. Each theme
 * spreads the set of its mode and adds four accent colours, orange in the themes ending in `Ind`
 * and blue in the other two. The type of the first theme binds the rest to the same names.
 */
import { palette } from './palette';

// The older names of colours. New style sheets take theirs from the colour tree.

export const commonBaseColors = {
  transparent: 'transparent',
  grey100: palette.textIcon.dark.grey100,
  grey700: palette.textIcon.light.grey700,
  blue500: palette.blue.dark.blue500,
  green500: palette.green.dark.green500,
  red500: palette.red.dark.red500,
  orange500: palette.orange.dark.orange500,
  brown500: palette.brown.dark.brown500,
};

/**
 * Several roles share one shade: `placeHolder`, `subText`, `tabInactive` and `indicator` are all
 * grey500. The overlay is written out because palette shades carry no opacity; it is db50, 'rgb(6,
 * 6, 6)', at 0.8, and does not follow a change of db50.
 */
export const commonThemeColorsDark = {
  textPrimary: palette.textIcon.dark.grey100,
  textSecondary: palette.textIcon.dark.grey300,
  placeHolder: palette.textIcon.dark.grey500,
  subText: palette.textIcon.dark.grey500,
  tabInactive: palette.textIcon.dark.grey500,
  indicator: palette.textIcon.dark.grey500,
  error: palette.red.dark.red500,
  errorBadge: palette.red.dark.red1000,
  errorIndicator: palette.red.dark.red900,
  success: palette.green.dark.green500,
  successBadge: palette.green.dark.green1000,
  successIndicator: palette.green.dark.green900,
  warning: palette.yellow.dark.yellow500,
  appBackground: palette.background.dark.db150,
  componentBackground: palette.background.dark.db200,
  cardDivider: palette.background.dark.db50,
  infoBackground: palette.background.dark.db300,
  overlayBackground: 'rgba(6, 6, 6, 0.8)',
  hover: palette.background.dark.db400,
  yellowSecondaryBg: palette.yellow.dark.yellow1000,
  yellowInactive: palette.yellow.dark.yellow900,
  transparent: 'transparent',
  separator: palette.textIcon.dark.grey600,
  brownInfoCard: palette.brown.dark.brown700,
};

/**
 * Typed by the dark set, so a role missing here fails to compile. Shade numbers run the other way:
 * `errorBadge` is red1000 in dark and red50 in light. The overlay is wb50 at 0.8.
 */
export const commonThemeColorsLight: typeof commonThemeColorsDark = {
  textPrimary: palette.textIcon.light.grey700,
  textSecondary: palette.textIcon.light.grey400,
  placeHolder: palette.textIcon.light.grey350,
  subText: palette.textIcon.light.grey350,
  tabInactive: palette.textIcon.light.grey350,
  indicator: palette.textIcon.light.grey350,
  error: palette.red.light.red500,
  errorBadge: palette.red.light.red50,
  errorIndicator: palette.red.light.red200,
  success: palette.green.light.green500,
  successBadge: palette.green.light.green50,
  successIndicator: palette.green.light.green200,
  warning: palette.yellow.light.yellow500,
  appBackground: palette.background.light.wb150,
  componentBackground: palette.background.light.wb200,
  cardDivider: palette.background.light.wb50,
  infoBackground: palette.background.light.wb300,
  overlayBackground: 'rgba(245, 246, 249, 0.8)',
  hover: palette.background.light.wb400,
  yellowSecondaryBg: palette.yellow.light.yellow50,
  yellowInactive: palette.yellow.light.yellow200,
  transparent: 'transparent',
  separator: palette.textIcon.light.grey200,
  brownInfoCard: palette.brown.light.brown100,
};

/**
 * Left without an annotation because `LegacyColors` is inferred from it.
 */
export const vantuDarkThemeInd = {
  isDark: true,
  baseColors: commonBaseColors,
  colors: {
    ...commonThemeColorsDark,
    primary: palette.orange.dark.orange500,
    primaryActive: palette.orange.dark.orange600,
    primaryDisabled: palette.orange.dark.orange900,
    infoCard: palette.orange.dark.orange1000,
  },
};
/**
 * `isDark` widens from `true` to `boolean` here, which lets the light themes set it to false.
 */
export type LegacyColors = typeof vantuDarkThemeInd;

/**
 * The active shade moves towards lighter in light mode, from orange500 to orange400, and towards
 * darker in dark mode, from orange500 to orange600.
 */
export const vantuLightThemeInd: LegacyColors = {
  isDark: false,
  baseColors: commonBaseColors,
  colors: {
    ...commonThemeColorsLight,
    primary: palette.orange.light.orange500,
    primaryActive: palette.orange.light.orange400,
    primaryDisabled: palette.orange.light.orange200,
    infoCard: palette.orange.light.orange50,
  },
};

/**
 * `baseColors` is the same object in all four themes, so its `orange500` stays orange beside this
 * blue `primary`.
 */
export const vantuDarkTheme: LegacyColors = {
  isDark: true,
  baseColors: commonBaseColors,
  colors: {
    ...commonThemeColorsDark,
    primary: palette.blue.dark.blue500,
    primaryActive: palette.blue.dark.blue600,
    primaryDisabled: palette.blue.dark.blue900,
    infoCard: palette.blue.dark.blue1000,
  },
};

export const vantuLightTheme: LegacyColors = {
  isDark: false,
  baseColors: commonBaseColors,
  colors: {
    ...commonThemeColorsLight,
    primary: palette.blue.light.blue500,
    primaryActive: palette.blue.light.blue400,
    primaryDisabled: palette.blue.light.blue200,
    infoCard: palette.blue.light.blue50,
  },
};
