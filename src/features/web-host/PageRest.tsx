import { View } from 'react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { THUMB_RADIUS, useRestingSpot } from '@/design-system/screen/doubleTaps';

/**
 * The hosted page hears of touches before the client can refuse them, and orders are placed there. So a
 * view takes the second half of a double tap that has led to it.
 */
export function PageRest() {
  const isInFront = useDeviceDetailsStore(activeScreenSelector) === MAIN_STACK.WEBVIEW;
  return isInFront && <RestingSpot />;
}

function RestingSpot() {
  const spot = useRestingSpot();
  if (!spot) return null;
  const place = { left: spot.x - THUMB_RADIUS, top: spot.y - THUMB_RADIUS };
  return <View style={[SPOT, place]} testID="resting-spot" />;
}

const SPOT = {
  height: 2 * THUMB_RADIUS,
  position: 'absolute',
  width: 2 * THUMB_RADIUS,
} as const;
