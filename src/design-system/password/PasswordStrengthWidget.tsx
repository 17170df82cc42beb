/*
 * Draws one text: a coloured grade followed by general advice, or the caller's error in place of
 * both. The length is looked at first. A password that is too short gets the level of -1, whatever
 * score or error comes with it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '../layout/testProps';
import { SmB, SmR } from '../text/Text';
import type { ThemeColorPath } from '../theme/colorTree';
import type { PasswordScore } from './gradePassword';

/**
 * The same bound as the rule `minimumChars` in `gradePassword`; the two have to change together.
 */
const SHORTEST = 6;

/**
 * Each score leads to the last part of a translation key and to a theme colour. The `Record` type
 * makes the compiler ask for an entry for every score.
 */
const LEVELS: Record<PasswordScore, readonly [textKey: string, color: ThemeColorPath]> = {
  [-1]: ['error', 'negative.text.primary'],
  0: ['weak', 'negative.text.primary'],
  1: ['average', 'warning.text.primary'],
  2: ['good', 'positive.text.primary'],
  3: ['strong', 'positive.text.primary'],
};

interface PasswordStrengthWidgetProps {
  passwordStrengthScore?: PasswordScore;
  password: string;
  /** In place of the grade. */
  error?: string;
}

/** The grade of a password and what makes a good one, in one text. */
export function PasswordStrengthWidget({
  passwordStrengthScore = -1,
  password,
  error,
}: PasswordStrengthWidgetProps) {
  const { t } = useTranslation();
  // `abcde` scores 0 but is shown with the text for `error` instead of `weak`, as it has only five
  // characters.
  const isShort = password.length < SHORTEST;
  const [textKey, color] = LEVELS[isShort ? -1 : passwordStrengthScore];
  if (error && !isShort) {
    return (
      <SmB color="negative.text.primary" style={styles.text} {...TEST_PROPS}>
        {error}
      </SmB>
    );
  }
  return (
    <SmR style={styles.text} {...TEST_PROPS}>
      <SmB color={color}>{t(`authentication:passwordStrength.${textKey}`)}</SmB>
      {` • ${t('authentication:passwordStrengthText')}`}
    </SmR>
  );
}

const TEST_PROPS = testProps('password-strength-widget');
const styles = StyleSheet.create(({ spacing }) => ({ text: { marginTop: spacing['2xs'] } }));
