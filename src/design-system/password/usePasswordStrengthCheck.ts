/*
 * Grades the typed password and turns the score into what a field can draw: the check list as it
 * was graded, a message, its colour and the score itself. The result stays the same object until
 * the password or the theme's colours change.
 */
import { useMemo } from 'react';
import { tFunc } from '@/config/texts/i18n';
import type { AppTheme } from '../theme/themes';
import { gradePassword, type PasswordScore } from './gradePassword';

const TEXTS: Record<PasswordScore, string> = {
  [-1]: '',
  0: 'authentication:passwordStatus.weak',
  1: 'authentication:passwordStatus.average',
  2: 'authentication:passwordStatus.couldBeStrong',
  3: 'authentication:passwordStatus.strong',
};

/** How good a password is, while it is typed. Nothing is refused for it. */
export function usePasswordStrengthCheck(password: string, { colors }: AppTheme) {
  return useMemo(() => {
    const { checkList, passwordScore } = gradePassword(password);
    const colorOf: Record<PasswordScore, string> = {
      [-1]: colors.main.text.tertiary,
      0: colors.negative.text.primary,
      1: colors.warning.text.primary,
      2: colors.positive.text.primary,
      3: colors.positive.text.primary,
    };
    // A score of -1 has an empty text key, so `&&` stops there and nothing is looked up.
    const errorObject = {
      errorMessage: TEXTS[passwordScore] && tFunc(TEXTS[passwordScore]),
      errorMessageColor: colorOf[passwordScore],
      passwordScore,
    };
    return { checkList, errorObject };
  }, [password, colors]);
}
