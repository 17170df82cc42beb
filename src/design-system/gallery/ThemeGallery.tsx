/*
 * Draws a bordered swatch for each colour that `getAllColors` finds in the theme, with its path
 * below, cut to one line.
 */
import { View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { XSmR } from '../text/Text';
import { getAllColors } from '../text/themeColors';

/** The colour tree of the active theme. */
export function ThemeGallery() {
  // The hook renders the gallery again when the theme changes, so swatches and borders follow it.
  const { theme } = useUnistyles();
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {Object.entries(getAllColors(theme.colors)).map(([path, { color }]) => (
        <View key={path} style={{ width: 100 }}>
          <View
            style={{
              backgroundColor: color,
              borderColor: theme.colors.divider.primary,
              borderRadius: theme.cornerRadius.md,
              borderWidth: 1,
              height: 24,
            }}
          />
          <XSmR truncate>{path}</XSmR>
        </View>
      ))}
    </View>
  );
}
