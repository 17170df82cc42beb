import type { ViewStyle } from 'react-native';
import { scaleSize } from '@/config/layout/scaleSize';
import { type SizeKey, sizes } from '../theme/sizes';

const PROPERTIES = {
  Margin: 'margin',
  TMargin: 'marginTop',
  BMargin: 'marginBottom',
  LMargin: 'marginLeft',
  RMargin: 'marginRight',
  VMargin: 'marginVertical',
  HMargin: 'marginHorizontal',
  Padding: 'padding',
  TPadding: 'paddingTop',
  BPadding: 'paddingBottom',
  LPadding: 'paddingLeft',
  RPadding: 'paddingRight',
  VPadding: 'paddingVertical',
  HPadding: 'paddingHorizontal',
  Gap: 'gap',
} as const satisfies Record<string, keyof ViewStyle>;
type Ending = keyof typeof PROPERTIES;

type StepGutters = {
  [Name in `${SizeKey}${Ending}`]: Name extends `${SizeKey}${infer E extends Ending}`
    ? Record<(typeof PROPERTIES)[E], number>
    : never;
};

// The steps have grown with the window already and grow a second time here: the screens are drawn so.
const stepGutters = Object.fromEntries(
  Object.entries(sizes).flatMap(([key, size]) =>
    Object.entries(PROPERTIES).map(([ending, property]) => [
      key + ending,
      { [property]: scaleSize(size) },
    ]),
  ),
) as StepGutters;

/** Margins, paddings and gaps for every size step, as in `sm2HPadding`. */
export const gutters = {
  ...stepGutters,
  noHMargin: { marginHorizontal: 0 },
  noHPadding: { paddingHorizontal: 0 },
  noVMargin: { marginVertical: 0 },
  noVPadding: { paddingVertical: 0 },
};
