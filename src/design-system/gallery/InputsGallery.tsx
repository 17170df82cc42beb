/*
 * Shows the text inputs in their looks and lets most of them be typed into. Two tables describe
 * the simple samples as partial props; the password field and the input inside a sheet are written
 * out, because they need state of their own. All inputs keep their text in one record, reached
 * through fieldOf, which gives each a separate id.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { Button } from '../buttons/Button';
import { ToggleIconButton } from '../buttons/ToggleIconButton';
import { EyeIcon } from '../icons/EyeIcon';
import { EyeSlashedIcon } from '../icons/EyeSlashedIcon';
import { SearchLineIcon } from '../icons/SearchLineIcon';
import { TextInputBasic, type TextInputBasicProps } from '../inputs/TextInputBasic';
import { TextInputMaterial, type TextInputMaterialProps } from '../inputs/TextInputMaterial';
import { BottomSheetV2 } from '../sheets/BottomSheetV2';
import { SmR } from '../text/Text';
import { Sample } from './Sample';

/**
 * The key becomes part of the sample's name and of the field's id, so 'decimal' yields the testID
 * 'basic-decimal'. An entry with a value is pinned to it, since these props are spread after those
 * of fieldOf.
 */
const BASIC: Record<string, Partial<TextInputBasicProps>> = {
  decimal: {
    accessoryRight: <SmR color="main.text.secondary">USD</SmR>,
    borderColor: 'primary',
    borderOnFocus: true,
    inputNumberType: 'decimal',
    placeholder: 'Limit Price',
  },
  small: { accessoryLeft: <SearchLineIcon />, inputHeight: 'sm', placeholder: 'Quantity' },
  error: { borderColor: 'error', placeholder: 'Stop Price', value: '0.00' },
  disabled: { disabled: true, placeholder: 'Trail Amount', value: '12.50' },
};

/**
 * May reuse keys of BASIC such as 'error', because the ids get the prefix 'material-' and the two
 * lists are mapped separately.
 */
const MATERIAL: Record<string, Partial<TextInputMaterialProps>> = {
  email: { borderColor: 'primary', borderOnFocus: true, placeholder: 'Email' },
  focused: {
    borderColor: 'primary',
    borderOnFocus: true,
    isFocusedOnMount: true,
    placeholder: 'Referral Code',
  },
  error: { borderColor: 'error', placeholder: 'Email', value: 'trader@' },
  disabled: { disabled: true, placeholder: 'Email', value: 'trader@example.com' },
};

export function InputsGallery() {
  const { theme } = useUnistyles();
  // Starts empty, so a field has the value undefined until its first change. Only edited fields
  // get an entry.
  const [texts, setTexts] = useState<Record<string, string>>({});
  const [isShown, setIsShown] = useState(false);
  // Builds the props that tie an input to its entry in texts. Typing 'ab' into 'sheet' stores {
  // sheet: 'ab' } beside the other entries, which the spread carries over; without it, each
  // keystroke would clear the other fields.
  const fieldOf = (id: string) => ({
    onChangeText: (text: string) => setTexts({ ...texts, [id]: text }),
    testID: id,
    value: texts[id],
  });
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Kept in a constant because it is needed twice: spread into the input, and read to hide the eye
  // button while the field is undefined or empty.
  const password = fieldOf('password');
  return (
    <View style={{ gap: theme.spacing.md }}>
      {Object.entries(BASIC).map(([name, props]) => (
        <Sample key={name} name={`TextInputBasic, ${name}`}>
          <TextInputBasic {...fieldOf(`basic-${name}`)} {...props} />
        </Sample>
      ))}
      {Object.entries(MATERIAL).map(([name, props]) => (
        <Sample key={name} name={`TextInputMaterial, ${name}`}>
          <TextInputMaterial {...fieldOf(`material-${name}`)} {...props} />
        </Sample>
      ))}
      <Sample name="TextInputMaterial, password">
        <TextInputMaterial
          {...password}
          accessoryRight={
            <ToggleIconButton
              hide={!password.value}
              iconDefault={<EyeSlashedIcon />}
              iconToggled={<EyeIcon />}
              isToggled={isShown}
              onToggle={() => setIsShown(!isShown)}
              testID="show-password"
            />
          }
          isSecure={!isShown}
          placeholder="Password"
        />
      </Sample>
      <Sample name="TextInputBasic in a sheet">
        <Button
          block
          onPress={() => setIsSheetOpen(true)}
          testID="open-input-sheet"
          title="Adjust margin"
        />
        <BottomSheetV2 isOpen={isSheetOpen} onClose={() => setIsSheetOpen(false)}>
          <BottomSheetV2.Header onClose={() => setIsSheetOpen(false)} title="Adjust margin" />
          <BottomSheetV2.Body>
            <TextInputBasic
              {...fieldOf('sheet')}
              bottomSheetTextEnabled
              inputNumberType="decimal"
              placeholder="Margin"
              setForceValue
            />
          </BottomSheetV2.Body>
        </BottomSheetV2>
      </Sample>
    </View>
  );
}
