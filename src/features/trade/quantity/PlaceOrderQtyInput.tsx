import { useEffect } from 'react';
import { shallow } from 'zustand/shallow';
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
  handleResetError: () => void;
}

/** How much to buy or sell: typed in one of several units. */
export function PlaceOrderQtyInput({ error, handleResetError }: PlaceOrderQtyInputProps) {
  const options = useQuantityDropDownOptions();
  const { quantity, quantityCurrency } = options;
  const trackQuantity = useTrackMixPanelEvent(MixPanelEventNames.QUANTITY_ENTERED);
  const isInContracts = quantityCurrency === CONTRACTS;
  const hint = useQuantityHint(quantityCurrency);

  const [limitPrice, orderType] = usePlaceOrderContext(
    (form) => [form.limit_price, form.order_type] as const,
    shallow,
  );
  const { repriceSpotSize } = options;
  // biome-ignore lint/correctness/useExhaustiveDependencies: both decide the price of the order
  useEffect(repriceSpotSize, [limitPrice, orderType, repriceSpotSize]);

  return (
    <>
      <TextInputBasic
        accessoryRight={
          quantityCurrency ? (
            <QtyCurrencySelect
              activeQtyCurrency={quantityCurrency}
              currencyOptions={options.currencyOptions}
              handleQtyCurrencyChange={options.handleQtyCurrencyChange}
            />
          ) : undefined
        }
        // It also chooses the keyboard: an input mode would take the decimal point off it.
        inputNumberType={isInContracts ? 'integer' : 'decimal'}
        onBlur={() => trackQuantity({ source: 'manual' })}
        onChangeText={(text) => options.handleQtyInputChange(text)}
        onFocus={handleResetError}
        placeholder="Qty"
        // The slider leaves a 0 behind, which the first digit replaces.
        selectTextOnFocus={numberOf(quantity) === 0}
        testID="qty-input"
        value={quantity}
      />
      {error ? (
        <FormMessage message={error} messageType="error" />
      ) : (
        <LegacyText color="subText" style={gutters.xs2TMargin} variant="b4Regular">
          {hint}
        </LegacyText>
      )}
      <SizeSlider
        handlePercentageChange={options.handlePercentageChange}
        share={options.qtyRange}
      />
    </>
  );
}
PlaceOrderQtyInput.displayName = 'PlaceOrderQtyInput';

/** The size in contracts, or what they are worth where the field shows contracts. */
function useQuantityHint(quantityCurrency: string | undefined): string {
  const { isAuthenticated } = useAuthToken();
  const productId = useTradeStore((state) => state.productId);
  const contractType = useTradeStore((state) => state.contractType);
  const { getContractCurrencyById, getContractValueById } = useProductsSelector();
  const size = usePlaceOrderContext((form) => numberOf(form.size));
  if (!isAuthenticated || size === 0) return '';
  return calculateQuantityHint({
    contractCurrency: getContractCurrencyById(productId),
    contractValue: numberOf(getContractValueById(productId)),
    isSpotContractType: isSpot(contractType),
    quantityCurrency,
    size,
  });
}
