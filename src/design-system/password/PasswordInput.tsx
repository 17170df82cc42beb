/*
 * Makes a password field of the material text field, with a button that shows or hides the text.
 * Whether the text is shown is state of this component, while the text itself belongs to the
 * caller. The caller's props are spread between two groups: they replace the defaults before them,
 * such as the placeholder, but not the masking, the length limit or the accessory after them.
 */
import { type ReactElement, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native-unistyles';
import { ToggleIconButton } from '../buttons/ToggleIconButton';
import { EyeIcon } from '../icons/EyeIcon';
import { EyeSlashedIcon } from '../icons/EyeSlashedIcon';
import { TextInputMaterial, type TextInputMaterialProps } from '../inputs/TextInputMaterial';

/**
 * In characters. Callers cannot change it, as `maxLength` is left out of the props.
 */
const LONGEST = 50;
const ICON_SLOP = 10;

interface PasswordInputProps
  extends Omit<TextInputMaterialProps, 'accessoryRight' | 'isSecure' | 'maxLength'> {
  /** Stands beside the button that shows the password. */
  mark?: ReactElement;
  /**
   * Puts the mark after the button instead of before it.
   */
  isMarkLast?: boolean;
}

/** A field whose text is hidden until the user wants to see it. */
export function PasswordInput({ mark, isMarkLast, value, ...rest }: PasswordInputProps) {
  const { t } = useTranslation();
  // Lives as long as the field is mounted, so a newly mounted field starts hidden.
  const [isShown, setIsShown] = useState(false);
  return (
    <TextInputMaterial
      autoCapitalize="none"
      block
      placeholder={t('authentication:password')}
      textStyle={styles.text}
      {...rest}
      accessoryRight={
        <>
          {!isMarkLast && mark}
          <ToggleIconButton
            accessibilityLabel={t(isShown ? 'common:hide' : 'common:show')}
            hide={!value}
            hitSlop={ICON_SLOP}
            iconDefault={<EyeSlashedIcon />}
            iconToggled={<EyeIcon />}
            isToggled={isShown}
            onToggle={() => setIsShown(!isShown)}
            testID="show-password"
          />
          {isMarkLast && mark}
        </>
      }
      isSecure={!isShown}
      maxLength={LONGEST}
      value={value}
    />
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  // Long texts end before the icons.
  text: { paddingRight: spacing.sm },
}));
