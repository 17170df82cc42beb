/*
 * Joins the password field and the text with its grade. The password belongs to the caller: a
 * change goes out through `onPasswordChange` and comes back as `password`, for which the hook
 * returns the checks and the score. These decide on the tick in the field and on the grade below
 * it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { AcceptedMark } from './AcceptedMark';
import { PasswordInput } from './PasswordInput';
import { PasswordStrengthWidget } from './PasswordStrengthWidget';
import { usePasswordStrengthCheck } from './usePasswordStrengthCheck';

interface PasswordWithValidationProps {
  password: string;
  onPasswordChange: (password: string) => void;
  /** Lets the field clear the error of its caller. */
  setPasswordError: (text: string) => void;
  /**
   * Colours the border and brings up the grade. The text of the error is not drawn here.
   */
  isError?: boolean;
}

/** Where users choose a password, with its grade below. */
export function PasswordWithValidation({
  password,
  onPasswordChange,
  setPasswordError,
  isError = false,
}: PasswordWithValidationProps) {
  const { theme } = useUnistyles();
  const { checkList, errorObject } = usePasswordStrengthCheck(password, theme);
  // Is never set back to false, so the grade stays when the field loses focus or the error goes
  // away.
  const [isPressed, setIsPressed] = useState(false);
  // An error may arrive before the field has ever had focus, and the grade has to appear then too.
  useEffect(() => {
    if (isError) setIsPressed(true);
  }, [isError]);

  // The tick needs both the minimum length and a score of at least 1, so a long password that
  // scores 0 gets none. Leaving the field clears the caller's error, but not while the field is
  // empty.
  return (
    <View>
      <PasswordInput
        autoComplete="new-password"
        borderColor={isError ? 'error' : undefined}
        mark={
          checkList.minimumChars && errorObject.passwordScore >= 1 ? <AcceptedMark /> : undefined
        }
        onBlur={() => password && setPasswordError('')}
        onChangeText={onPasswordChange}
        onFocus={() => setIsPressed(true)}
        testID="password-input"
        value={password}
      />
      {isPressed && (
        <PasswordStrengthWidget
          password={password}
          passwordStrengthScore={errorObject.passwordScore}
        />
      )}
    </View>
  );
}
PasswordWithValidation.displayName = 'PasswordWithValidation';
