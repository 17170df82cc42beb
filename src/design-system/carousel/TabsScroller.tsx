/*
 * Wraps its children in a horizontal scroll view with a themed background and no scroll bar,
 * memoized through `typedMemo`.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { typedMemo } from '../rendering/typedMemo';

interface TabsScrollerProps {
  /** Absent means as high as the tabs. */
  height?: number;
  /**
   * Laid over the strip's own style; the content inside is governed by `height` alone.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A strip of tabs that scrolls sideways. */
export const TabsScroller = typedMemo(function TabsScroller({
  height,
  style,
  children,
}: TabsScrollerProps) {
  return (
    <ScrollView
      contentContainerStyle={{ alignItems: 'center', height: height ?? 'auto' }}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, style]}
    >
      {children}
    </ScrollView>
  );
});

/**
 * Scroll views grow by default. Without `flexGrow: 0` the strip would take up free height in a
 * column.
 */
const styles = StyleSheet.create((theme) => ({
  strip: { backgroundColor: theme.legacy.colors.appBackground, flexGrow: 0 },
}));
