/*
 * Puts a caution icon and a text side by side on the muted warning colour. The caller's `style` is
 * applied after the strip's own and can override it, while `onLayout` and `testID` go to the outer
 * view.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { CautionIcon } from '../icons/CautionIcon';
import { SmR } from '../text/Text';

interface WarningStripProps extends Pick<ViewProps, 'onLayout' | 'testID'> {
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** A line across the screen about what it shows. */
export function WarningStrip({ text, style, ...rest }: WarningStripProps) {
  // The icon takes the colour value itself, the text takes its path in the theme; both name the
  // same colour.
  const { warning } = useUnistyles().theme.colors;
  return (
    <View style={[styles.strip, style]} {...rest}>
      <CautionIcon color={warning.text.onMuted} />
      <SmR color="warning.text.onMuted" style={styles.text}>
        {text}
      </SmR>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  strip: {
    alignItems: 'center',
    backgroundColor: colors.warning.bg.muted,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.md,
  },
  text: { flexShrink: 1 },
}));
