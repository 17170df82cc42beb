/*
 * Draws a floating button and turns touches on it into moves or openings. Two shared values hold
 * its place; the effect and the drag write them, and the animated style turns them into a
 * translation from the top left corner. The button is drawn only while neither the menu nor the
 * log is open, but the values live in the component, so it comes back where it was left.
 */
import { clamp } from 'es-toolkit/math/clamp';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { ENABLE_NETWORK_LOGGER, ENV } from '@/config/environment/environment';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/config/layout/platformValues';
import { DeveloperMenu } from './DeveloperMenu';
import { NetworkLogger } from './network-log/NetworkLogger';
import { useNetworkLoggerStore } from './network-log/networkLoggerStore';

const SIZE = 60;
const PADDING = 20;
/** A browser clicks shortly after a touch, and would find what lies below a button gone by then. */
const CLICK_MS = 100;
const SPRING = { damping: 15, mass: 1, stiffness: 100 };

/**
 * For example, "ind_testnet" becomes "test" and "ind_production" becomes "prod", short enough for
 * the button.
 */
const environmentTag = ENV.replace('ind_', '').slice(0, 4);

/** A button that can be dragged out of the way, and opens the developer menu or the network log. */
export function DeveloperMenuFAB() {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { showLogger, toggleShowLogger } = useNetworkLoggerStore();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }],
  }));

  // Shared values keep their identity between renders, so this runs on mount only and never pulls
  // a dragged button back.
  useEffect(() => {
    x.value = withSpring(SCREEN_WIDTH - SIZE);
    y.value = withSpring(SCREEN_HEIGHT - 200);
  }, [x, y]);

  // The handlers run on the JavaScript thread because they call ordinary functions, such as state
  // setters, which a worklet could not call directly.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .onUpdate(({ absoluteX, absoluteY }) => {
      x.value = absoluteX - SIZE / 2;
      // Takes off 60 + 2 * 20 = 100, so a touch at 400 gives 300.
      y.value = absoluteY - (SIZE + 2 * PADDING);
    })
    .onEnd(() => {
      // The left edge decides, not the centre: on a screen 400 wide, 190 springs to 0 and 200
      // springs to 340.
      x.value = withSpring(x.value < SCREEN_WIDTH / 2 ? 0 : SCREEN_WIDTH - SIZE, SPRING);
      // On a screen 800 high the button comes to rest between 20 and 720.
      y.value = withSpring(clamp(y.value, PADDING, SCREEN_HEIGHT - SIZE - PADDING), SPRING);
    });
  const openMenu = () => setIsMenuOpen(true);
  // Opens the menu whether or not the logger is enabled; a tap does so only without the logger.
  const longPress = Gesture.LongPress().runOnJS(true).onStart(openMenu);
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onEnd(() => void setTimeout(ENABLE_NETWORK_LOGGER ? toggleShowLogger : openMenu, CLICK_MS));

  return (
    <>
      {!isMenuOpen && !showLogger && (
        <GestureDetector gesture={Gesture.Race(drag, longPress, tap)}>
          <Animated.View style={[styles.button, position]} testID="developer-menu">
            <Text style={styles.sign}>{ENABLE_NETWORK_LOGGER ? '📡' : '⚙️'}</Text>
            <Text style={styles.tag}>{environmentTag}</Text>
          </Animated.View>
        </GestureDetector>
      )}
      <DeveloperMenu visible={isMenuOpen} onClose={() => setIsMenuOpen(false)} />
      {ENABLE_NETWORK_LOGGER && <NetworkLogger />}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: '#333',
    borderRadius: SIZE / 2,
    elevation: 10,
    height: SIZE,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    shadowColor: '#000',
    shadowOpacity: 0.3,
    shadowRadius: 4,
    top: 0,
    width: SIZE,
    zIndex: 10,
  },
  sign: { color: '#fff', fontSize: 20 },
  tag: { color: '#fff', fontSize: 10 },
});
