/*
 * Draws a four-facet logo on a 48-unit canvas, two facets filled by gradients and two by flat
 * colours. Props are spread last, so a caller's size or viewBox replaces the defaults.
 */
import { type ComponentProps, useId } from 'react';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';

export function VantuGlobalIcon(props: ComponentProps<typeof Svg>) {
  // The browser shares ids between all drawings of a page, hidden ones included.
  const id = useId();
  // One generated id serves both gradients, so each needs its own suffix; with equal ids both
  // fills would point to the same gradient.
  const upper = `${id}upper`;
  const lower = `${id}lower`;
  return (
    <Svg width={48} height={48} viewBox="0 0 48 48" fill="none" {...props}>
      <LinearGradient id={upper} x1={47} y1={16} x2={16} y2={0} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#1C53A4" />
        <Stop offset={1} stopColor="#00B5EB" />
      </LinearGradient>
      <LinearGradient id={lower} x1={47} y1={32} x2={16} y2={48} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#1C53A4" />
        <Stop offset={0.9} stopColor="#00B5EB" />
      </LinearGradient>
      <Path d="M16 0 47 16 32 24 16 16Z" fill={`url(#${upper})`} />
      <Path d="M16 48 47 32 32 24 16 32Z" fill={`url(#${lower})`} />
      <Path d="M47 16V32L32 24Z" fill="#2894F9" />
      <Path d="M16 16V32L1 24Z" fill="#06F922" />
    </Svg>
  );
}
