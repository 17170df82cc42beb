import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { pictureChanged } from '@/design-system/screen/doubleTaps';
import { bootSplash } from '@/platform/boot-splash';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { navigationIntegration } from '@/shell/services/crash-reporting/navigationIntegration';
import { setPreviousScreen } from '@/shell/services/crash-reporting/screenTrail';

/** Notes which screen is in front and which was before it, for one container. */
export function trackScreens() {
  let lastScreen: string | undefined;
  let lastKey: string | undefined;
  /** The innermost one: a change of tab counts as a change of screen. */
  const currentScreen = () => navigationRef.getCurrentRoute()?.name;

  return {
    onReady() {
      bootSplash.hide({ fade: true });
      lastScreen = currentScreen();
      if (lastScreen) {
        useDeviceDetailsStore.getState().setActiveScreenName(lastScreen);
        setPreviousScreen(lastScreen);
      }
      navigationIntegration.registerNavigationContainer(navigationRef);
    },

    onStateChange() {
      const key = navigationRef.getCurrentRoute()?.key;
      // A screen may also have noted something in its own route.
      if (key !== lastKey) pictureChanged();
      lastKey = key;

      const previous = lastScreen;
      lastScreen = currentScreen();
      if (previous === lastScreen) return;
      const device = useDeviceDetailsStore.getState();
      if (lastScreen) device.setActiveScreenName(lastScreen);
      if (previous) {
        device.setPreviousScreenName(previous);
        setPreviousScreen(previous);
      }
    },
  };
}
