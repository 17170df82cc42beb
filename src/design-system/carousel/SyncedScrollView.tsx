import { createContext, useContext } from 'react';
import type { ScrollViewProps } from 'react-native';
import Animated, {
  makeMutable,
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** What the scroll views of a group know of each other. */
export interface SyncedScrollState {
  /** The `id` of the view that was touched last, which the others follow. */
  activeScrollView: SharedValue<number>;
  /** How far that view is scrolled: 0 at its start, 1 at its end. */
  offsetPercent: SharedValue<number>;
}

/** The group of all views that are given no other one. */
export const syncedScrollViewState: SyncedScrollState = {
  activeScrollView: makeMutable(0),
  offsetPercent: makeMutable(0),
};

export const SyncedScrollViewContext = createContext(syncedScrollViewState);

interface SyncedScrollViewProps extends Omit<ScrollViewProps, 'id'> {
  /** Unique in its group. */
  id: number;
  scrollCallback?: (offset: number) => void;
}

/** Stays at the same fraction of its length as the other views of its group. */
export function SyncedScrollView({
  id,
  horizontal = false,
  scrollCallback,
  ...rest
}: SyncedScrollViewProps) {
  const { activeScrollView, offsetPercent } = useContext(SyncedScrollViewContext);
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const visibleLength = useSharedValue(0);
  const contentLength = useSharedValue(0);

  const publish = useAnimatedScrollHandler(({ contentOffset }) => {
    const scrollable = contentLength.value - visibleLength.value;
    if (activeScrollView.value !== id || scrollable <= 0) return;
    const offset = horizontal ? contentOffset.x : contentOffset.y;
    offsetPercent.value = offset / scrollable;
    if (scrollCallback) scheduleOnRN(scrollCallback, offset);
  });

  useAnimatedReaction(
    () => offsetPercent.value,
    (percent) => {
      const scrollable = contentLength.value - visibleLength.value;
      if (activeScrollView.value === id || scrollable <= 0) return;
      const offset = percent * scrollable;
      scrollTo(scrollView, horizontal ? offset : 0, horizontal ? 0 : offset, false);
    },
  );

  return (
    <Animated.ScrollView
      ref={scrollView}
      horizontal={horizontal}
      onContentSizeChange={(width, height) => {
        contentLength.value = horizontal ? width : height;
      }}
      onLayout={({ nativeEvent: { layout } }) => {
        visibleLength.value = horizontal ? layout.width : layout.height;
      }}
      onScroll={publish}
      onTouchStart={() => {
        activeScrollView.value = id;
      }}
      scrollEventThrottle={16}
      {...rest}
    />
  );
}
