import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Suspense, useState } from 'react';
import { Platform } from 'react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { loadedLater } from '@/design-system/rendering/loadedLater';
import { HomeTab } from '@/features/home/HomeTab';
import { VantuWebView } from '@/features/web-host/VantuWebView';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useBackHandler } from '@/shell/navigation/useBackHandler';
import {
  isEnableNativeMarketsScreen,
  useIsEnableNativeMarketsScreen,
} from '@/shell/services/remote-config/remoteConfigStore';

// Its code waits until somebody opens it, like the screen itself.
const MarketTabs = loadedLater(
  async () => (await import('@/features/markets/MarketsScreen')).MarketTabs,
);
const Markets = () => (
  <Suspense>
    <MarketTabs />
  </Suspense>
);

const Tabs = createBottomTabNavigator();

/** A detached web view would load its page anew. A browser hides the frame, which does it no harm. */
const CAN_DETACH = Platform.OS === 'web';

/** Its lists would otherwise poll before anybody looks at them. */
const MADE_WHEN_OPENED = { lazy: true };

/** The hosted web application beside the native screens that change places with it. */
export function MainBottomTabNavigator() {
  const isDegraded = useSettingsSlice(({ appStatus }) => appStatus === 'degraded_mode');
  // Switched on, the screen is there at once. Switched off, it stays for whoever is on it.
  const [hasMarkets, setHasMarkets] = useState(isEnableNativeMarketsScreen);
  if (useIsEnableNativeMarketsScreen() && !hasMarkets) setHasMarkets(true);
  useBackHandler(goBack);

  return (
    <Tabs.Navigator
      initialRouteName={MAIN_STACK.WEBVIEW}
      backBehavior="history"
      detachInactiveScreens={CAN_DETACH}
      tabBar={() => null}
      screenOptions={{ headerShown: false, lazy: false }}
    >
      {!isDegraded && <Tabs.Screen name={MAIN_STACK.HOME} component={HomeTab} />}
      <Tabs.Screen name={MAIN_STACK.WEBVIEW} component={VantuWebView} />
      {hasMarkets && (
        <Tabs.Screen name={MAIN_STACK.MARKETS} component={Markets} options={MADE_WHEN_OPENED} />
      )}
    </Tabs.Navigator>
  );
}

/** The last to be asked: everything that listens later has gone before. */
function goBack() {
  if (!navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}
