import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

interface AnimatedHideShowProps extends Pick<ViewProps, 'style' | 'testID'> {
  visible: boolean;
  children?: ReactNode;
}

/** Fades its children in and out. Unlike `FadeAnimation` it removes them while they are hidden. */
export const AnimatedHideShow = ({ visible, ...rest }: AnimatedHideShowProps) =>
  visible ? <Animated.View entering={FadeIn} exiting={FadeOut} {...rest} /> : null;
