import { LinearGradient } from 'expo-linear-gradient';
import { useUnistyles } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { scaleSize } from '@/config/layout/scaleSize';

const DARK = ['#111114', '#11111400'] as const;
const LIGHT = ['#EBECF0', '#EBECF000'] as const;

/** Lets the tabs fade out where more of them follow. */
export function TabBarEdge() {
  const isDark = useUnistyles().rt.themeName === ColorScheme.IND_DARK;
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

const EDGE = {
  bottom: 0,
  height: scaleSize(32, 'height'),
  position: 'absolute',
  right: scaleSize(35),
  top: 8,
  width: scaleSize(40),
  zIndex: 10,
} as const;
