/*
 * Draws two circles of the same shape on top of each other: a full one as the track, and one whose
 * single dash is shifted to show the progress. A change of `progress` starts a timing on the
 * shared value `percent`, and the animated props derive the dash offset from it without a new draw
 * by React. The group is turned by -90 degrees because an SVG circle starts at the right.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle, G } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { commonStyles } from '../layout/commonStyles';
import { ConditionalRender } from '../rendering/ConditionalRender';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const MOVE = { duration: 250 };

interface CircularProgressProps {
  /** Grows with the window; the stroke does not. */
  size?: number;
  strokeWidth?: number;
  /** In percent. */
  progress?: number;
  /** In the middle of the ring. */
  text?: string;
  textProps?: LegacyTextProps;
  progressStrokeColor?: string;
  emptyStrokeColor?: string;
}

/** A ring that fills clockwise from the top. */
export function CircularProgress({
  size = 33,
  strokeWidth = 2.5,
  progress = 0,
  text = '',
  textProps,
  progressStrokeColor,
  emptyStrokeColor,
}: CircularProgressProps) {
  const { colors, legacy } = useUnistyles().theme;
  const side = scaleSize(size);
  const center = side / 2;
  // A stroke lies half on each side of its path, so the radius gives up half of it. A side of 33
  // with a stroke of 2.5 gives 16.5 - 1.25 = 15.25.
  const circle = { cx: center, cy: center, r: center - strokeWidth / 2, strokeWidth };
  const circumference = 2 * Math.PI * circle.r;

  // Starts at 0, so the ring also fills on its first appearance.
  const percent = useSharedValue(0);
  // The dash is as long as the whole circle, and the offset hides its end. At 25 percent of a
  // circumference of 96 the offset is 72, which leaves 24 visible.
  const shownPart = useAnimatedProps(() => ({
    strokeDashoffset: circumference * (1 - percent.value / 100),
  }));
  useEffect(() => {
    // Beyond the range the dash would be drawn in the wrong place: 120 would leave a gap at the
    // start, -20 would show a piece at the end.
    percent.value = withTiming(clamp(progress, 0, 100), MOVE);
  }, [percent, progress]);

  return (
    <View style={[commonStyles.flex1, commonStyles.center]}>
      <View>
        <Svg
          fill={colors.main.bg.primaryAlt}
          height={side}
          // The ring touches the edges, which rarely fall on whole pixels.
          style={{ overflow: 'visible' }}
          width={side}
        >
          <G rotation="-90" origin={`${center}, ${center}`}>
            <Circle {...circle} stroke={emptyStrokeColor ?? legacy.colors.componentBackground} />
            <AnimatedCircle
              {...circle}
              animatedProps={shownPart}
              stroke={progressStrokeColor ?? legacy.colors.primary}
              strokeDasharray={circumference}
            />
          </G>
        </Svg>
        <ConditionalRender renderWhen={text !== ''}>
          <View style={[OVER_THE_RING, commonStyles.center]}>
            <LegacyText color="primaryBlue" variant="b3Regular" {...textProps}>
              {text}
            </LegacyText>
          </View>
        </ConditionalRender>
      </View>
    </View>
  );
}

const OVER_THE_RING = { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 } as const;
