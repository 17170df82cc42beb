import { Platform, StyleSheet, View } from 'react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { ANYWHERE, THUMB_RADIUS, useRest } from '@/design-system/screen/doubleTaps';

/** Screens that are a page. */
const PAGES: ReadonlySet<string | undefined> = new Set([
  MAIN_STACK.WEBVIEW,
  MAIN_STACK.LANDING_PAGE_WEBVIEW,
  MAIN_STACK.IDFY_KYC_WEBVIEW,
  MAIN_STACK.TOS,
  MAIN_STACK.PRIVACY,
]);

/**
 * Pages hear of touches before the client can refuse them, and orders are placed there. So a
 * view takes the second half of a double tap that has led to it. In a browser it marks the spot over the
 * client's own screens too, and lets touches through: journeys tap as soon as nothing rests.
 */
export function RestingSpot() {
  const { spot } = useRest();
  const isOverPage = PAGES.has(useDeviceDetailsStore(activeScreenSelector));
  if (!spot || !(isOverPage || Platform.OS === 'web')) return null;

  const place = { left: spot.x - THUMB_RADIUS, top: spot.y - THUMB_RADIUS };
  const area = spot === ANYWHERE ? StyleSheet.absoluteFill : [SPOT, place];
  const pointerEvents = isOverPage ? 'auto' : 'none';
  return <View style={[area, { pointerEvents }]} testID="resting-spot" />;
}

const SPOT = {
  height: 2 * THUMB_RADIUS,
  position: 'absolute',
  width: 2 * THUMB_RADIUS,
} as const;
