/*
 * Lays out the quantity field, the line below it and the size slider. `useQuantityDropDownOptions`
 * supplies the current unit and the handlers, which go down to the parts as props, while the
 * values come from the order form through narrow selectors. The line below the field holds either
 * the error or the hint, never both. The unit steers the keyboard, the hint and the select inside
 * the field.
 */
import type { ReactElement } from 'react';
import { numberOf } from '@/calculations/numeric';
import { CONTRACTS, calculateQuantityHint } from '@/calculations/orders/quantityCurrency';
import { isSpot } from '@/calculations/products/instruments';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { TextInputBasic } from '@/design-system/inputs/TextInputBasic';
import { gutters } from '@/design-system/layout/gutters';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { LegacyText } from '@/design-system/text/LegacyText';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { QtyCurrencySelect } from './QtyCurrencySelect';
import { SizeSlider } from './SizeSlider';
import { useQuantityDropDownOptions } from './useQuantityDropDownOptions';

interface PlaceOrderQtyInputProps {
  /** Empty when the quantity is fine. */
  error: string;
  /**
   * Called when the field gains focus, so the caller can drop the error before the user types a
   * correction.
   */
  handleResetError: () => void;
}

/**
 * How much to buy or sell: typed in one of several units. Each part follows the form by itself, so that
 * a typed digit draws no more than what shows it.
 */
export function PlaceOrderQtyInput({ error, handleResetError }: PlaceOrderQtyInputProps) {
  // `quantityCurrency` may be undefined. The field then has no unit select and takes decimals, as
  // only an exact match with `CONTRACTS` asks for whole numbers.
  const {
    currencyOptions,
    handlePercentageChange,
    handleQtyCurrencyChange,
    handleQtyInputChange,
    quantityCurrency,
  } = useQuantityDropDownOptions();
  return (
    <>
      <QuantityField
        accessory={
          quantityCurrency ? (
            <QtyCurrencySelect
              activeQtyCurrency={quantityCurrency}
              currencyOptions={currencyOptions}
              handleQtyCurrencyChange={handleQtyCurrencyChange}
            />
          ) : undefined
        }
        isInContracts={quantityCurrency === CONTRACTS}
        onChangeText={handleQtyInputChange}
        onFocus={handleResetError}
      />
      {error ? (
        <FormMessage message={error} messageType="error" />
      ) : (
        <QuantityHint quantityCurrency={quantityCurrency} />
      )}
      <SizeSlider handlePercentageChange={handlePercentageChange} />
    </>
  );
}
PlaceOrderQtyInput.displayName = 'PlaceOrderQtyInput';

interface QuantityFieldProps {
  /**
   * Undefined while no unit is known, which leaves the right side of the field empty.
   */
  accessory: ReactElement | undefined;
  /**
   * Contracts are counted in whole numbers; the other units need a decimal point.
   */
  isInContracts: boolean;
  onChangeText: (text: string) => void;
  onFocus: () => void;
}

function QuantityField({ accessory, isInContracts, onChangeText, onFocus }: QuantityFieldProps) {
  // The text shown is the form's own and no copy is kept here, so a change made elsewhere in the
  // form, as by the slider, appears in the field too.
  const quantity = usePlaceOrderContext((form) => form.quantity);
  // Reported on blur, once typing is over, rather than for each digit.
  const trackQuantity = useTrackMixPanelEvent(MixPanelEventNames.QUANTITY_ENTERED);
  return (
    <TextInputBasic
      accessoryRight={accessory}
      // It also chooses the keyboard: an input mode would take the decimal point off it.
      inputNumberType={isInContracts ? 'integer' : 'decimal'}
      onBlur={() => trackQuantity({ source: 'manual' })}
      onChangeText={(text) => onChangeText(text)}
      onFocus={onFocus}
      placeholder="Qty"
      // The slider leaves a 0 behind, which the first digit replaces.
      selectTextOnFocus={numberOf(quantity) === 0}
      testID="qty-input"
      value={quantity}
    />
  );
}

/** The size in contracts, or what they are worth where the field shows contracts. */
function QuantityHint({ quantityCurrency }: { quantityCurrency: string | undefined }) {
  // Without a login the hint stays empty, whatever the size.
  const { isAuthenticated } = useAuthToken();
  const productId = useTradeStore((state) => state.productId);
  const contractType = useTradeStore((state) => state.contractType);
  // Both look-ups go by the selected product, so the hint follows a change of contract even when
  // the size stays the same.
  const { getContractCurrencyById, getContractValueById } = useProductsSelector();
  // This is the form's `size` and not the typed `quantity`, which may be in another unit.
  // Converting inside the selector yields a plain number, so two spellings of the same number
  // count as no change.
  const size = usePlaceOrderContext((form) => numberOf(form.size));
  // A size of 0 gives no hint, so an untouched form does not show a worthless amount.
  const hint =
    isAuthenticated && size !== 0
      ? calculateQuantityHint({
          contractCurrency: getContractCurrencyById(productId),
          contractValue: numberOf(getContractValueById(productId)),
          isSpotContractType: isSpot(contractType),
          quantityCurrency,
          size,
        })
      : '';
  return (
    <LegacyText color="subText" style={gutters.xs2TMargin} variant="b4Regular">
      {hint}
    </LegacyText>
  );
}
