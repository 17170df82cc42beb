/*
 * Holds the styles of the tabs. The two underlines share their height and place at the bottom, but
 * `bottomBorder` spans its tab while `customIndicatorStyle` gets its width from `TabBar`.
 */
import { StyleSheet } from 'react-native-unistyles';

const underline = { bottom: 0, height: 2, position: 'absolute' } as const;

export const tabStyles = StyleSheet.create((theme) => ({
  tab: { backgroundColor: 'transparent' },
  customIndicatorStyle: {
    ...underline,
    alignItems: 'center',
    backgroundColor: theme.colors.brand.border.primary,
  },
  bottomBorder: {
    ...underline,
    backgroundColor: theme.colors.brand.border.primary,
    left: -1,
    right: 0,
    zIndex: 10,
  },
  baseFont: { fontSize: 14, lineHeight: 20 },
}));
