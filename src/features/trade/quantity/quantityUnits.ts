import {
  CONTRACTS,
  getPrimaryQtyCurrency,
  getSecondaryQtyCurrency,
} from '@/calculations/orders/quantityCurrency';
import { isNotionalInverse, isNotionalVanilla, isSpot } from '@/calculations/products/instruments';
import { QuantityDropDownType } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import type { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import type { QuantityDropdownPreference } from '@/data/api/profile/userProfile';

export type ProductCurrencies = ReturnType<typeof useProductSymbolPrecisionCurrencySelector>;

/** The two assets in which an order's quantity can be given. */
export function quantityCurrencies(product: ProductCurrencies) {
  if (isSpot(product.contractType)) {
    return {
      primaryCurrency: product.quotingAssetSymbol,
      secondaryCurrency: product.underlyingAssetSymbol,
    };
  }
  return {
    primaryCurrency: getPrimaryQtyCurrency(product),
    secondaryCurrency: getSecondaryQtyCurrency(product),
  };
}

/** The units that the form offers; those of assets that are not known yet are left out. */
export function quantityUnits(product: ProductCurrencies): string[] {
  const { primaryCurrency, secondaryCurrency } = quantityCurrencies(product);
  const contracts = isSpot(product.contractType) ? undefined : CONTRACTS;
  return [primaryCurrency, secondaryCurrency, contracts].filter((unit) => unit !== undefined);
}

/**
 * The stored preferences with this unit as the choice for the product's family of contracts; absent
 * when the unit has no place there. Spot has none: its choice would replace that of futures.
 */
export function withPreferredUnit(
  stored: QuantityDropdownPreference | null | undefined,
  product: ProductCurrencies,
  unit: string,
): QuantityDropdownPreference | undefined {
  const code = unitCode(product, unit);
  if (!code) return undefined;

  const { inverse = null, vanilla } = stored ?? {};
  const { usdt_settled = null, non_usdt_settled = null } = vanilla ?? {};
  if (isNotionalInverse(product.notionalType)) {
    return { inverse: code, vanilla: { non_usdt_settled, usdt_settled } };
  }
  return product.settlingAssetSymbol === VANILLA_SETTLING_ASSET
    ? { inverse, vanilla: { non_usdt_settled, usdt_settled: code } }
    : { inverse, vanilla: { non_usdt_settled: code, usdt_settled } };
}

function unitCode(product: ProductCurrencies, unit: string): QuantityDropDownType | undefined {
  const isInverse = isNotionalInverse(product.notionalType);
  if (isSpot(product.contractType)) return undefined;
  if (!isInverse && !isNotionalVanilla(product.notionalType)) return undefined;

  const { primaryCurrency, secondaryCurrency } = quantityCurrencies(product);
  const { CONT, QUOTING, SETTLING, UNDERLYING } = QuantityDropDownType;
  if (unit === CONTRACTS) return CONT;
  if (unit === primaryCurrency) return isInverse ? QUOTING : UNDERLYING;
  if (unit === secondaryCurrency) return isInverse ? UNDERLYING : SETTLING;
  return undefined;
}
