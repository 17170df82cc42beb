import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import Animated, { makeMutable, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { getTotalScrollWidthOfHorizontalTable } from '../optionsColumns';

/** How far the columns of a table are slid to the left: header and rows as one. */
export const SlideContext = createContext<SharedValue<number>>(makeMutable(0));

export function SlidingColumns({ children }: { children: ReactNode }) {
  const slide = useContext(SlideContext);
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: -slide.get() }] }));
  return (
    <View style={CLIP}>
      <Animated.View style={[COLUMNS, position]}>{children}</Animated.View>
    </View>
  );
}

const CLIP = { flex: 1, overflow: 'hidden' } as const;
const COLUMNS = {
  height: '100%',
  width: getTotalScrollWidthOfHorizontalTable(),
  // For browsers, which draw the columns anew at each step without it.
  willChange: 'transform',
} as const;
