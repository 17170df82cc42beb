/*
 * Shows the strength of a password as four bars with a message, and its rules as a list with an
 * icon each. Nothing is graded here: the score and the result of each rule come in as props, in
 * the shape that `gradePassword` returns. The panel can stand alone or in a bubble, which passes
 * its props on and adds only a position, a background and a pointer.
 */
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { CheckCircledIcon } from '../icons/CheckCircledIcon';
import { SmR, SmSB } from '../text/Text';
import { radius } from '../theme/sizes';
import type { PasswordCheckList, PasswordScore } from './gradePassword';

/**
 * The results of the rules are props of their own, so a caller can spread a `checkList` into them.
 */
interface PasswordStrengthChecklistWidgetProps extends PasswordCheckList {
  /**
   * Stands beside the bars and takes their colour. While it is empty, `errorMessageColor` has no
   * effect.
   */
  errorMessage: string;
  errorMessageColor?: string;
  /**
   * Says how many bars are lit: one for 0, two for 1, three for 2, and all four for 3 and -1.
   */
  passwordScore: PasswordScore;
}

/** The scores that light each bar up. Without a password all are lit, in a neutral colour. */
const BARS: readonly (readonly PasswordScore[])[] = [
  [-1, 0, 1, 2, 3],
  [-1, 1, 2, 3],
  [-1, 2, 3],
  [-1, 3],
];

/** Every rule of a good password, and which ones are kept. */
export function PasswordStrengthChecklistWidget({
  errorMessage,
  errorMessageColor,
  passwordScore,
  ...checkList
}: PasswordStrengthChecklistWidgetProps) {
  const { colors } = useUnistyles().theme.legacy;
  // Does not depend on the score: lit bars are neutral when the message or its colour is empty or
  // left out.
  const panelColor = (errorMessage && errorMessageColor) || colors.indicator;
  // Each bar has the length of its score list as its key (5, 4, 3 and 2), so no two lists may be
  // equally long.
  return (
    <View style={styles.panel}>
      <View style={styles.bars}>
        {BARS.map((scores) => (
          <View
            key={scores.length}
            style={[
              styles.bar,
              {
                backgroundColor: scores.includes(passwordScore) ? panelColor : colors.textSecondary,
              },
            ]}
          />
        ))}
        <SmSB style={{ color: panelColor }}>{errorMessage}</SmSB>
      </View>
      <SmSB>Mandatory :</SmSB>
      <Rule text="Min. 6 Characters" isKept={checkList.minimumChars} />
      <View style={styles.divider} />
      <SmSB>Good to have :</SmSB>
      <Rule text="Uppercase letter" isKept={checkList.upper} />
      <Rule text="Lowercase letter" isKept={checkList.lower} />
      <Rule text="Special character (@#$!)" isKept={checkList.specialChar} />
      <Rule text="A number" isKept={checkList.digits} />
    </View>
  );
}

/**
 * Whether a rule is kept shows in the icon alone; the text stays the same.
 */
const Rule = ({ text, isKept }: { text: string; isKept: boolean }) => (
  <View style={styles.rule}>
    <CheckCircledIcon variant={isKept ? 'check' : 'uncheck'} />
    <SmR>{text}</SmR>
  </View>
);

interface PasswordStrengthChecklistProps extends PasswordStrengthChecklistWidgetProps {
  /** From the edges of the container. */
  bottom?: number;
  /**
   * At zero the bubble ends at the right edge of the container.
   */
  right?: number;
}

/** The same in a bubble that points down at its field. */
export const PasswordStrengthChecklist = ({
  bottom = 62,
  right = 0,
  ...rest
}: PasswordStrengthChecklistProps) => (
  <View style={[styles.bubble, { bottom, right }]}>
    <View style={styles.card}>
      <PasswordStrengthChecklistWidget {...rest} />
    </View>
    <View style={styles.pointer} />
  </View>
);

/**
 * The pointer is a square of 15 in the colour of the card. It is moved up by 8, about half its
 * height, and turned by 45 degrees, so that a corner sticks out below the card. The bubble is
 * placed absolutely and takes no room in the layout, and its `zIndex` lifts it over its siblings.
 */
const styles = StyleSheet.create(({ legacy: { colors }, spacing }) => ({
  panel: { gap: spacing.xs, minHeight: 180, minWidth: 190 },
  bars: { alignItems: 'center', flexDirection: 'row', gap: spacing['2xs'] },
  bar: { height: 2, width: 20 },
  divider: { backgroundColor: colors.componentBackground, height: 1 },
  rule: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  bubble: { alignItems: 'center', position: 'absolute', zIndex: 100 },
  card: { backgroundColor: colors.infoBackground, borderRadius: radius.rd8, padding: spacing.md },
  pointer: {
    backgroundColor: colors.infoBackground,
    height: 15,
    top: -8,
    transform: [{ rotate: '45deg' }],
    width: 15,
  },
}));
