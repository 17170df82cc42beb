/*
 * Shows the active unit as a small button and offers the others in a bottom sheet. A choice goes
 * to `handleQtyCurrencyChange`, closes the sheet and, on a spot contract, may flip the form's
 * `isQuoteAsset`. That flag lives in the order form, whereas the open state is local. For
 * contracts other than spot an effect holds the flag at false.
 */
import { memo, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { isSpot } from '@/calculations/products/instruments';
import { scaleSize } from '@/config/layout/scaleSize';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { Button } from '@/design-system/buttons/Button';
import { CaretDownIcon } from '@/design-system/icons/CaretDownIcon';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Stack } from '@/design-system/layout/Stack';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { tradingSectionStyles } from '../tradingSectionStyles';

/** All units show at once. On a low screen the scaled height would hide the last, with nothing to tell of it. */
const SHEET_HEIGHT = Math.max(200, scaleSize(200, 'height'));

interface QtyCurrencySelectProps {
  /**
   * Each unit serves as key and test ID, so the list must not hold duplicates. A new array on
   * every render of the parent would undo the `memo` below.
   */
  currencyOptions: readonly string[];
  activeQtyCurrency: string;
  handleQtyCurrencyChange: (unit: string) => void;
}

/** The unit of the quantity, inside its field. */
export const QtyCurrencySelect = memo(function QtyCurrencySelect({
  currencyOptions,
  activeQtyCurrency,
  handleQtyCurrencyChange,
}: QtyCurrencySelectProps) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // The selector returns a boolean, so a switch between two contracts that are both not spot
  // causes no new render from here.
  const isSpotContract = useTradeStore(({ contractType }) => isSpot(contractType));
  const isQuoteAsset = usePlaceOrderContext((form) => form.isQuoteAsset);
  const setIsQuoteAsset = usePlaceOrderContext((form) => form.setIsQuoteAsset);

  // Clears the flag that a spot contract may have left behind; otherwise it would stay set after a
  // switch to, say, a future.
  useEffect(() => {
    if (!isSpotContract) setIsQuoteAsset(false);
  }, [isSpotContract, setIsQuoteAsset]);

  // Also runs for the unit that is already active: the handler is called and the sheet closes, but
  // the flag stays.
  function select(unit: string) {
    handleQtyCurrencyChange(unit);
    setIsOpen(false);
    // The flag is flipped, not derived from the unit, which relies on spot having two units. With
    // BTC active and the flag false, choosing USDT makes it true; choosing USDT again leaves it
    // true, and going back to BTC makes it false.
    if (isSpotContract && unit !== activeQtyCurrency) setIsQuoteAsset(!isQuoteAsset);
  }

  // The sheet is mounted only while open, so `isOpen` on it is constant and closing means taking
  // it away.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={() => setIsOpen(true)}
        style={[commonStyles.flexRowCenter, tradingSectionStyles.qtyCurrencyDropdown]}
        testID="select-qty-currency"
      >
        <LegacyText color="textPrimary" variant="b3Regular">
          {activeQtyCurrency}
        </LegacyText>
        <CaretDownIcon size="sm" style={{ transform: [{ translateX: 2 }] }} />
      </Pressable>
      {isOpen && (
        <BottomSheet
          isOpen
          useScrollableBody
          headerTitle={t('trade:selectQtyCurrency')}
          onClose={() => setIsOpen(false)}
          sliderMaxHeight={SHEET_HEIGHT}
          titleProps={{ truncate: true }}
        >
          <Stack align="center" gap="md2">
            {currencyOptions.map((unit) => (
              <Button
                key={unit}
                hitSlop={10}
                onPress={() => select(unit)}
                testID={`qty-currency-${unit}`}
                title={unit}
                titleProps={{ color: unit === activeQtyCurrency ? 'textPrimary' : 'textSecondary' }}
                variant="text"
              />
            ))}
          </Stack>
        </BottomSheet>
      )}
    </>
  );
});
QtyCurrencySelect.displayName = 'QtyCurrencySelect';
