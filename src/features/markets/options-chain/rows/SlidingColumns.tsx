import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import Animated, { makeMutable, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface Slide {
  /** How far the columns are slid to the left: header and rows as one. */
  offset: SharedValue<number>;
  /** Of all columns together. */
  width: number;
}

export const SlideContext = createContext<Slide>({ offset: makeMutable(0), width: 0 });

export function SlidingColumns({ children }: { children: ReactNode }) {
  const { offset, width } = useContext(SlideContext);
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: -offset.get() }] }));
  return (
    <View style={CLIP}>
      <Animated.View style={[COLUMNS, { width }, position]}>{children}</Animated.View>
    </View>
  );
}

/** Stays where it is while the columns around it slide. */
export function Unslid({ children }: { children: ReactNode }) {
  const { offset } = useContext(SlideContext);
  const position = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return <Animated.View style={[ROW, position]}>{children}</Animated.View>;
}

const ROW = { alignItems: 'center', flexDirection: 'row' } as const;
const CLIP = { flex: 1, overflow: 'hidden' } as const;
const COLUMNS = {
  height: '100%',
  // For browsers, which draw the columns anew at each step without it.
  willChange: 'transform',
} as const;
