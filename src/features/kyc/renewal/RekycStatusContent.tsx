/*
 * Lays out an outcome: an icon, a heading and perhaps a message in the middle, with room for a
 * button beneath. It holds no state and decides nothing, so the caller picks the icon, texts and
 * test id that suit a success or a failure.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { H2SB, SmR } from '@/design-system/text/Text';

interface RekycStatusContentProps {
  icon: ReactNode;
  heading: string;
  message?: string;
  /** At the bottom. */
  ctaButton?: ReactNode;
  /**
   * The message gets an id made from this one: 'update-address-failed' gives
   * 'update-address-failed-message'.
   */
  testID: string;
}

/** How a step of the renewal ended. */
export const RekycStatusContent = (props: RekycStatusContentProps) => (
  <View style={styles.panel} {...testProps(props.testID)}>
    <View style={styles.outcome}>
      {props.icon}
      <H2SB style={styles.text}>{props.heading}</H2SB>
      {props.message ? (
        <SmR
          color="main.text.secondary"
          style={styles.text}
          {...testProps(`${props.testID}-message`)}
        >
          {props.message}
        </SmR>
      ) : null}
    </View>
    {props.ctaButton}
  </View>
);
RekycStatusContent.displayName = 'RekycStatusContent';

/**
 * The outcome takes up the free height, which pushes the button to the bottom.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  panel: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1, padding: spacing.lg },
  outcome: { alignItems: 'center', flex: 1, gap: spacing.lg, justifyContent: 'center' },
  text: { textAlign: 'center' },
}));
