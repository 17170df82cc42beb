/*
 * Draws a bordered card whose background runs from the muted negative colour to that of the
 * surface. Callers pass a `body` and perhaps a `footer`, and can build them from the two parts
 * attached to the component. The body is one large button, while the footer lies outside it, so a
 * press on the footer does not run the `onPress` of the body.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement, ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { ChevronRightIcon } from '@/design-system/icons/ChevronRightIcon';
import { gutters } from '@/design-system/layout/gutters';
import { BsB } from '@/design-system/text/Text';
import { ReportIcon } from '../icons/ReportIcon';

/**
 * Gradient points are fractions of the box, so equal `y` values let the colours run straight
 * across at whatever size.
 */
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

/** A card for what threatens the account. */
export function CommonErrorGradient({ body, footer }: { body: ReactNode; footer?: ReactNode }) {
  const { main, negative } = useUnistyles().theme.colors;
  return (
    <View style={styles.card}>
      <LinearGradient colors={[negative.bg.muted, main.bg.surfaceAlt]} end={RIGHT} start={LEFT}>
        {body}
        {footer}
      </LinearGradient>
    </View>
  );
}

/**
 * The `children` stand under the heading but within the button, so a press on them counts as a
 * press on the body unless they take it themselves.
 */
interface BodyProps {
  heading: string;
  onPress: () => void;
  children?: ReactNode;
}

function Body({ heading, onPress, children }: BodyProps) {
  const arrow = useUnistyles().theme.colors.main.text.primary;
  return (
    <Pressable
      accessibilityLabel={heading}
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.body, gutters.sm2Padding]}
      testID="nri-banner"
    >
      <ReportIcon />
      <View style={styles.column}>
        <View style={styles.heading}>
          <BsB color="negative.text.onMuted" style={styles.title}>
            {heading}
          </BsB>
          <ChevronRightIcon color={arrow} size="sm" />
        </View>
        {children}
      </View>
    </Pressable>
  );
}

const Footer = ({ element }: { element: ReactElement }) => (
  <View style={[styles.footer, gutters.sm2HPadding, gutters.sm1VPadding]}>{element}</View>
);

// Runs when the module loads, and has to stay below `Footer`, which as a `const` cannot be read
// before its own line.
CommonErrorGradient.Body = Body;
CommonErrorGradient.Footer = Footer;

/**
 * Without `overflow: 'hidden'` the square corners of the gradient and of the footer would stick
 * out over the rounded border.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  card: {
    borderColor: colors.negative.border.muted,
    borderRadius: cornerRadius.xl,
    borderWidth: 1,
    overflow: 'hidden',
  },
  body: { flexDirection: 'row', gap: spacing.sm },
  column: { flex: 1, gap: spacing.sm },
  heading: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  title: { flex: 1 },
  footer: { backgroundColor: colors.misc.uiItems.twentyNegative },
}));
