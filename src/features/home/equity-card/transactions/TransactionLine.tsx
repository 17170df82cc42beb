/*
 * Lays out a pressable row: an icon, a text, and a link text with an optional icon after it. It
 * keeps no state; the caller supplies the words and the action.
 */
import type { ReactElement } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { SmR, SmSB } from '@/design-system/text/Text';

interface TransactionLineProps {
  icon: ReactElement;
  text: string;
  /**
   * Only looks like a link: it has no press handler of its own, and a press on it runs the
   * `onPress` of the row.
   */
  linkText: string;
  linkIcon?: ReactElement;
  onPress: () => void;
  testID: string;
}

/** A notice at the foot of the account card. The whole line takes the press, being so low. */
export const TransactionLine = (props: TransactionLineProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={props.onPress}
    style={styles.line}
    {...testProps(props.testID)}
  >
    {props.icon}
    <SmR style={styles.text}>{props.text}</SmR>
    <View style={styles.link}>
      <SmSB color="brand.text.primary">{props.linkText}</SmSB>
      {props.linkIcon}
    </View>
  </Pressable>
);

/**
 * The text takes the free width, which pushes the link to the right edge. The height is a minimum,
 * so a wrapped text can make the row taller.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  line: {
    alignItems: 'center',
    borderTopColor: colors.divider.primary,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.xs,
    minHeight: 40,
    paddingHorizontal: spacing.md,
  },
  text: { flex: 1 },
  link: { alignItems: 'center', flexDirection: 'row' },
}));
