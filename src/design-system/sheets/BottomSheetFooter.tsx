/*
 * Draws the padded foot of a sheet in the colour of `BottomSheetBody`, so no seam shows where a
 * body that does not scroll reaches 52 points under it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

interface BottomSheetFooterProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const BottomSheetFooter = ({ style, children }: BottomSheetFooterProps) => (
  <View style={[styles.footer, style]}>{children}</View>
);
BottomSheetFooter.displayName = 'BottomSheetFooter';

const styles = StyleSheet.create(({ colors }) => ({
  footer: {
    backgroundColor: colors.main.bg.surfaceAlt,
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
}));
