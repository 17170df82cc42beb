import { useEffect, useMemo } from 'react';
import { shallow } from 'zustand/shallow';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { getDefaultQtyCurrency } from '@/calculations/orders/quantityCurrency';
import { isSpot } from '@/calculations/products/instruments';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useUserPreferencesMutation } from '@/data/api/profile/profileWrites';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useProfileQuery } from '@/data/api/profile/useProfileQuery';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { toastCards } from '@/design-system/toasts/useToast';
import { usePlaceOrderContext, usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import {
  type ProductCurrencies,
  quantityCurrencies,
  quantityUnits,
  withPreferredUnit,
} from './quantityUnits';
import { useQuantityHandler } from './useQuantityHandler';

/** The units of the quantity field, and what happens when unit or quantity is changed. */
export function useQuantityDropDownOptions() {
  const {
    adoptUnit,
    changeUnit,
    handlePercentageChange,
    handleQtyInputChange,
    product,
    repriceAmount,
  } = useQuantityHandler();
  const setQuantityCurrencyInPreferences = useStoredUnit(product);
  const form = usePlaceOrderStore();
  const quantityCurrency = usePlaceOrderContext((state) => state.quantityCurrency);
  useDefaultUnit(product, adoptUnit);

  useEffect(
    () =>
      form.subscribe((state, before) => {
        const hasNewPrice =
          state.limit_price !== before.limit_price || state.order_type !== before.order_type;
        if (hasNewPrice) repriceAmount();
      }),
    [form, repriceAmount],
  );

  const handleQtyCurrencyChange = useMemoizedFn((unit: string) => {
    if (!unit) return;
    changeUnit(unit);
    setQuantityCurrencyInPreferences(unit);
  });

  // The same list for as long as it holds the same units.
  const units = quantityUnits(product).join(' ');
  const currencyOptions = useMemo(() => units.split(' '), [units]);

  return {
    currencyOptions,
    handlePercentageChange,
    handleQtyCurrencyChange,
    handleQtyInputChange,
    quantityCurrency,
  };
}

/** Chooses a unit where there is none yet. That of a spot order follows `isQuoteAsset`. */
function useDefaultUnit(product: ProductCurrencies, adoptUnit: (unit: string) => void) {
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
    if (!defaultUnit || defaultUnit === unit) return;
    if (unit) setQuantityCurrency(defaultUnit);
    else adoptUnit(defaultUnit);
  }, [adoptUnit, defaultUnit, unit, setQuantityCurrency]);
}

/** Keeps the user's choice of unit at the exchange, where the web application reads it too. */
function useStoredUnit(product: ProductCurrencies) {
  const { isAuthenticated } = useAuthToken();
  const profile = useProfileQuery().data?.result;
  const { mutate } = useUserPreferencesMutation({ isNotDoneTold: true });

  return function setQuantityCurrencyInPreferences(unit: string) {
    // The whole record is written: without a profile the user's other choices would be lost.
    if (!isAuthenticated || !profile) return;
    const stored = profile.preferences?.quantity_dropdown_preference;
    const quantity_dropdown_preference = withPreferredUnit(stored, product, unit);
    if (!quantity_dropdown_preference) return;
    mutate(
      { preferences: { quantity_dropdown_preference } },
      {
        onError(failure) {
          // What may have been stored all the same has its common notice.
          const isUnchanged = !isGivenUp(failure) && failureKindOf(failure) !== 'unknown';
          if (isUnchanged) toastCards.error('Error', 'Error Updating Preferences');
        },
      },
    );
  };
}
