/** Shades behind the older colour names: family, mode, shade. */
export const palette = {
  background: {
    dark: {
      db50: 'rgb(6, 6, 6)',
      db150: 'rgb(17, 17, 20)',
      db200: 'rgb(24, 25, 30)',
      db300: 'rgb(34, 36, 44)',
      db400: 'rgb(45, 48, 58)',
    },
    light: {
      wb50: 'rgb(245, 246, 249)',
      wb150: 'rgb(251, 252, 253)',
      wb200: 'rgb(243, 244, 246)',
      wb300: 'rgb(233, 236, 241)',
      wb400: 'rgb(215, 221, 231)',
    },
  },
  textIcon: {
    dark: {
      grey100: 'rgb(255, 255, 255)',
      grey300: 'rgb(173, 177, 183)',
      grey500: 'rgb(120, 123, 129)',
      grey600: 'rgb(68, 70, 74)',
    },
    light: {
      grey200: 'rgb(203, 206, 210)',
      grey350: 'rgb(148, 154, 163)',
      grey400: 'rgb(129, 133, 139)',
      grey700: 'rgb(18, 18, 20)',
    },
  },
  green: {
    dark: {
      green500: 'rgb(0, 168, 118)',
      green600: 'rgb(0, 153, 107)',
      green900: 'rgb(0, 71, 50)',
      green1000: 'rgb(0, 30, 21)',
    },
    light: {
      green50: 'rgb(230, 246, 241)',
      green200: 'rgb(138, 215, 192)',
      green400: 'rgb(51, 185, 145)',
      green500: 'rgb(0, 168, 118)',
    },
  },
  red: {
    dark: {
      red500: 'rgb(217, 70, 74)',
      red600: 'rgb(197, 64, 67)',
      red900: 'rgb(91, 29, 31)',
      red1000: 'rgb(38, 12, 13)',
    },
    light: {
      red50: 'rgb(251, 237, 237)',
      red200: 'rgb(238, 170, 172)',
      red400: 'rgb(226, 82, 86)',
      red500: 'rgb(217, 70, 74)',
    },
  },
  blue: {
    dark: {
      blue500: 'rgb(6, 123, 232)',
      blue600: 'rgb(5, 112, 211)',
      blue700: 'rgb(4, 87, 165)',
      blue900: 'rgb(3, 52, 97)',
      blue1000: 'rgb(7, 22, 36)',
    },
    light: {
      blue50: 'rgb(230, 242, 253)',
      blue200: 'rgb(140, 194, 244)',
      blue300: 'rgb(88, 167, 240)',
      blue400: 'rgb(56, 149, 237)',
      blue500: 'rgb(6, 123, 232)',
    },
  },
  yellow: {
    dark: {
      yellow500: 'rgb(231, 150, 14)',
      yellow600: 'rgb(210, 137, 13)',
      yellow900: 'rgb(97, 63, 6)',
      yellow1000: 'rgb(29, 24, 12)',
    },
    light: {
      yellow50: 'rgb(253, 245, 231)',
      yellow200: 'rgb(244, 207, 144)',
      yellow400: 'rgb(236, 171, 62)',
      yellow500: 'rgb(231, 150, 14)',
    },
  },
  orange: {
    dark: {
      orange400: 'rgb(253, 138, 27)',
      orange500: 'rgb(253, 125, 2)',
      orange600: 'rgb(228, 113, 2)',
      orange700: 'rgb(152, 75, 1)',
      orange900: 'rgb(127, 63, 1)',
      orange1000: 'rgb(51, 25, 0)',
    },
    light: {
      orange50: 'rgb(255, 229, 204)',
      orange200: 'rgb(254, 177, 103)',
      orange300: 'rgb(254, 164, 78)',
      orange400: 'rgb(253, 138, 27)',
      orange500: 'rgb(253, 125, 2)',
      orange600: 'rgb(228, 113, 2)',
    },
  },
  brown: {
    dark: {
      brown500: 'rgb(81, 65, 50)',
      brown600: 'rgb(74, 59, 46)',
      brown700: 'rgb(58, 46, 36)',
      brown900: 'rgb(34, 27, 21)',
    },
    light: {
      brown50: 'rgb(238, 236, 235)',
      brown100: 'rgb(201, 196, 191)',
      brown300: 'rgb(138, 128, 118)',
      brown500: 'rgb(81, 65, 50)',
    },
  },
};
