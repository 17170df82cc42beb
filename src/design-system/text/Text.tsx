/*
 * Draws platform text in a size, a weight and a theme colour, and derives a set of short-named
 * components from it. `generateTextWrapper` presets type and weight, `Text` fills in defaults and
 * merges the styles, and `colorStyle` finds the colour by its path in the active theme. The
 * caller's props come late in each step, so they hold over the presets.
 */
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { ThemeColorPath } from '../theme/colorTree';
import { typeFace } from '../theme/typography';
import { createScaledFont } from './createScaledFont';
import { colorStyle } from './themeColors';

const TYPES = {
  xxsmall: { fontSize: createScaledFont(9), lineHeight: 13 },
  xsmall: { fontSize: createScaledFont(10), lineHeight: 16 },
  xsmallPlus: { fontSize: createScaledFont(11), lineHeight: 15 },
  small: { fontSize: createScaledFont(12), lineHeight: 16 },
  base: { fontSize: createScaledFont(14), lineHeight: 20 },
  capsBase: { fontSize: createScaledFont(14), lineHeight: 20 },
  large: { fontSize: createScaledFont(16), lineHeight: 24 },
  heading2: { fontSize: createScaledFont(20), lineHeight: 28 },
  heading1: { fontSize: createScaledFont(24), lineHeight: 32 },
};
export type TextType = keyof typeof TYPES;

const WEIGHTS = {
  regular: { fontFamily: typeFace.regular },
  semiBold: { fontFamily: typeFace.semiBold },
  bold: { fontFamily: typeFace.bold },
};
export type TextWeight = keyof typeof WEIGHTS;

const textStyleSheet = StyleSheet.create((theme) => ({
  // Order matters: the line height of 14 has to follow the spread of `TYPES`, which sets 16 for
  // `xsmall`; bold and semi-bold keep the 16. A path that names no colour adds nothing, as
  // spreading undefined has no effect.
  text: (type: TextType, fontWeight: TextWeight, color: ThemeColorPath) => ({
    ...TYPES[type],
    ...WEIGHTS[fontWeight],
    letterSpacing: type === 'capsBase' ? 0.5 : 0,
    ...(type === 'xsmall' && fontWeight === 'regular' && { lineHeight: 14 }),
    ...colorStyle(theme.colors, color),
  }),
}));

const ONE_LINE = { numberOfLines: 1, ellipsizeMode: 'tail' } as const;

export interface TextProps extends PlatformTextProps {
  type?: TextType;
  fontWeight?: TextWeight;
  color?: ThemeColorPath;
  /** One line with an ellipsis at its end. */
  truncate?: boolean;
}

export function Text({
  type = 'base',
  fontWeight = 'regular',
  color = 'main.text.primary',
  truncate,
  style,
  ...rest
}: TextProps) {
  // `rest` comes last, so `truncate` with `numberOfLines={2}` gives two lines with the ellipsis at
  // the end. It cannot replace the merged `style`, which was taken out of it above.
  return (
    <PlatformText
      {...(truncate && ONE_LINE)}
      allowFontScaling={false}
      style={[textStyleSheet.text(type, fontWeight, color), style]}
      {...rest}
    />
  );
}

/**
 * Each call makes a new component type, so call it once at module level; inside a render React
 * would remount the text every time. An explicit `fontWeight={undefined}` also replaces the preset
 * and ends at the default of `Text`, `regular`.
 */
export function generateTextWrapper(type: TextType, fontWeight: TextWeight) {
  return (props: TextProps) => <Text type={type} fontWeight={fontWeight} {...props} />;
}

// Named after size and weight: R regular, SB semi-bold, B bold.
export const XXSmB = generateTextWrapper('xxsmall', 'semiBold');
export const XSmR = generateTextWrapper('xsmall', 'regular');
export const XSmSB = generateTextWrapper('xsmall', 'semiBold');
export const XSmB = generateTextWrapper('xsmall', 'bold');
export const XSmPlusR = generateTextWrapper('xsmallPlus', 'regular');
export const XSmPlusSB = generateTextWrapper('xsmallPlus', 'semiBold');
export const XSmPlusB = generateTextWrapper('xsmallPlus', 'bold');
export const SmR = generateTextWrapper('small', 'regular');
export const SmSB = generateTextWrapper('small', 'semiBold');
export const SmB = generateTextWrapper('small', 'bold');
export const BsR = generateTextWrapper('base', 'regular');
export const BsSB = generateTextWrapper('base', 'semiBold');
export const BsB = generateTextWrapper('base', 'bold');
/**
 * Only spaces the letters, by 0.5; the text itself is not put in capitals.
 */
export const BsCapsB = generateTextWrapper('capsBase', 'bold');
export const LgR = generateTextWrapper('large', 'regular');
export const LgSB = generateTextWrapper('large', 'semiBold');
export const LgB = generateTextWrapper('large', 'bold');
export const H2R = generateTextWrapper('heading2', 'regular');
export const H2SB = generateTextWrapper('heading2', 'semiBold');
export const H2B = generateTextWrapper('heading2', 'bold');
export const H1R = generateTextWrapper('heading1', 'regular');
export const H1SB = generateTextWrapper('heading1', 'semiBold');
