import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/calculations/hooks/useLatest';

const AUTO_PLAY_MS = 3000;
/** So far ahead a flick is followed, in seconds. */
const FLICK = 0.15;
/** Sideways touches belong to the carousel, others to the page around it. */
const TOUCH_SLOP = 10;

export interface CarouselHandle {
  /** With the same motion as after a swipe. */
  moveTo(index: number): void;
}

export interface CarouselProps<Item> {
  ref?: Ref<CarouselHandle>;
  data: readonly Item[];
  renderItem: (entry: { item: Item; index: number }) => ReactNode;
  itemWidth: number;
  /** The frame, which clips what lies beyond it. */
  style?: StyleProp<ViewStyle>;
  /** Goes round and round. */
  loop?: boolean;
  /** Moves on by itself. */
  autoPlay?: boolean;
  defaultIndex?: number;
  /** Called with the index of the item that came to rest in the centre. */
  onSnapToItem?: (index: number) => void;
  /** The style of an item by its distance from the centre in slots. Runs on the animation thread. */
  customAnimation: (place: number) => ViewStyle;
  /** Milliseconds of one move. */
  scrollAnimationDuration?: number;
  /** Follows the item in the centre, with fractions while the items move. */
  progress?: SharedValue<number>;
  testID?: string;
}

export function Carousel<Item>({
  ref,
  data,
  renderItem,
  itemWidth,
  style,
  loop = false,
  autoPlay = false,
  defaultIndex = 0,
  onSnapToItem,
  customAnimation,
  scrollAnimationDuration = 500,
  progress,
  testID = 'carousel',
}: CarouselProps<Item>) {
  const count = data.length;
  const isLoop = loop && count > 1;
  /** The item in the centre. In a loop it counts on, past either end of the list. */
  const ownCenter = useSharedValue(defaultIndex);
  const center = progress ?? ownCenter;
  const dragStart = useSharedValue(defaultIndex);
  const [isTouched, setIsTouched] = useState(false);

  const latestOnSnap = useLatest(onSnapToItem);
  const reportSnap = (index: number) => latestOnSnap.current?.(index);

  const moveTo = (target: number) => {
    'worklet';
    const stop = isLoop ? target : Math.min(Math.max(target, 0), count - 1);
    const motion = { duration: scrollAnimationDuration, easing: Easing.out(Easing.cubic) };
    center.value = withTiming(stop, motion, (isFinished) => {
      if (isFinished) scheduleOnRN(reportSnap, ((stop % count) + count) % count);
    });
  };
  const latestMoveTo = useLatest(moveTo);
  useImperativeHandle(ref, () => ({ moveTo: (index) => latestMoveTo.current(index) }), [
    latestMoveTo,
  ]);

  useEffect(() => {
    if (!autoPlay || isTouched || count < 2) return;
    const timer = setInterval(() => {
      const next = Math.round(center.value) + 1;
      latestMoveTo.current(isLoop ? next : next % count);
    }, AUTO_PLAY_MS);
    return () => clearInterval(timer);
  }, [autoPlay, center, count, isLoop, isTouched, latestMoveTo]);

  const drag = Gesture.Pan()
    .activeOffsetX([-TOUCH_SLOP, TOUCH_SLOP])
    .failOffsetY([-TOUCH_SLOP, TOUCH_SLOP])
    .onStart(() => {
      cancelAnimation(center);
      dragStart.value = center.value;
      scheduleOnRN(setIsTouched, true);
    })
    .onUpdate(({ translationX }) => {
      center.value = dragStart.value - translationX / itemWidth;
    })
    .onEnd(({ velocityX }) => {
      moveTo(Math.round(center.value - (velocityX * FLICK) / itemWidth));
    })
    .onFinalize(() => {
      scheduleOnRN(setIsTouched, false);
    });

  return (
    // Browsers would leave the page around it standing under a finger that lands here.
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={[FRAME, style]} testID={testID}>
        {data.map((item, index) => (
          <CarouselItem
            // biome-ignore lint/suspicious/noArrayIndexKey: an item is known by its place
            key={index}
            center={center}
            customAnimation={customAnimation}
            index={index}
            loopLength={isLoop ? count : 0}
            width={itemWidth}
          >
            {renderItem({ item, index })}
          </CarouselItem>
        ))}
      </View>
    </GestureDetector>
  );
}

interface CarouselItemProps extends Pick<CarouselProps<unknown>, 'customAnimation'> {
  center: SharedValue<number>;
  index: number;
  /** 0 when the list ends at its ends. */
  loopLength: number;
  width: number;
  children: ReactNode;
}

function CarouselItem({
  center,
  customAnimation,
  index,
  loopLength,
  width,
  children,
}: CarouselItemProps) {
  const placeStyle = useAnimatedStyle(() => {
    const place = index - center.value;
    // In a loop each item stands on the side where it is nearer to the centre.
    return customAnimation(
      loopLength ? place - loopLength * Math.round(place / loopLength) : place,
    );
  });
  return (
    <Animated.View style={[ITEM, { marginLeft: -width / 2, width }, placeStyle]}>
      {children}
    </Animated.View>
  );
}

const FRAME = { overflow: 'hidden' } as const;
const ITEM = {
  bottom: 0,
  justifyContent: 'center',
  left: '50%',
  position: 'absolute',
  top: 0,
} as const;
