/*
 * Shows the tags of futures as a strip of chips that scrolls sideways and keeps the chosen chip in
 * view. The parent owns the choice: a press reports the key through `handleStripItemSelect`, and
 * the strip changes its look once `activeStripItem` comes back. Each chip reports its place when
 * it is laid out, and `scrollTo` reads that place later, both after a press and when the choice or
 * the number of chips changes.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { pictureChanged } from '@/design-system/screen/doubleTaps';
import { hapticImpact } from '../hapticImpact';
import { TabStripButtons } from './TabStripButtons';

interface FuturesTabStripProps {
  activeStripItem: string;
  handleStripItemSelect: (key: string) => void;
  tabList: readonly { key: string; value: string }[];
}

/**
 * Counted from the last press that was accepted. With one at 1000 ms, another at 1150 is dropped
 * and one at 1200 passes; dropped presses don't prolong the pause.
 */
const PRESS_PAUSE_MS = 200;
const FOLLOW_DELAY_MS = 300;
/** Chips before this place are in sight anyway. */
const FIRST_FAR_CHIP = 3;

/** The tags by which futures can be chosen. */
export function FuturesTabStrip({
  activeStripItem,
  handleStripItemSelect,
  tabList,
}: FuturesTabStripProps) {
  const track = useTrackMixPanelEvent(MixPanelEventNames.MARKETS_COIN);
  const strip = useRef<ScrollView>(null);
  // Left edges by key, measured within the row that begins after the strip's padding. Scrolling to
  // such an edge therefore leaves the padding visible before the chip. A ref keeps the
  // measurements from causing renders.
  const starts = useRef(new Map<string, number>());
  const pressedAt = useRef(0);
  const chipCount = tabList.length;

  const scrollTo = (key: string) => {
    const x = starts.current.get(key);
    // A chip that has not been laid out has no edge yet, so the strip stays where it is.
    if (x === undefined) return;
    strip.current?.scrollTo({ x, y: 0, animated: true });
    pictureChanged();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: also when the chips have appeared
  useEffect(() => {
    const timer = setTimeout(() => scrollTo(activeStripItem), FOLLOW_DELAY_MS);
    // A newer choice or an unmount cancels the pending scroll, so the strip never follows a choice
    // that has been replaced.
    return () => clearTimeout(timer);
  }, [activeStripItem, chipCount]);

  function handleTabChangeOnStrip(key: string, place: number) {
    if (key === activeStripItem || Date.now() - pressedAt.current < PRESS_PAUSE_MS) return;
    pressedAt.current = Date.now();
    handleStripItemSelect(key);
    void hapticImpact();
    track({ tag: key });
    // Place 3, the fourth chip, moves at once; places 0 to 2 leave it to the delayed effect.
    if (place >= FIRST_FAR_CHIP) scrollTo(key);
  }

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
      style={styles.strip}
    >
      <View accessibilityRole="tablist" style={styles.list}>
        {tabList.map(({ key, value }, place) => (
          <TabStripButtons
            key={key}
            item={{ key, value }}
            isItemActive={key === activeStripItem}
            onPress={() => handleTabChangeOnStrip(key, place)}
            onLayout={({ nativeEvent }) => starts.current.set(key, nativeEvent.layout.x)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  strip: { backgroundColor: colors.main.bg.surfaceAlt, flexGrow: 0, width: '100%' },
  chips: { paddingHorizontal: spacing.md },
  list: { flexDirection: 'row', gap: spacing.xs },
}));
