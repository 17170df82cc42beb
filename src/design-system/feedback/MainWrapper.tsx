/*
 * Stacks a strip as high as the upper inset and the screen's content, in a column that keeps clear
 * of the other three insets.
 */
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';

/** Frames a screen between the system's bars, and paints what lies behind the upper one. */
export function MainWrapper({ children }: { children?: ReactNode }) {
  // A dark theme needs light signs in the status bar, and the reverse.
  const { isDark } = useUnistyles().theme.colors;
  return (
    <View style={styles.screen}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <View style={styles.behindStatusBar} />
      <View style={styles.content}>{children}</View>
    </View>
  );
}

/**
 * The upper inset is the height of a view, not a padding, because it has a colour of its own. The
 * paddings show `appBackground`.
 */
const styles = StyleSheet.create((theme, { insets }) => ({
  screen: {
    backgroundColor: theme.legacy.colors.appBackground,
    flex: 1,
    paddingBottom: insets.bottom,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  },
  behindStatusBar: {
    backgroundColor: theme.legacy.colors.componentBackground,
    height: insets.top,
  },
  content: { flex: 1 },
}));
