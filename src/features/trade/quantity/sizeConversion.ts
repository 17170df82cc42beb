import {
  convertExponentialToDecimal,
  cropAfterDecimals,
  decimalHandle,
} from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import {
  CONTRACTS,
  calculateDefaultContractValue,
  getQuantityOfContracts,
} from '@/calculations/orders/quantityCurrency';
import { isNotionalInverse, isSpot } from '@/calculations/products/instruments';
import { getProductDefaultPrecision } from '@/calculations/products/productSymbols';
import { type ProductCurrencies, quantityCurrencies } from './quantityUnits';

/** What a conversion depends on. The price is one of the second currency; 0 while it is unknown. */
export interface SizeTerms {
  product: ProductCurrencies;
  contractValue: Numeric | undefined;
  price: number;
}

const NOTHING = '0';

/** Cuts, never rounds up. Division by an unknown price leaves nothing that could be shown or sent. */
const cut = (amount: number, digits: number | undefined) =>
  Number.isFinite(amount) && amount > 0 ? cropAfterDecimals(amount, digits || 0) : NOTHING;

/** An order's size as the quantity field shows it in a unit; "" in a unit that the product lacks. */
export function convertSizeToQuantity(
  { product, contractValue, price }: SizeTerms,
  unit: string | undefined,
  size: number,
): string {
  const { primaryCurrency, secondaryCurrency } = quantityCurrencies(product);
  if (unit === CONTRACTS) return convertExponentialToDecimal(size);
  if (!unit || (unit !== primaryCurrency && unit !== secondaryCurrency)) return '';

  if (isSpot(product.contractType)) {
    return unit === product.underlyingAssetSymbol
      ? cut(size, product.underlyingAssetPrecision)
      : cut(size * price, product.quotingAssetMinPrecision);
  }
  const isInverse = isNotionalInverse(product.notionalType);
  const value = numberOf(
    calculateDefaultContractValue({ ...product, contractValue, orderSize: size }),
  );
  if (unit === primaryCurrency) {
    return cut(
      value,
      isInverse ? product.quotingAssetMinPrecision : product.underlyingAssetMinPrecision,
    );
  }
  return cut(isInverse ? value / price : value * price, getProductDefaultPrecision(product));
}

/**
 * The size to send for a quantity in a unit: whole contracts, for spot an amount of the underlying.
 * Nothing while the unit is unknown.
 */
export function convertQuantityToSize(
  { product, contractValue, price }: SizeTerms,
  unit: string | undefined,
  quantity: string,
): string {
  const amount = decimalHandle(quantity);
  if (!unit) return NOTHING;
  if (unit === CONTRACTS) return cut(amount, 0);
  if (isSpot(product.contractType)) {
    const isUnderlying = unit === product.underlyingAssetSymbol;
    return cut(isUnderlying ? amount : amount / price, product.underlyingAssetPrecision);
  }
  const contracts = getQuantityOfContracts({
    ...product,
    ...quantityCurrencies(product),
    contractValue,
    inputQty: amount,
    price,
    selectedCurrency: unit,
  });
  return cut(contracts, 0);
}
