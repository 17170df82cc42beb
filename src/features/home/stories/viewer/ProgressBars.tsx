/*
 * Shows how far the reader is in a story as a row of equal bars. Bars before the current one are
 * full, later ones stay empty, and the current one holds a RunningBar that fills and calls onEnd
 * when its time is up.
 */
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import type { StorySlide } from '@/data/api/content/stories';
import { RunningBar } from './RunningBar';

/**
 * Also used for a duration of 0, since || takes it for missing: the bar then runs 5000 ms.
 */
const DEFAULT_SECONDS = 5;

interface ProgressBarsProps {
  slides: readonly StorySlide[];
  currentIndex: number;
  /**
   * False halts the bar without losing its time: halted 2 s into 5, it goes on with the 3 s left.
   */
  isRunning: boolean;
  /** The current slide has had its time. */
  onEnd: () => void;
}

/** One for each slide of the story. */
export function ProgressBars({ slides, currentIndex, isRunning, onEnd }: ProgressBarsProps) {
  const color = useUnistyles().theme.colors.main.text.primary;
  return (
    <View style={styles.bars}>
      {slides.map(({ slide_id, duration }, index) => (
        <View key={slide_id} style={[styles.bar, index < currentIndex && styles.read]}>
          {index === currentIndex && (
            <RunningBar
              color={color}
              durationMs={1000 * (duration || DEFAULT_SECONDS)}
              isRunning={isRunning}
              onEnd={onEnd}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ colors: { divider, main }, spacing }) => ({
  bars: { flexDirection: 'row', gap: spacing['2xs'], paddingHorizontal: spacing.md, paddingTop: 5 },
  bar: {
    backgroundColor: divider.primary,
    borderRadius: 2,
    flex: 1,
    height: 3,
    overflow: 'hidden',
  },
  read: { backgroundColor: main.text.primary },
}));
