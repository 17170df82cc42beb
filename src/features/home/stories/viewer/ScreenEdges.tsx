import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { TopLayer } from '@/design-system/dialogs/TopLayer';
import { OverlayFoot } from '../../OverlayFoot';

/** Continues the colours of the stories behind the system's bars, where the home screen does not reach. */
export const ScreenEdges = memo(function ScreenEdges({ isSharing }: { isSharing: boolean }) {
  return (
    <TopLayer>
      <View style={styles.top}>{isSharing && <View style={styles.shade} />}</View>
      {isSharing && <OverlayFoot ground="surface" />}
    </TopLayer>
  );
});

const styles = StyleSheet.create(({ colors: { main } }, { insets }) => ({
  top: {
    backgroundColor: main.bg.primary,
    height: insets.top,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: -insets.top,
  },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.2)', flex: 1 },
}));
