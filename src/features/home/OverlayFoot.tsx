import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

type Ground = 'surface' | 'surfaceAlt';

/**
 * Continues what lies over the home screen behind the system's lower bar, where that screen does not reach.
 * Stands in a `TopLayer`.
 */
export const OverlayFoot = ({ ground }: { ground: Ground }) => <View style={styles.foot(ground)} />;

const styles = StyleSheet.create(({ colors: { main } }, { insets }) => ({
  foot: (ground: Ground) => ({
    backgroundColor: main.bg[ground],
    bottom: -insets.bottom,
    height: insets.bottom,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  }),
}));
