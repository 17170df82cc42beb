import { LinearGradient } from 'expo-linear-gradient';
import { scaleSize } from '@/config/layout/scaleSize';
import { TAB_BAR_HEIGHT } from '@/design-system/tabs/TabBar';
import { useIsDark } from '@/design-system/theme/useIsDark';

const DARK = ['#111114', '#11111400'] as const;
const LIGHT = ['#EBECF0', '#EBECF000'] as const;

const TOP = 8;
/** For what lies over the end of the tab bar. It grows with the window, but never beyond the bar. */
export const OVER_TAB_BAR = {
  bottom: 0,
  height: Math.min(scaleSize(32, 'height'), TAB_BAR_HEIGHT - TOP),
  position: 'absolute',
  top: TOP,
  width: scaleSize(40),
} as const;

/** Lets the tabs fade out where more of them follow. */
export function TabBarEdge() {
  const isDark = useIsDark();
  return (
    <LinearGradient
      colors={isDark ? DARK : LIGHT}
      end={{ x: 0, y: 1 }}
      pointerEvents="none"
      start={{ x: 1, y: 0.5 }}
      style={EDGE}
    />
  );
}

const EDGE = { ...OVER_TAB_BAR, right: scaleSize(35), zIndex: 10 } as const;
