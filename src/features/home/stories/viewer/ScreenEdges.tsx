import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { TopLayer } from '@/design-system/dialogs/TopLayer';

/** Continues the colours of the stories behind the system's bars, where the home screen does not reach. */
export const ScreenEdges = memo(function ScreenEdges({ isSharing }: { isSharing: boolean }) {
  return (
    <TopLayer>
      <View style={[styles.edge, styles.top]}>{isSharing && <View style={styles.shade} />}</View>
      {isSharing && <View style={[styles.edge, styles.bottom]} />}
    </TopLayer>
  );
});

const styles = StyleSheet.create(({ colors: { main } }, { insets }) => ({
  edge: { left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
  top: { backgroundColor: main.bg.primary, height: insets.top, top: -insets.top },
  bottom: { backgroundColor: main.bg.surface, bottom: -insets.bottom, height: insets.bottom },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.2)', flex: 1 },
}));
