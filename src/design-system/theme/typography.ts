/*
 * Turns a table of weights and sizes into text styles for a given scaling function. Results are
 * kept per function, and `typeScale` is the set built with `scaleFont` when the module loads.
 */
import type { FontVariant } from '@/config/environment/designNames';
import { scaleFont } from '@/config/layout/scaleSize';

export const typeFace = {
  light: 'Aileron-Light',
  regular: 'Aileron-Regular',
  semiBold: 'Aileron-SemiBold',
  bold: 'Aileron-Bold',
};
type Weight = keyof typeof typeFace;

export const fontConfig = {
  light: { fontFamily: typeFace.light },
  regular: { fontFamily: typeFace.regular },
  semiBold: { fontFamily: typeFace.semiBold },
  bold: { fontFamily: typeFace.bold },
} satisfies Record<Weight, object>;

/**
 * Applied to the unscaled size: 14 gives a line height of 21, even when the font itself is scaled
 * to 15.4.
 */
const LINE_HEIGHT_PER_SIZE = 1.5;

/**
 * The `Record` type demands an entry for every variant. Sizes are those before scaling.
 */
const STYLES: Record<FontVariant, [weight: Weight, size: number]> = {
  h1Bold: ['bold', 24],
  h1SemiBold: ['semiBold', 24],
  h2Bold: ['bold', 20],
  h2SemiBold: ['semiBold', 20],
  h3Bold: ['bold', 16],
  h3SemiBold: ['semiBold', 16],
  h4Bold: ['bold', 14],
  h4SemiBold: ['semiBold', 14],
  b1Bold: ['bold', 16],
  b1SemiBoldBold: ['semiBold', 16],
  b1Regular: ['regular', 16],
  b1Light: ['light', 16],
  b2Bold: ['bold', 14],
  b2SemiBoldBold: ['semiBold', 14],
  b2Regular: ['regular', 14],
  b2Light: ['light', 14],
  b3Bold: ['bold', 12],
  b3SemiBoldBold: ['semiBold', 12],
  b3Regular: ['regular', 12],
  b3Light: ['light', 12],
  b4Bold: ['bold', 10],
  b4SemiBoldBold: ['semiBold', 10],
  b4Regular: ['regular', 10],
};

interface TypographyStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
}
export type Typography = Record<FontVariant, TypographyStyle>;

/**
 * Keyed by the identity of the function. Callers should pass a stable one: an arrow function
 * written inline is new at each call, so it would miss the map and add another entry.
 */
const built = new Map<(size: number) => number, Typography>();

/** The older text styles with their sizes scaled. Line heights stay as they are. */
export function vantuTypography(scale: (size: number) => number): Typography {
  const known = built.get(scale);
  if (known) return known;
  const typography = Object.fromEntries(
    Object.entries(STYLES).map(([variant, [weight, size]]) => [
      variant,
      {
        ...fontConfig[weight],
        fontSize: scale(size),
        lineHeight: size * LINE_HEIGHT_PER_SIZE,
      },
    ]),
  ) as Typography;
  built.set(scale, typography);
  return typography;
}

export const typeScale = vantuTypography(scaleFont);
