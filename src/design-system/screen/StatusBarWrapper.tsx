import { memo, type ReactNode } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useIsUnderMaintenance } from '@/data/api/device/appStatusStore';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useRefusedPresses } from '@/platform/presses';
import { SystemBars } from '@/platform/system-bars';
import type { AppTheme } from '../theme/themes';
import { useIsDark } from '../theme/useIsDark';
import { isSecondTap } from './doubleTaps';
import { touchStarts } from './touchStarts';

/**
 * The root view. It paints the areas behind the system's bars, which lie over the client, and hears of each
 * touch before what lies under the finger.
 */
export const StatusBarWrapper = memo(function StatusBarWrapper(props: { children: ReactNode }) {
  const isKept = useRefusedPresses(isSecondTap);
  function handleTouch(event: GestureResponderEvent) {
    touchStarts.notify();
    return isKept(event);
  }
  return (
    <View onStartShouldSetResponderCapture={handleTouch} style={styles.root}>
      <EdgeColours />
      <SystemBarIcons />
      {props.children}
    </View>
  );
});

type Colour = 'surface' | 'surfaceAlt' | 'subSurface' | 'primary' | 'appBackground';

/** What the upper and the lower edge of a screen show, where that is not the usual page. */
const EDGES: Readonly<Record<string, readonly [top: Colour, bottom: Colour]>> = {
  // These end with the bottom bar.
  [MAIN_STACK.HOME]: ['surface', 'primary'],
  [MAIN_STACK.MARKETS]: ['subSurface', 'primary'],
  [MAIN_STACK.WEBVIEW]: ['surfaceAlt', 'primary'],

  [MAIN_STACK.TRADE]: ['appBackground', 'appBackground'],
  [MAIN_STACK.OPTIONS_TRADE]: ['appBackground', 'appBackground'],
  [MAIN_STACK.DEGRADED_MODE_NOTIFY_SCREEN]: ['primary', 'primary'],

  // Cards on a darker ground below a title.
  [MAIN_STACK.ACCOUNT]: ['surfaceAlt', 'surface'],
  [MAIN_STACK.PROFILE]: ['surfaceAlt', 'surface'],
  [MAIN_STACK.PREFERENCES]: ['surfaceAlt', 'surface'],
  [MAIN_STACK.CONFIRMATION]: ['surfaceAlt', 'surface'],
  [MAIN_STACK.NOTIFICATIONS_PREFERENCES]: ['surfaceAlt', 'surface'],
  [MAIN_STACK.RESOURCES]: ['surfaceAlt', 'surface'],
  [MAIN_STACK.ALGO_HUB]: ['surfaceAlt', 'surface'],
};
const USUAL = ['surfaceAlt', 'surfaceAlt'] as const;

/** Continue the colours of the active screen's upper and lower edge. */
const EdgeColours = memo(function EdgeColours() {
  const activeScreen = useDeviceDetailsStore(activeScreenSelector);
  // It takes the place of all screens.
  const isUnderMaintenance = useIsUnderMaintenance();
  const [top, bottom] = (!isUnderMaintenance && EDGES[activeScreen ?? '']) || USUAL;
  return (
    <>
      <View style={styles.top(top)} testID="behind-status-bar" />
      <View style={styles.bottom(bottom)} />
    </>
  );
});

const SystemBarIcons = memo(function SystemBarIcons() {
  return <SystemBars style={useIsDark() ? 'light' : 'dark'} />;
});

const colourOf = ({ colors, legacy }: AppTheme, name: Colour) =>
  name === 'appBackground' ? legacy.colors.appBackground : colors.main.bg[name];

const styles = StyleSheet.create((theme, { insets }) => ({
  root: { flex: 1, paddingBottom: insets.bottom, backgroundColor: theme.colors.main.bg.primary },
  top: (colour: Colour) => ({
    backgroundColor: colourOf(theme, colour),
    height: insets.top,
    width: '100%',
  }),
  bottom: (colour: Colour) => ({
    backgroundColor: colourOf(theme, colour),
    bottom: 0,
    height: insets.bottom,
    position: 'absolute',
    width: '100%',
  }),
}));
