import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CaretDownIcon } from '@/design-system/icons/CaretDownIcon';
import { textFieldStyles } from '@/design-system/inputs/textFieldStyles';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { LegacyText } from '@/design-system/text/LegacyText';
import { tradingSectionStyles } from '../tradingSectionStyles';

interface SelectBoxProps {
  /** The present choice. */
  label: string | undefined;
  /** What is being chosen, for screen readers. */
  name: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The closed state of a choice. It looks like the text fields beside it. */
export function SelectBox({ label, name, onPress, style, testID }: SelectBoxProps) {
  return (
    <Pressable
      accessibilityLabel={label ? `${name}, ${label}` : name}
      accessibilityRole="button"
      onPress={onPress}
      style={[
        textFieldStyles.basicInputContainer,
        textFieldStyles.containerHeightMd,
        tradingSectionStyles.orderTypeDropdown,
        style,
      ]}
      testID={testID}
    >
      <LegacyText
        truncate
        color="textPrimary"
        style={[commonStyles.flexShrink1, styles.label]}
        variant="b3Regular"
      >
        {label}
      </LegacyText>
      <CaretDownIcon size="sm" style={{ transform: [{ translateX: 2 }] }} />
    </Pressable>
  );
}

// In line with what is typed into the fields below.
const styles = StyleSheet.create({ label: { paddingLeft: 4 } });
