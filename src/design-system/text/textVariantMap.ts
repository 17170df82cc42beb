import type { TextType, TextWeight } from './Text';

/** The codes of the design for its text styles. Not all of them have a component. */
export const textVariantMap = {
  XXSmB: { fontWeight: 'bold', type: 'xxsmall' },
  XSmR: { fontWeight: 'regular', type: 'xsmall' },
  XSmSB: { fontWeight: 'semiBold', type: 'xsmall' },
  XSmB: { fontWeight: 'bold', type: 'xsmall' },
  XSmPlusR: { fontWeight: 'regular', type: 'xsmallPlus' },
  XSmPlusSB: { fontWeight: 'semiBold', type: 'xsmallPlus' },
  XSmPlusB: { fontWeight: 'bold', type: 'xsmallPlus' },
  SmR: { fontWeight: 'regular', type: 'small' },
  SmSB: { fontWeight: 'semiBold', type: 'small' },
  SmB: { fontWeight: 'bold', type: 'small' },
  BsR: { fontWeight: 'regular', type: 'base' },
  BsSB: { fontWeight: 'semiBold', type: 'base' },
  BsB: { fontWeight: 'bold', type: 'base' },
  BsCapsSB: { fontWeight: 'semiBold', type: 'capsBase' },
  BsCapsB: { fontWeight: 'bold', type: 'capsBase' },
  LgR: { fontWeight: 'regular', type: 'large' },
  LgSB: { fontWeight: 'semiBold', type: 'large' },
  LgB: { fontWeight: 'bold', type: 'large' },
  H2R: { fontWeight: 'regular', type: 'heading2' },
  H2SB: { fontWeight: 'semiBold', type: 'heading2' },
  H2B: { fontWeight: 'bold', type: 'heading2' },
  H1R: { fontWeight: 'regular', type: 'heading1' },
  H1SB: { fontWeight: 'semiBold', type: 'heading1' },
  H1B: { fontWeight: 'bold', type: 'heading1' },
} as const satisfies Record<string, { fontWeight: TextWeight; type: TextType }>;
