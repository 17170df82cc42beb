/*
 * Draws a plain block and moves a gradient of the same size across it without end. The colours
 * come from fixed dark and light pairs, chosen by `colorMode` or else by the active theme, and the
 * movement is a CSS animation of Reanimated that needs no state or effect.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useUnistyles } from 'react-native-unistyles';
import { indiaDark, indiaLight } from '../theme/colorTree';
import { radius } from '../theme/sizes';

const COLORS = {
  dark: { block: indiaDark.main.bg.tertiary, shine: indiaDark.main.bg.secondary },
  light: { block: indiaLight.main.bg.primaryAlt, shine: indiaLight.main.bg.secondary },
};
export type SkeletonColorMode = keyof typeof COLORS;

export interface ShimmerBlockProps {
  width: DimensionValue;
  height: DimensionValue;
  /** Absent means that of the active theme. */
  colorMode?: SkeletonColorMode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A block with a light that wanders over it. */
export function ShimmerBlock({ width, height, colorMode, style, testID }: ShimmerBlockProps) {
  const { isDark } = useUnistyles().theme.colors;
  // An explicit mode wins over the theme: `light` stays light in a dark theme.
  const { block, shine } = COLORS[colorMode ?? (isDark ? 'dark' : 'light')];
  return (
    <View
      style={[
        { backgroundColor: block, borderRadius: radius.rd8, height, overflow: 'hidden', width },
        style,
      ]}
      testID={testID}
    >
      <Animated.View style={WANDERING}>
        <LinearGradient colors={[block, shine, block]} end={END} start={START} style={FILL} />
      </Animated.View>
    </View>
  );
}

/**
 * Both points lie at half the height, so the gradient runs straight from left to right.
 */
const START = { x: 0, y: 0.5 };
const END = { x: 1, y: 0.5 };
const FILL = { flex: 1 };

/**
 * Percentages refer to the moving view, which is as wide as the block. On a block of 200 it goes
 * from -200 to 200, so it is out of sight at both ends and the restart does not show. The block's
 * `overflow` cuts off what sticks out.
 */
const WANDERING = {
  animationDuration: '1500ms',
  animationIterationCount: 'infinite',
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationTimingFunction: 'ease-in-out',
  height: '100%',
  width: '100%',
} as const;
