/*
 * Draws a four-facet logo in which only the lower facet has a gradient, so the generated id is
 * used without a suffix. Caller props come after the defaults and override them.
 */
import { type ComponentProps, useId } from 'react';
import Svg, { LinearGradient, Path, Stop } from 'react-native-svg';

export function VantuIndiaIcon(props: ComponentProps<typeof Svg>) {
  // The browser shares ids between all drawings of a page, hidden ones included.
  const green = useId();
  // The gradient's coordinates are in viewBox units, so they scale with the drawing when width and
  // height change.
  return (
    <Svg width={48} height={48} viewBox="0 0 48 48" fill="none" {...props}>
      <LinearGradient id={green} x1={48} y1={32} x2={16} y2={48} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#168016" />
        <Stop offset={1} stopColor="#2CB72C" />
      </LinearGradient>
      <Path d="M16 0 48 16 32 24 16 16Z" fill="#FD7D02" />
      <Path d="M16 48 48 32 32 24 16 32Z" fill={`url(#${green})`} />
      <Path d="M48 16V32L32 24Z" fill="#2CB72C" />
      <Path d="M16 16V32L0 24Z" fill="#FF9300" />
    </Svg>
  );
}
