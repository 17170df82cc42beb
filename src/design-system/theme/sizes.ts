import { scaleSize } from '@/config/layout/scaleSize';

/** Spacing of the theme in layout points, the same in every window. */
export const spacing = {
  '4xs': 1,
  '3xs': 2,
  '3xsplus': 3,
  '2xs': 4,
  '2xsplus': 5,
  xs: 6,
  xsplus: 7,
  sm: 8,
  smplus: 10,
  md: 12,
  mdplus: 14,
  lg: 16,
  xl: 20,
  '2xl': 24,
  '3xl': 32,
  '4xl': 40,
  hg: 48,
  '2hg': 56,
  '3hg': 64,
  '4hg': 96,
};

export const cornerRadius = {
  xs: 1,
  sm: 2,
  md: 4,
  lg: 6,
  xl: 8,
  '2xl': 12,
  '3xl': 16,
  '4xl': 20,
  '5xl': 24,
  pill: 999,
};

/** Steps that grow with the width of the window. The spacing props of the layout boxes take their names. */
export const sizes = {
  xs0: scaleSize(0),
  xs1: scaleSize(2),
  xs2: scaleSize(4),
  xs3: scaleSize(6),
  sm1: scaleSize(8),
  sm2: scaleSize(12),
  sm3: scaleSize(14),
  md1: scaleSize(16),
  md2: scaleSize(20),
  md3: scaleSize(24),
  lg1: scaleSize(32),
  lg2: scaleSize(40),
  lg3: scaleSize(48),
  xl1: scaleSize(56),
  xl2: scaleSize(64),
  xxl1: scaleSize(72),
  xxl2: scaleSize(80),
};
export type SizeKey = keyof typeof sizes;

/** Not every number in a name is the radius. */
export const radius = {
  rd0: 3,
  rd1: 5,
  rd2: 10,
  rd3: 15,
  rd4: 4,
  rd6: 6,
  rd8: 8,
  circle: 100,
};

export const borderWidth = { b0: 0, b1: 1, b2: 2 };

export const opacity = {
  level6: 0.9,
  level5: 0.8,
  level4: 0.6,
  level3: 0.4,
  level2: 0.2,
  level1: 0.1,
  visible: 1,
  invisible: 0,
};

export const zIndex = { none: 0, dropdown: 10, modal: 20, tooltip: 30, navbar: 40, alert: 50 };

/** Widths of the window in layout points. */
export const breakpoints = {
  xs: 0,
  sm: 576,
  md: 768,
  lg: 992,
  xl: 1200,
  superLarge: 2000,
  tvLike: 4000,
};
