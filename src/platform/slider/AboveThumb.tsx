import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface AboveThumbProps {
  /** How far the thumb has come, from 0 to 1. */
  share: number;
  /** From the end of the track to the middle of the thumb that rests there. */
  inset: number;
  children: ReactNode;
}

export const AboveThumb = ({ share, inset, children }: AboveThumbProps) => (
  <View pointerEvents="none" style={[styles.track, { left: inset, right: inset }]}>
    <View style={[styles.thumb, { left: `${share * 100}%` }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  track: { position: 'absolute', top: 0, zIndex: 1 },
  // Without a width of its own, so that what it holds is centred on the thumb.
  thumb: { alignItems: 'center', position: 'absolute', width: 0 },
});
