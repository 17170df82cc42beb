import { Image, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { isAndroid, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/layout/platformValues';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { images } from '@/design-system/feedback/images';
import { testProps } from '@/design-system/layout/testProps';
import { useWebViewStore } from '@/shell/bridge/webViewStore';

const BAR_WIDTH = 200;

/** Covers the screen until the web application has loaded for the first time. */
export function SplashScreenProgress() {
  const [theme] = useLocalStorage<string>(STORAGE_KEYS.THEME, ColorScheme.IND_DARK);
  const progress = useWebViewStore(({ progressValue }) => progressValue);
  const filled = useAnimatedStyle(() => ({ width: withTiming(progress * BAR_WIDTH) }), [progress]);
  const { VedadAvedizizUzozeLogoDark: splashDark, VedadAvedizizUzozeLogoLight: splashLight } =
    images;

  return (
    <View style={styles.screen} {...testProps('web-view-splash')}>
      <View style={styles.picture}>
        <Image
          source={theme === ColorScheme.IND_DARK ? splashDark : splashLight}
          style={styles.logo}
        />
      </View>
      <View
        accessibilityRole="progressbar"
        accessibilityValue={{ min: 0, max: 100, now: Math.round(progress * 100) }}
        style={styles.bar}
      >
        <Animated.View style={filled}>
          <View style={styles.filled} />
        </Animated.View>
      </View>
    </View>
  );
}

/** The bar stands a little to the right of the middle, and the picture over it. */
const SHIFT = 15;

const styles = StyleSheet.create(({ colors: { brand, main } }) => ({
  screen: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 1000,
    backgroundColor: main.bg.surfaceAlt,
  },
  picture: {
    position: 'absolute',
    top: isAndroid ? -15 : -58,
    left: SHIFT,
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The picture has this much room on its right.
  logo: { width: 185, height: 40, marginLeft: 32 },
  bar: {
    position: 'absolute',
    top: (SCREEN_HEIGHT + 100) / 2 - 10,
    left: (SCREEN_WIDTH - BAR_WIDTH) / 2 + SHIFT,
    width: BAR_WIDTH,
    height: 4,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: main.text.secondary,
  },
  filled: { height: 4, borderRadius: 10, backgroundColor: brand.bg.primary },
}));
