import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { SystemBars } from '@/platform/system-bars';
import { touchStarts } from './touchStarts';

/** The root view. It paints the areas behind the system's bars, which lie over the client. */
export const StatusBarWrapper = memo(function StatusBarWrapper(props: { children: ReactNode }) {
  return (
    <View onStartShouldSetResponderCapture={noteTouch} style={styles.root}>
      <EdgeColours />
      <SystemBarIcons />
      {props.children}
    </View>
  );
});

/** Only looks on: the touch goes to what it meets. */
function noteTouch() {
  touchStarts.notify();
  return false;
}

/** Screens that don't have the usual colours at their edges. */
const OWN_COLOURS = [
  MAIN_STACK.MARKETS,
  MAIN_STACK.HOME,
  MAIN_STACK.TRADE,
  MAIN_STACK.OPTIONS_TRADE,
] as const;

/** Continue the colours of the active screen's upper and lower edge. */
const EdgeColours = memo(function EdgeColours() {
  const activeScreen = useDeviceDetailsStore(activeScreenSelector);
  styles.useVariants({ screen: OWN_COLOURS.find((screen) => screen === activeScreen) });
  return (
    <>
      <View style={styles.top} testID="behind-status-bar" />
      <View style={styles.bottom} />
    </>
  );
});

const SystemBarIcons = memo(function SystemBarIcons() {
  const { rt } = useUnistyles();
  return <SystemBars style={rt.themeName === ColorScheme.IND_DARK ? 'light' : 'dark'} />;
});

const styles = StyleSheet.create(({ colors: { main }, legacy }, { insets }) => ({
  root: { flex: 1, paddingBottom: insets.bottom, backgroundColor: main.bg.primary },
  top: {
    width: '100%',
    height: insets.top,
    variants: {
      screen: {
        Markets: { backgroundColor: main.bg.subSurface },
        Home: { backgroundColor: main.bg.surface },
        Trade: { backgroundColor: legacy.colors.appBackground },
        OptionsTrade: { backgroundColor: legacy.colors.appBackground },
        default: { backgroundColor: main.bg.surfaceAlt },
      },
    },
  },
  // Most screens end with the bottom bar, whose colour the root has.
  bottom: {
    bottom: 0,
    height: insets.bottom,
    position: 'absolute',
    width: '100%',
    variants: {
      screen: {
        Trade: { backgroundColor: legacy.colors.appBackground },
        OptionsTrade: { backgroundColor: legacy.colors.appBackground },
        default: {},
      },
    },
  },
}));
