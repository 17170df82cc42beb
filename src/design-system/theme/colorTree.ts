/** Colours of the India light theme. Screens name a colour by its path, as in `main.text.primary`. */
export const indiaLight = {
  main: {
    bg: {
      subSurface: '#EBECF0',
      surfaceAlt: '#FFFFFF',
      surface: '#F3F4F6',
      primary: '#FFFFFF',
      primaryAlt: '#F3F4F6',
      secondary: '#E6E9EF',
      secondaryAlt: '#F3F4F6',
      tertiary: '#D7DDE7',
    },
    text: {
      primary: '#121214',
      secondary: '#8E9298',
      tertiary: '#ADB1B7',
      quaternary: '#CBCED2',
      onBg: '#FFFFFF',
      onBgDisabled: '#ffffffcc',
    },
  },
  positive: {
    bg: {
      primary: '#00A876',
      hover: '#00996B',
      muted: '#D2EFE6',
      onMuted: '#00A876',
    },
    text: {
      primary: '#00A876',
      onMuted: '#007754',
    },
    border: {
      primary: '#00A876',
      muted: '#8AD7C0',
    },
  },
  warning: {
    bg: {
      primary: '#FFC400',
      hover: '#DCAA05',
      muted: '#FFF3CC',
      onMuted: '#FFE799',
    },
    text: {
      primary: '#DCAA05',
      onMuted: '#745D12',
      onPrimary: '#3A3304',
    },
    border: {
      primary: '#BA9109',
      muted: '#FFDC66',
    },
  },
  negative: {
    bg: {
      primary: '#DC4E4E',
      hover: '#C54043',
      muted: '#FBEDED',
      onMuted: '#F8DEDE',
      disabled: '#F4AEAE',
    },
    text: {
      primary: '#DC4E4E',
      onMuted: '#9A3235',
    },
    border: {
      primary: '#DC4E4E',
      muted: '#F4AEAE',
    },
  },
  brand: {
    bg: {
      primary: '#FE6C02',
      hover: '#E76202',
      muted: '#FFF0E6',
      onMuted: '#FFD1B1',
      disabled: '#FFD1B1',
    },
    text: {
      primary: '#E76202',
      onMuted: '#B44D01',
    },
    border: {
      primary: '#FE6C02',
      muted: '#FFBB8B',
    },
  },
  accentBlue: {
    bg: {
      primary: '#067BE8',
      hover: '#0457A5',
      muted: '#E6F2FD',
      onMuted: '#B2D6F8',
      disabled: '#B2D6F8',
    },
    text: {
      primary: '#0570D3',
      onMuted: '#0457A5',
    },
    border: {
      primary: '#067BE8',
      muted: '#8CC2F4',
    },
  },
  accentBrown: {
    bg: {
      primary: '#7E654E',
      hover: '#514132',
      muted: '#F7F3ED',
      onMuted: '#E0D6CC',
      disabled: '#E0D6CC',
    },
    text: {
      primary: '#7E654E',
      onMuted: '#7E654E',
    },
    border: {
      primary: '#7E654E',
      muted: '#E0D6CC',
    },
  },
  accentPurple: {
    bg: {
      primary: '#7856FF',
      hover: '#5B44BB',
      muted: '#F0ECFF',
      onMuted: '#D6CCFF',
      disabled: '#D6CCFF',
    },
    text: {
      primary: '#6E50E6',
      onMuted: '#5B44BB',
    },
    border: {
      primary: '#7856FF',
      muted: '#C1B1FF',
    },
  },
  misc: {
    chart: {
      bg: {
        negative: '#d9464a0d',
        positive: '#00a8760d',
        brandIndia: '#FFF0E6',
      },
    },
    uiItems: {
      highContrastBg: '#353845',
      onHighContrast: '#FFFFFF',
      twentyPositive: '#00996B33',
      twentyNegative: '#D9464A33',
      modalOverlay: '#0c0c0f99',
    },
  },
  divider: {
    primary: '#18191e1a',
  },
  shade: {
    white: '#FFF',
    black: '#0C0C0F',
    whiteInverts: '#0C0C0F',
    blackInverts: '#FFF',
  },
};

/**
 * Inferred from the light India tree. Without `as const` each leaf widens to `string`, so another
 * tree annotated with this type may use different colours but must have the same keys. A colour
 * added to `indiaLight` has to be added to `indiaDark` as well, or the build fails. The global
 * trees receive it through their spread, unless it belongs to `brand`, which they write out
 * themselves.
 */
export type ColorTree = typeof indiaLight;

/**
 * Walks the tree at type level. The mapped type replaces the value under each key with the paths
 * that start there, and indexing the result with the same keys joins them into one union. For
 * `divider: { primary: string }`, the inner step gives `primary` and the outer one
 * `divider.primary`. The depth may vary: `misc.chart.bg.negative` takes four steps where
 * `shade.white` takes two.
 */
type LeafPath<T> = {
  /**
   * A string ends the recursion and leaves the bare key; other values are taken for a branch, so
   * leaves of the tree have to be strings. A branch has no path of its own: `main.text` is not in
   * the union, while `main.text.primary` is. The `& string` is needed because a symbol key cannot
   * stand in a template literal type.
   */
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${LeafPath<T[K]>}`;
}[keyof T & string];

/** The path of one colour, as in "main.text.primary". */
export type ThemeColorPath = LeafPath<ColorTree>;

/**
 * The annotation holds this tree to the keys of the light one. Not every colour changes with the
 * mode: `shade.white` and `shade.black` are fixed, while `whiteInverts` and `blackInverts` swap
 * their values. Some backgrounds that differ in light are equal here, such as `surface` and
 * `surfaceAlt`, both '#18191E'. In eight-digit values the last pair is the opacity: `modalOverlay`
 * ends in cc, 204 of 255 or 80 %, against 99, 153 of 255 or 60 %, in light.
 */
export const indiaDark: ColorTree = {
  main: {
    bg: {
      subSurface: '#111114',
      surfaceAlt: '#18191E',
      surface: '#18191E',
      primary: '#22242C',
      primaryAlt: '#22242C',
      secondary: '#2D303A',
      secondaryAlt: '#2D303A',
      tertiary: '#353845',
    },
    text: {
      primary: '#E1E1E2',
      secondary: '#8E9298',
      tertiary: '#71747A',
      quaternary: '#44464A',
      onBg: '#FFFFFF',
      onBgDisabled: '#ffffff99',
    },
  },
  positive: {
    bg: {
      primary: '#00A876',
      hover: '#007754',
      muted: '#003224',
      onMuted: '#00A876',
    },
    text: {
      primary: '#33B991',
      onMuted: '#33B991',
    },
    border: {
      primary: '#33B991',
      muted: '#005C41',
    },
  },
  warning: {
    bg: {
      primary: '#FFD033',
      hover: '#FFC400',
      muted: '#3A3304',
      onMuted: '#97770E',
    },
    text: {
      primary: '#FFD033',
      onMuted: '#FFE799',
      onPrimary: '#3A3304',
    },
    border: {
      primary: '#FFD64D',
      muted: '#97770E',
    },
  },
  negative: {
    bg: {
      primary: '#EB5454',
      hover: '#DC4E4E',
      muted: '#411516',
      onMuted: '#5B1D1F',
      disabled: '#772729',
    },
    text: {
      primary: '#FF5C5C',
      onMuted: '#F4AEAE',
    },
    border: {
      primary: '#FF5C5C',
      muted: '#772729',
    },
  },
  brand: {
    bg: {
      primary: '#FE6C02',
      hover: '#E76202',
      muted: '#2F231B',
      onMuted: '#8C3B01',
      disabled: '#592705',
    },
    text: {
      primary: '#FE8935',
      onMuted: '#FE9D55',
    },
    border: {
      primary: '#FE8935',
      muted: '#8C3B01',
    },
  },
  accentBlue: {
    bg: {
      primary: '#3895ED',
      hover: '#0570D3',
      muted: '#033461',
      onMuted: '#034480',
      disabled: '#034480',
    },
    text: {
      primary: '#3895ED',
      onMuted: '#58A7F0',
    },
    border: {
      primary: '#3895ED',
      muted: '#034480',
    },
  },
  accentBrown: {
    bg: {
      primary: '#A28467',
      hover: '#514132',
      muted: '#2F261D',
      onMuted: '#3F3327',
      disabled: '#3F3327',
    },
    text: {
      primary: '#B9A28D',
      onMuted: '#C9B7A6',
    },
    border: {
      primary: '#A28467',
      muted: '#514132',
    },
  },
  accentPurple: {
    bg: {
      primary: '#9276FF',
      hover: '#6E50E6',
      muted: '#332A5D',
      onMuted: '#453688',
      disabled: '#453688',
    },
    text: {
      primary: '#9276FF',
      onMuted: '#A68FFF',
    },
    border: {
      primary: '#9276FF',
      muted: '#453688',
    },
  },
  misc: {
    chart: {
      bg: {
        negative: '#d9464a12',
        positive: '#00a8760d',
        brandIndia: '#2F231B',
      },
    },
    uiItems: {
      highContrastBg: '#D7DDE7',
      onHighContrast: '#121214',
      twentyPositive: '#00A87633',
      twentyNegative: '#D0535633',
      modalOverlay: '#0c0c0fcc',
    },
  },
  divider: {
    primary: '#ffffff14',
  },
  shade: {
    white: '#FFF',
    black: '#0C0C0F',
    whiteInverts: '#FFF',
    blackInverts: '#0C0C0F',
  },
};

/**
 * The India light tree with a blue brand. The spread is shallow, so the other branches are the
 * very objects of `indiaLight`, and a change to one of them shows in both trees. `brand` is
 * replaced whole, not merged, so it must list all its keys, and it must follow the spread, or the
 * orange one would win. Its values equal those of `accentBlue`. `misc.chart.bg.brandIndia` lies
 * outside `brand` and keeps its orange tint '#FFF0E6'.
 */
export const globalLight: ColorTree = {
  ...indiaLight,
  brand: {
    bg: {
      primary: '#067BE8',
      hover: '#0457A5',
      muted: '#E6F2FD',
      onMuted: '#B2D6F8',
      disabled: '#B2D6F8',
    },
    text: {
      primary: '#0570D3',
      onMuted: '#0457A5',
    },
    border: {
      primary: '#067BE8',
      muted: '#8CC2F4',
    },
  },
};

/**
 * Built like `globalLight`, but on the dark India tree, whose other branches it shares. The blues
 * match the dark `accentBlue` except for `text.primary`, which is '#067BE8' here and '#3895ED'
 * there. Putting a reference to `accentBlue` in place of this branch would therefore change the
 * colour of brand text.
 */
export const globalDark: ColorTree = {
  ...indiaDark,
  brand: {
    bg: {
      primary: '#3895ED',
      hover: '#0570D3',
      muted: '#033461',
      onMuted: '#034480',
      disabled: '#034480',
    },
    text: {
      primary: '#067BE8',
      onMuted: '#58A7F0',
    },
    border: {
      primary: '#3895ED',
      muted: '#034480',
    },
  },
};
