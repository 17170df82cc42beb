/*
 * Names the colour schemes, font variants and sizes as constant objects, each paired with a type
 * of the same name, so that one import serves both as value and as type.
 */
import { isProdBuildEnv } from './environment';

export const ColorScheme = {
  DARK: 'dark',
  LIGHT: 'light',
  IND_DARK: 'ind_dark',
  IND_LIGHT: 'ind_light',
} as const;
/**
 * Built from the values, as the keys differ from them: `DARK` stands for "dark".
 */
export type ColorScheme = (typeof ColorScheme)[keyof typeof ColorScheme];

/**
 * False for "ind_dark": the dark scheme of India is a separate one.
 */
export const isGlobalDark = (scheme: string) => scheme === ColorScheme.DARK;

export const FontVariant = {
  h1Bold: 'h1Bold',
  h1SemiBold: 'h1SemiBold',
  h2Bold: 'h2Bold',
  h2SemiBold: 'h2SemiBold',
  h3Bold: 'h3Bold',
  h3SemiBold: 'h3SemiBold',
  h4Bold: 'h4Bold',
  h4SemiBold: 'h4SemiBold',
  b1Bold: 'b1Bold',
  b1SemiBoldBold: 'b1SemiBoldBold',
  b1Regular: 'b1Regular',
  b1Light: 'b1Light',
  b2Bold: 'b2Bold',
  b2SemiBoldBold: 'b2SemiBoldBold',
  b2Regular: 'b2Regular',
  b2Light: 'b2Light',
  b3Bold: 'b3Bold',
  b3SemiBoldBold: 'b3SemiBoldBold',
  b3Regular: 'b3Regular',
  b3Light: 'b3Light',
  b4Bold: 'b4Bold',
  b4SemiBoldBold: 'b4SemiBoldBold',
  b4Regular: 'b4Regular',
} as const;
/**
 * Keys suffice here because key and value are the same word; a new entry has to keep that.
 */
export type FontVariant = keyof typeof FontVariant;

export const SizeVariants = {
  xs1: 'xs1',
  xs2: 'xs2',
  xs3: 'xs3',
  sm1: 'sm1',
  sm2: 'sm2',
  md1: 'md1',
  md2: 'md2',
  md3: 'md3',
  lg1: 'lg1',
  lg2: 'lg2',
  lg3: 'lg3',
  xl1: 'xl1',
  xl2: 'xl2',
  xxl1: 'xxl1',
  xxl2: 'xxl2',
} as const;
export type SizeVariants = keyof typeof SizeVariants;

/** Whether misuse of the theme is reported to the developer. */
export const isDev = !isProdBuildEnv;
