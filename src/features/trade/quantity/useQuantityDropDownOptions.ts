import { useEffect } from 'react';
import { shallow } from 'zustand/shallow';
import { ensureValidNumber } from '@/calculations/format/numberMath';
import { getDefaultQtyCurrency } from '@/calculations/orders/quantityCurrency';
import { isSpot } from '@/calculations/products/instruments';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useUserPreferencesMutation } from '@/data/api/profile/profileWrites';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useProfileQuery } from '@/data/api/profile/useProfileQuery';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { toastCards } from '@/design-system/toasts/useToast';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import {
  type ProductCurrencies,
  quantityCurrencies,
  quantityUnits,
  withPreferredUnit,
} from './quantityUnits';
import { useQuantityHandler } from './useQuantityHandler';

/** The quantity field: what it shows, in which unit, and what happens when either is changed. */
export function useQuantityDropDownOptions() {
  const { changeUnit, handlePercentageChange, handleQtyInputChange, product, repriceSpotSize } =
    useQuantityHandler();
  const { isLoading, setQuantityCurrencyInPreferences } = useStoredUnit(product);
  const [quantity, quantityCurrency, quantityPercentage] = usePlaceOrderContext(
    (form) => [form.quantity, form.quantityCurrency, form.quantityPercentage] as const,
    shallow,
  );
  useDefaultUnit(product);

  function handleQtyCurrencyChange(unit: string) {
    if (!unit) return;
    changeUnit(unit);
    setQuantityCurrencyInPreferences(unit);
  }

  return {
    currencyOptions: quantityUnits(product),
    handlePercentageChange,
    handleQtyCurrencyChange,
    handleQtyInputChange,
    isLoading,
    product,
    qtyRange: ensureValidNumber(quantityPercentage),
    quantity,
    quantityCurrency,
    repriceSpotSize,
    setQuantityCurrencyInPreferences,
  };
}

/** Chooses a unit where there is none yet. That of a spot order follows `isQuoteAsset`. */
function useDefaultUnit(product: ProductCurrencies) {
  const { quantityDropdownPreferenceSelector } = useCombinedProfileSelector();
  const [unit, isQuoteAsset, setQuantityCurrency] = usePlaceOrderContext(
    (form) => [form.quantityCurrency, form.isQuoteAsset, form.setQuantityCurrency] as const,
    shallow,
  );
  const defaultUnit = isSpot(product.contractType)
    ? isQuoteAsset
      ? product.quotingAssetSymbol
      : product.underlyingAssetSymbol
    : unit ||
      getDefaultQtyCurrency({
        ...quantityCurrencies(product),
        notionalType: product.notionalType,
        quantityDropdownPreference: quantityDropdownPreferenceSelector,
        vanillaSettlingAsset: VANILLA_SETTLING_ASSET,
      });

  useEffect(() => {
    if (defaultUnit && defaultUnit !== unit) setQuantityCurrency(defaultUnit);
  }, [defaultUnit, unit, setQuantityCurrency]);
}

/** Keeps the user's choice of unit at the exchange, where the web application reads it too. */
function useStoredUnit(product: ProductCurrencies) {
  const { isAuthenticated } = useAuthToken();
  const profile = useProfileQuery().data?.result;
  const { isPending, mutate } = useUserPreferencesMutation();

  function setQuantityCurrencyInPreferences(unit: string) {
    // The whole record is written: without a profile the user's other choices would be lost.
    if (!isAuthenticated || !profile) return;
    const stored = profile.preferences?.quantity_dropdown_preference;
    const quantity_dropdown_preference = withPreferredUnit(stored, product, unit);
    if (!quantity_dropdown_preference) return;
    mutate(
      { preferences: { quantity_dropdown_preference } },
      {
        onError(failure) {
          if (!isGivenUp(failure)) toastCards.error('Error', 'Error Updating Preferences');
        },
      },
    );
  }

  return { isLoading: isPending, setQuantityCurrencyInPreferences };
}
