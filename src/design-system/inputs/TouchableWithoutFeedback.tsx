/*
 * Wraps TouchableOpacity so that a press shows no fading, and can widen the touch area by a margin
 * derived from the style.
 */
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

const TOUCH_HEIGHT = 40;

export interface TouchableWithoutFeedbackProps extends TouchableOpacityProps {
  /** Widens the touch area around the height that the style names. */
  useDefaultHitSlop?: boolean;
}

export function TouchableWithoutFeedback({
  useDefaultHitSlop = false,
  style,
  ...rest
}: TouchableWithoutFeedbackProps) {
  // `rest` is spread last, so a `hitSlop` or `activeOpacity` from the caller wins.
  return (
    <TouchableOpacity
      activeOpacity={1}
      hitSlop={useDefaultHitSlop ? hitSlopOf(style) : undefined}
      style={style}
      {...rest}
    />
  );
}
TouchableWithoutFeedback.displayName = 'TouchableWithoutFeedback';

function hitSlopOf(style: TouchableOpacityProps['style']) {
  const { height } = StyleSheet.flatten(style) ?? {};
  // A height that is missing or not a number, such as `'50%'`, counts as 0 and gives a margin of
  // 40.
  const margin = TOUCH_HEIGHT - (typeof height === 'number' ? height : 0);
  return { top: margin, bottom: margin, left: margin, right: margin };
}
