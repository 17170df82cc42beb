/*
 * Holds a small fixed palette and builds shadow styles for views.
 */
import type { ViewStyle } from 'react-native';

export const colors = {
  primary: '#1B71FC',
  backgroundLight: '#212331',
  backgroundDark: '#f7f7f7',
  success: '#0BAA83',
  error: '#fe352a',
  info: '#74B9FF',
  textLight: '#52616B',
  textDark: '#f2f2f2',
  label: '#9daec9',
};

export function ConstructShadow(
  color = '#000',
  opacity = 0.18,
  isLarge = false,
  isWithoutElevation = false,
  isUpward = false,
): ViewStyle {
  // A large upward shadow gets an offset of -8, a default one 3. Elevation is 7 at either size;
  // spreading `false` leaves the key out.
  const height = isLarge ? 8 : 3;
  return {
    shadowColor: color,
    shadowOpacity: opacity,
    shadowOffset: { width: 0, height: isUpward ? -height : height },
    shadowRadius: isLarge ? 6 : 4.65,
    ...(!isWithoutElevation && { elevation: 7 }),
  };
}
