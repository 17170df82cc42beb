import { type ReactNode, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { commonStyles } from '../layout/commonStyles';
import { testProps } from '../layout/testProps';

/** A finger that went further has swiped, not pressed. */
const MAX_DRIFT = 2;

type PressHandler = (event: GestureResponderEvent) => void;

interface PressableForSwipeProps
  extends Pick<PressableProps, 'accessibilityLabel' | 'accessibilityRole'> {
  onPress?: PressHandler;
  onPressIn?: PressHandler;
  onPressOut?: PressHandler;
  /** Dims while pressed. */
  touchOpacity?: boolean;
  /** As wide as the parent. */
  block?: boolean;
  style?: StyleProp<ViewStyle> | ((state: { pressed: boolean }) => StyleProp<ViewStyle>);
  testID?: string;
  children?: ReactNode;
}

/** For rows and cells of lists that are swiped sideways. */
export function PressableForSwipe({
  accessibilityLabel,
  accessibilityRole,
  onPress,
  onPressIn,
  onPressOut,
  touchOpacity,
  block,
  style,
  testID,
  children,
}: PressableForSwipeProps) {
  // The press is for what the finger came down on: a list may have put another row in its place since.
  const touched = useRef<{ at: GestureResponderEvent['nativeEvent']; onPress?: PressHandler }>(
    null,
  );
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      onPress={(event) => {
        const { pageX, pageY } = event.nativeEvent;
        // A press without a place was no finger's.
        const start = pageX === undefined ? null : touched.current;
        touched.current = null;
        const isPress =
          drift(start?.at.pageX, pageX) <= MAX_DRIFT && drift(start?.at.pageY, pageY) <= MAX_DRIFT;
        if (isPress) (start ? start.onPress : onPress)?.(event);
      }}
      onPressIn={(event) => {
        touched.current = { at: event.nativeEvent, onPress };
        onPressIn?.(event);
      }}
      onPressOut={onPressOut}
      style={({ pressed }) => [
        touchOpacity && pressed && commonStyles.visibleAction,
        block && commonStyles.fullWidth,
        typeof style === 'function' ? style({ pressed }) : style,
      ]}
      {...testProps(testID)}
    >
      {children}
    </Pressable>
  );
}

/** A press of the keyboard has no place on the page. */
const drift = (from: number | undefined, to: number | undefined) =>
  from === undefined || to === undefined ? 0 : Math.abs(to - from);
