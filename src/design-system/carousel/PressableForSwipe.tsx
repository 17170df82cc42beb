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
  const start = useRef<GestureResponderEvent['nativeEvent']>(null);
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      onPress={(event) => {
        const { pageX, pageY } = event.nativeEvent;
        const isPress =
          drift(start.current?.pageX, pageX) <= MAX_DRIFT &&
          drift(start.current?.pageY, pageY) <= MAX_DRIFT;
        start.current = null;
        if (isPress) onPress?.(event);
      }}
      onPressIn={(event) => {
        start.current = event.nativeEvent;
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
