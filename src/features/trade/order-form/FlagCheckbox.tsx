/*
 * Puts a checkbox beside a label that opens a sheet with its explanation. It keeps no state: the
 * box shows `checked`, and a press only calls `onToggle`, so the caller has to change the flag
 * itself.
 */
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Flex } from '@/design-system/layout/Flex';
import { Checkbox } from '@/design-system/selection/Checkbox';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';

const SHEET_HEIGHT = 200;

interface FlagCheckboxProps {
  label: string;
  explanation: string;
  checked: boolean;
  onToggle: () => void;
  /**
   * The box carries this id and the label the same with `-tooltip` added: 'flag' gives
   * 'flag-tooltip'.
   */
  testID: string;
}

/** A flag of the order: the box sets it, the label explains it. */
export function FlagCheckbox({ label, explanation, checked, onToggle, testID }: FlagCheckboxProps) {
  return (
    <Flex alignItems="center" flexGap="xs3">
      <Checkbox
        useTick
        accessibilityLabel={label}
        checked={checked}
        color="secondary"
        hitSlop={10}
        onPress={onToggle}
        testID={testID}
      />
      <BottomSheetTooltip
        contentText={explanation}
        contentTitle={label}
        sheetHeight={SHEET_HEIGHT}
        testID={`${testID}-tooltip`}
        titleTextContainerStyle={commonStyles.alignSelfCenter}
        titleText={label}
      />
    </Flex>
  );
}
