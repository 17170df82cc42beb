/*
 * Shows the chosen order type in a box that opens a sheet with the types on offer. One sorted list
 * supplies both the label of the box and the buttons of the sheet, and it depends on whether the
 * selected contract is an option. The caller holds the chosen type; only the open state of the
 * sheet is kept here.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { isOptions } from '@/calculations/products/instruments';
import type { PlaceOrderType } from '@/config/constants/trading';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { Button } from '@/design-system/buttons/Button';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Stack } from '@/design-system/layout/Stack';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { orderTypes } from '../tradeOptions';
import { SelectBox } from './SelectBox';

interface OrderTypeSelectProps {
  orderType: PlaceOrderType;
  setOrderType: (orderType: PlaceOrderType) => void;
}

export function OrderTypeSelect({ orderType, setOrderType }: OrderTypeSelectProps) {
  const { t } = useTranslation();
  // The sheet is mounted only while this is true, so closing removes it together with its own
  // state.
  const [isOpen, setIsOpen] = useState(false);
  // Selects a boolean, so going from one kind of option to another does not redraw the component.
  const isOptionsContract = useTradeStore(({ contractType }) => isOptions(contractType));
  // The lowest `order` comes first. A chosen type that is not in this list leaves the box without
  // a label.
  const types = orderTypes(t, isOptionsContract).sort((a, b) => a.order - b.order);

  function select(key: PlaceOrderType) {
    setOrderType(key);
    setIsOpen(false);
  }

  return (
    <>
      <SelectBox
        label={types.find(({ key }) => key === orderType)?.label}
        name={t('trade:orderType.title')}
        onPress={() => setIsOpen(true)}
      />
      {isOpen && (
        <BottomSheet
          isOpen
          useScrollableBody
          headerTitle={t('trade:orderType.title')}
          onClose={() => setIsOpen(false)}
          sliderMaxHeight={SCREEN_HEIGHT * (isOptionsContract ? 0.34 : 0.48)}
        >
          <Stack align="center" gap="md1">
            {types.map(({ key, label }) => (
              <Button
                key={key}
                block
                hitSlop={4}
                onPress={() => select(key)}
                testID={key}
                title={label}
                titleProps={{ color: key === orderType ? 'textPrimary' : 'textSecondary' }}
                style={commonStyles.aiCenter}
                variant="text"
              />
            ))}
          </Stack>
        </BottomSheet>
      )}
    </>
  );
}
