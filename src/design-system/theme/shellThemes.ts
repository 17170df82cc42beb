// Palettes and fonts of the older screens around the hosted web application.

export const FONTS = {
  bold: 'Aileron-Bold',
  regular: 'Aileron-Regular',
  semiBold: 'Aileron-SemiBold',
};

/**
 * Both themes hold this same object under `common`, so a change here shows in dark and light
 * alike.
 */
export const COMMON_COLORS = {
  black: '#000000',
  primary: '#fd7d02',
  progress: '#2E303A',
  transparent: 'transparent',
  white: '#ffffff',
};

/**
 * The model for `ShellTheme`: a key added here must be added to the light theme too.
 */
export const shellDarkTheme = {
  colors: {
    common: COMMON_COLORS,
    background: { primary: 'rgb(16, 16, 19)', secondary: 'rgb(25, 26, 31)' },
    cta: { primary: 'rgb(253, 125, 2)', primaryHover: 'rgb(228, 113, 2)' },
    hover: { secondary: 'rgb(46, 48, 58)' },
    separator: { one: 'rgb(33, 33, 38)', two: 'rgb(38, 40, 50)' },
    text: {
      primary: 'rgb(255, 255, 255)',
      secondary: 'rgb(186, 186, 186)',
      tertiary: 'rgb(90, 96, 107)',
      four: 'rgb(153, 153, 168)',
    },
  },
  fonts: FONTS,
};
export type ShellTheme = typeof shellDarkTheme;

/**
 * Written in hex where the dark theme uses rgb, yet some colours are equal: `cta.primaryHover`
 * '#e47102' is rgb(228, 113, 2), and `text.four` is the same grey in both.
 */
export const shellLightTheme: ShellTheme = {
  colors: {
    common: COMMON_COLORS,
    background: { primary: '#FAFAFA', secondary: '#EFF2F5' },
    cta: { primary: '#fd7d02', primaryHover: '#e47102' },
    hover: { secondary: '#E3E5E8' },
    separator: { one: '#E8EBF0', two: '#E2E4E8' },
    text: { primary: '#101013', secondary: '#676B72', tertiary: '#A4A6AA', four: '#9999A8' },
  },
  fonts: FONTS,
};
