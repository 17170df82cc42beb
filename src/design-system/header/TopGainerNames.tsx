import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { topGainers } from '@/data/api/markets/marketQueries';
import { testProps } from '../layout/testProps';
import { BsSB } from '../text/Text';

const LINE_HEIGHT = 20;
const REST_MS = 5000;
const SLIDE = { duration: 400 };

/** Until the exchange has told which contracts rose most. */
const WELL_KNOWN = ['BTCUSD', 'ETHUSD', 'SOLUSD', 'XRPUSD'];

/** The list of the exchange changes in place, so it is looked at anew each time. */
const listedNames = () => (topGainers.length > 0 ? topGainers : WELL_KNOWN);

/** The contracts that rose most, one after the other for as long as their screen is in front. */
export function TopGainerNames() {
  const [{ index, previous, current, slides }, setShown] = useState(() => ({
    index: 1,
    previous: listedNames()[0] ?? '',
    current: listedNames()[1] ?? '',
    slides: 0,
  }));
  const { length } = listedNames();

  // Each name keeps its place on an endless band, so nothing jumps when a slide ends.
  const bandPosition = useSharedValue(0);
  const bandStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -LINE_HEIGHT * bandPosition.value }],
  }));

  useFocusEffect(
    useCallback(() => {
      const showNext = () => {
        const next = (index + 1) % length;
        setShown({
          index: next,
          previous: current,
          current: listedNames()[next] ?? '',
          slides: slides + 1,
        });
      };
      const timer = setInterval(() => {
        bandPosition.value = withTiming(slides + 1, SLIDE, (isFinished) => {
          if (isFinished) scheduleOnRN(showNext);
        });
      }, REST_MS);
      return () => clearInterval(timer);
    }, [bandPosition, current, index, length, slides]),
  );

  const line = (name: string, place: number, testID: string) => (
    <BsSB
      color="main.text.tertiary"
      style={{ position: 'absolute', top: LINE_HEIGHT * place, width: '100%' }}
      truncate
      {...testProps(testID)}
    >
      {name} 🔥
    </BsSB>
  );
  return (
    // Read out, a name that changes by itself would interrupt whatever the user listens to.
    <View aria-hidden style={{ flex: 1, height: LINE_HEIGHT, overflow: 'hidden' }}>
      <Animated.View style={bandStyle}>
        {line(previous, slides, 'previous-top-gainer')}
        {line(current, slides + 1, 'current-top-gainer')}
      </Animated.View>
    </View>
  );
}
