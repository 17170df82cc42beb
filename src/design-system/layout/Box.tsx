/*
 * Turns layout props into styles on a View or, with `scrollView`, on a ScrollView. Box decides
 * whether anything is rendered. VisibleBox then separates the spacing props from the others,
 * builds a list of styles in which later entries win, and passes what remains to the native view.
 * The caller's `style` stands last and so overrides the layout props.
 */
import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { radius, type SizeKey, sizes } from '../theme/sizes';
import { commonStyles } from './commonStyles';

/** From the general to the special: browsers let the later one win. */
const SPACINGS = [
  'margin',
  'marginVertical',
  'marginHorizontal',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'padding',
  'paddingVertical',
  'paddingHorizontal',
  'paddingTop',
  'paddingBottom',
  'paddingLeft',
  'paddingRight',
] as const;
/**
 * Derived from the list, so a name added there becomes a prop of Box and is handled by
 * `takeSpacing` too.
 */
type Spacing = (typeof SPACINGS)[number];

const themedBoxStyles = StyleSheet.create((theme) => ({
  transparent: { backgroundColor: 'transparent' },
  appBackground: { backgroundColor: theme.colors.main.bg.surface },
  componentBackground: { backgroundColor: theme.colors.main.bg.primary },
}));

export interface BoxProps extends ScrollViewProps, Partial<Record<Spacing, SizeKey>> {
  scrollView?: boolean;
  mhAuto?: boolean;
  mVAuto?: boolean;
  mLAuto?: boolean;
  mRAuto?: boolean;
  flexGap?: SizeKey;
  /**
   * This flag and the three after it are applied later than the spacing props, so they win where
   * both set the same property.
   */
  pT0?: boolean;
  pB0?: boolean;
  mT0?: boolean;
  mB0?: boolean;
  backgroundColor?: 'transparent' | 'appBackground' | 'componentBackground';
  borderRadius?: 'rd0' | 'rd1' | 'rd2' | 'rd3' | 'rd6' | 'circle';
  position?: 'absolute' | 'relative' | 'static';
  justifyContent?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
  alignSelf?: ViewStyle['alignSelf'];
  flexDirection?: ViewStyle['flexDirection'];
  flex?: number;
  /** As wide as the parent. */
  block?: boolean;
  wrap?: boolean;
  /** Whatever is not 0 lets the box shrink. */
  shrink?: number | boolean;
  flexGrow?: boolean;
  renderWhen?: boolean;
  /**
   * Travels with the remaining props to whichever of the two views is rendered, hence the combined
   * type.
   */
  ref?: Ref<View & ScrollView>;
}

/**
 * While `renderWhen` is false the children are unmounted and lose their state. Undefined counts as
 * true.
 */
export function Box({ renderWhen = true, ...props }: BoxProps) {
  return renderWhen ? <VisibleBox {...props} /> : null;
}

function VisibleBox({
  scrollView,
  mhAuto,
  mVAuto,
  mLAuto,
  mRAuto,
  flexGap,
  pT0,
  pB0,
  mT0,
  mB0,
  backgroundColor = 'transparent',
  borderRadius,
  position,
  justifyContent,
  alignItems,
  alignSelf,
  flexDirection,
  flex,
  block,
  wrap,
  shrink,
  flexGrow,
  testID,
  style,
  contentContainerStyle,
  ...props
}: BoxProps) {
  const { spacing, rest } = takeSpacing(props);
  // Kept out of `boxStyle` because its place differs: the view's own style, or the content
  // container of a scroll view.
  const childLayout = [justifyContent && { justifyContent }, alignItems && { alignItems }];
  // Absent props leave false or undefined entries, which React Native skips. A `flex` of 0 adds no
  // style, whereas a `shrink` of 0 does. For a scroll view `flexGrow` sets 0, which takes away the
  // growth that a ScrollView has by default.
  const boxStyle = [
    mhAuto && commonStyles.mhAuto,
    mVAuto && commonStyles.mvAuto,
    mLAuto && commonStyles.mLAuto,
    mRAuto && commonStyles.mRAuto,
    spacing,
    flexGap && { gap: sizes[flexGap] },
    pT0 && commonStyles.pT0,
    pB0 && commonStyles.pB0,
    mT0 && commonStyles.mT0,
    mB0 && commonStyles.mB0,
    themedBoxStyles[backgroundColor],
    flexDirection && { flexDirection },
    alignSelf && { alignSelf },
    borderRadius && { borderRadius: radius[borderRadius] },
    position && { position },
    flex !== undefined && flex > 0 && { flex },
    block && commonStyles.fullWidth,
    wrap && commonStyles.wrap,
    shrink !== undefined && { flexShrink: shrink === 0 ? 0 : 1 },
    flexGrow && { flexGrow: scrollView ? 0 : 1 },
  ];
  // A `testID` of `list` arrives as `list/box`, and tests have to look for that name.
  const common = { ...rest, ...(testID && { testID: `${testID}/box` }) };

  if (!scrollView) return <View {...common} style={[boxStyle, childLayout, style]} />;
  return (
    <ScrollView
      {...common}
      // A scroll view refuses a layout for its children in its own style.
      contentContainerStyle={[childLayout, contentContainerStyle]}
      style={[boxStyle, style]}
    />
  );
}

function takeSpacing(props: BoxProps) {
  // Copied because names are deleted below, and the props of a component must not be changed.
  const rest = { ...props };
  const spacing: Partial<Record<Spacing, number>> = {};
  // Going through the list and not through the props fixes the order of the keys: `margin` is
  // written before `marginTop`, however the caller ordered them.
  for (const name of SPACINGS) {
    const size = props[name];
    // Removed whether or not the size is known, so that no spacing name reaches the native view as
    // a prop. An unknown size simply gives no spacing.
    delete rest[name];
    // The steps are scaled once more, as in the gutters.
    if (size && size in sizes) spacing[name] = scaleSize(sizes[size]);
  }
  return { spacing, rest };
}
