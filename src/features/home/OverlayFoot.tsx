import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

/**
 * Continues what lies over the home screen behind the system's lower bar, where that screen does not reach.
 * Stands in a `TopLayer`.
 */
export const OverlayFoot = () => <View style={styles.foot} />;

const styles = StyleSheet.create(({ colors: { main } }, { insets }) => ({
  foot: {
    backgroundColor: main.bg.surface,
    bottom: -insets.bottom,
    height: insets.bottom,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
}));
