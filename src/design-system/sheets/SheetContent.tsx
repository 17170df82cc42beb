import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

const UNKNOWN = -1;

/**
 * Tells the sheet engine how high header, body and footer are together. By itself it opens a sheet
 * that scrolls as high as the scrolling part alone, and cuts off the rest.
 */
export function SheetContent({ children }: { children: ReactNode }) {
  const { animatedLayoutState: engine } = useBottomSheetInternal();
  const height = useSharedValue(UNKNOWN);

  useAnimatedReaction(
    () => ({ own: height.get(), reported: engine.get().contentHeight }),
    ({ own, reported }) => {
      if (own === UNKNOWN || own === reported) return;
      engine.modify((state) => {
        'worklet';
        state.contentHeight = own;
        return state;
      });
    },
  );

  return (
    <View style={styles.content} onLayout={(event) => height.set(event.nativeEvent.layout.height)}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create((_theme, { insets, screen }) => ({
  // Outside the flow, so that it grows beyond the height which the sheet has so far.
  content: {
    left: 0,
    maxHeight: screen.height - insets.top - insets.bottom,
    position: 'absolute',
    right: 0,
    top: 0,
  },
}));
