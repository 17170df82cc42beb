import { Pressable, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';

interface PageDotsProps {
  count: number;
  progress: SharedValue<number>;
  onPress: (index: number) => void;
}

/** Tells which page is in front. Screen readers find the pages themselves, all of them. */
export const PageDots = ({ count, progress, onPress }: PageDotsProps) => (
  <View
    accessibilityElementsHidden
    aria-hidden
    importantForAccessibility="no-hide-descendants"
    style={styles.dots}
  >
    {Array.from({ length: count }, (_, index) => (
      <Pressable
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is known by its place
        key={index}
        hitSlop={TOUCH_MARGIN}
        onPress={() => onPress(index)}
        tabIndex={-1}
        testID={`banner-dot-${index}`}
      >
        <Dot index={index} progress={progress} />
      </Pressable>
    ))}
  </View>
);

function Dot({ index, progress }: { index: number; progress: SharedValue<number> }) {
  const { main, positive } = useUnistyles().theme.colors;
  const [active, inactive] = [positive.text.primary, main.text.quaternary];
  const color = useAnimatedStyle(() => ({
    backgroundColor: Math.round(progress.value) === index ? active : inactive,
  }));
  return <Animated.View style={[DOT, color]} />;
}

const DOT = { borderRadius: 3, height: 6, width: 6 };
const TOUCH_MARGIN = { bottom: 12, left: 4, right: 4, top: 8 };

const styles = StyleSheet.create(({ spacing }) => ({
  dots: {
    alignSelf: 'center',
    flexDirection: 'row',
    gap: spacing.xs,
    height: 6,
    marginTop: spacing.sm,
  },
}));
