/*
 * Lets the user pick the price that a stop order watches, through a closed box that opens a bottom
 * sheet of choices. The chosen method belongs to the caller and comes back as a prop after
 * setStopTriggerType; the component itself remembers only whether the sheet is open. Both the box
 * and the sheet read the same list of methods, so a label cannot differ between them.
 */
import { useState } from 'react';
import type { StopTriggerMethod } from '@/config/constants/trading';
import { Button } from '@/design-system/buttons/Button';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Stack } from '@/design-system/layout/Stack';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { stopTriggerMethods } from '../tradeOptions';
import { tradingSectionStyles } from '../tradingSectionStyles';
import { SelectBox } from './SelectBox';

const TITLE = 'Price Type';
const SHEET_HEIGHT = 280;

interface PriceTypeSelectProps {
  stopTriggerType: StopTriggerMethod;
  setStopTriggerType: (method: StopTriggerMethod) => void;
}

/** Which price triggers the order. */
export function PriceTypeSelect({ stopTriggerType, setStopTriggerType }: PriceTypeSelectProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The box finds its label here by key. A method that is not in the list gives undefined, and
  // SelectBox then announces its name alone.
  const methods = stopTriggerMethods();

  function select(method: StopTriggerMethod) {
    setStopTriggerType(method);
    setIsOpen(false);
  }

  return (
    <>
      <SelectBox
        label={methods.find(({ key }) => key === stopTriggerType)?.label}
        name={TITLE}
        onPress={() => setIsOpen(true)}
        style={tradingSectionStyles.stopTriggerDropdown}
        testID="setStopTriggerType/button"
      />
      <BottomSheet
        useScrollableBody
        headerTitle={TITLE}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        sliderMaxHeight={SHEET_HEIGHT}
      >
        <Stack align="center" gap="md2">
          {methods.map(({ key, label }) => (
            <Button
              key={key}
              block
              onPress={() => select(key)}
              testID={key}
              title={label}
              titleProps={{ color: key === stopTriggerType ? 'textPrimary' : 'textSecondary' }}
              style={commonStyles.aiCenter}
              variant="text"
            />
          ))}
        </Stack>
      </BottomSheet>
    </>
  );
}
