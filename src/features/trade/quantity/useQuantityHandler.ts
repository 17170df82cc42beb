import { getFormattedInputValue } from '@/calculations/format/inputRules';
import {
  calculatePercentageContribution,
  calculatePercentageOfTotal,
} from '@/calculations/format/numberMath';
import { cropAfterDecimals } from '@/calculations/format/precision';
import { useDebounceFn } from '@/calculations/hooks/useDebounceFn';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { numberOf } from '@/calculations/numeric';
import { CONTRACTS } from '@/calculations/orders/quantityCurrency';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import { readOrderPrice } from './readOrderPrice';
import { convertQuantityToSize, convertSizeToQuantity, type SizeTerms } from './sizeConversion';
import { useCalculateMaxQuantity } from './useCalculateMaxQuantity';

const TRACKING_DELAY_MS = 1000;

/**
 * Turns every way of entering a size into the form's size, its quantity in the chosen unit and its
 * share of the largest order. The functions never change and read form and prices when they are called.
 */
export function useQuantityHandler() {
  const form = usePlaceOrderStore();
  const productId = useTradeStore((state) => state.productId) ?? 0;
  const product = useProductSymbolPrecisionCurrencySelector(productId);
  const { getContractValueById } = useProductsSelector();
  const calculateMaxQuantity = useCalculateMaxQuantity(productId);
  const { run: handleTrackQuantityEntered } = useDebounceFn(
    useTrackMixPanelEvent(MixPanelEventNames.QUANTITY_ENTERED),
    TRACKING_DELAY_MS,
  );

  const readTerms = (): SizeTerms => ({
    contractValue: getContractValueById(productId),
    price: readOrderPrice(productId, product, form.getState()),
    product,
  });

  function typeQuantity(text: string) {
    const { quantityCurrency, setSize } = form.getState();
    const typed = getFormattedInputValue(text);
    const size = convertQuantityToSize(readTerms(), quantityCurrency, typed);
    const quantity = quantityCurrency === CONTRACTS && typed !== '' ? size : typed;
    setSize(size, quantity, calculatePercentageContribution(size, calculateMaxQuantity()), true);
  }

  /** Money is worth another size at another price, and a size another amount of money. */
  function showSize(size: string) {
    const { quantityCurrency, quantityPercentage, setSize } = form.getState();
    const quantity = convertSizeToQuantity(readTerms(), quantityCurrency, numberOf(size));
    setSize(size, quantity, quantityPercentage);
  }

  /** Every source but "manual" hands over a size as it is to be sent. */
  const handleQtyInputChange = useMemoizedFn((text: string, source = 'manual') => {
    if (source === 'manual') {
      typeQuantity(text);
      return;
    }
    showSize(text);
    handleTrackQuantityEntered({ source });
  });

  const handlePercentageChange = useMemoizedFn((percent: number) => {
    const { quantityCurrency, setSize } = form.getState();
    const share = calculatePercentageOfTotal(percent, calculateMaxQuantity());
    const size = Number.isFinite(share) && share > 0 ? cropAfterDecimals(share, 0) : '0';
    setSize(size, convertSizeToQuantity(readTerms(), quantityCurrency, Number(size)), percent);
    handleTrackQuantityEntered({ source: 'slider' });
  });

  /** The size stays; the field shows it in the new unit. */
  const changeUnit = useMemoizedFn((unit: string) => {
    const { quantity, setQuantityCurrency, size } = form.getState();
    setQuantityCurrency(unit);
    if (quantity !== '') showSize(size);
  });

  /** What was typed before the unit was known means that many of it; a size from the book stays. */
  const adoptUnit = useMemoizedFn((unit: string) => {
    const { quantity, setQuantityCurrency, size } = form.getState();
    setQuantityCurrency(unit);
    if (quantity !== '') typeQuantity(quantity);
    else if (numberOf(size) > 0) showSize(size);
  });

  /** At another price. What the user has entered stays, the other half of the amount follows. */
  const repriceAmount = useMemoizedFn(() => {
    const { isQuantityTyped, quantity, size } = form.getState();
    if (quantity === '') return;
    if (isQuantityTyped) typeQuantity(quantity);
    else showSize(size);
  });

  /** Without a price the field says 0 of the other currency, whatever the size is. */
  const isAmountUnknown = useMemoizedFn(() => {
    const { quantity, size } = form.getState();
    const saysNothing = quantity !== '' && numberOf(quantity) === 0 && numberOf(size) > 0;
    return saysNothing && readTerms().price === 0;
  });

  return {
    adoptUnit,
    changeUnit,
    handlePercentageChange,
    handleQtyInputChange,
    isAmountUnknown,
    product,
    repriceAmount,
  };
}
