import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useWebViewStore } from '@/shell/bridge/webViewStore';

/**
 * Behind the phone's lower bar the root continues the bottom bar of the web application. Where the web view
 * ends without that bar, this continues the page.
 */
export function WebPageEdge() {
  const isInFront = useDeviceDetailsStore(activeScreenSelector) === MAIN_STACK.WEBVIEW;
  const ground = useWebViewStore(({ isWebViewLoading, isFullScreen, header }) => {
    // The start picture, and pages beside the web application, which stand under a native header.
    if (isWebViewLoading || header.visible) return 'surfaceAlt';
    return isFullScreen ? 'surface' : undefined;
  });
  return isInFront && ground && <View style={styles.edge(ground)} />;
}

const styles = StyleSheet.create(({ colors: { main } }, { insets }) => ({
  edge: (ground: 'surface' | 'surfaceAlt') => ({
    backgroundColor: main.bg[ground],
    bottom: 0,
    height: insets.bottom,
    position: 'absolute',
    width: '100%',
  }),
}));
