/*
 * Draws a thin bar that is shown and hidden in turn, every 500 ms.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

const BLINK_MS = 500;

export function BlinkingCursor() {
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    // The updater form reads the current state, so one timer serves until unmount. Hiding by
    // opacity keeps the bar's place in the layout.
    const timer = setInterval(() => setIsVisible((current) => !current), BLINK_MS);
    return () => clearInterval(timer);
  }, []);
  return <View style={[styles.cursor, !isVisible && styles.hidden]} />;
}

const styles = StyleSheet.create(({ colors }) => ({
  cursor: { backgroundColor: colors.main.text.primary, height: 22, width: 1.5 },
  hidden: { opacity: 0 },
}));
