import Big from 'big.js';
import { NotionalType, QuantityDropDownType } from '@/config/constants/trading';
import { roundByTickOrContractSize } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isFutures, isIrs, isNotionalInverse, isOptions } from '../products/instruments';
import type { ContractTerms } from '../records';

/** The unit of an order size that counts contracts; every other unit is an asset's symbol. */
export const CONTRACTS = 'Cont';

/** The asset of one contract value, in which a size can be entered. */
export function getPrimaryQtyCurrency(product: {
  contractType?: string | null;
  contractUnitCurrency?: string;
  notionalType?: string | null;
  quotingAssetSymbol?: string;
  underlyingAssetSymbol?: string;
}): string | undefined {
  if (isIrs(product.contractType)) return product.contractUnitCurrency;
  return isFutures(product.contractType) && isNotionalInverse(product.notionalType)
    ? product.quotingAssetSymbol
    : product.underlyingAssetSymbol;
}

/** The other asset in which a size can be entered. */
export function getSecondaryQtyCurrency(product: {
  contractType?: string | null;
  notionalType?: string | null;
  quotingAssetSymbol?: string;
  settlingAssetSymbol?: string;
  underlyingAssetSymbol?: string;
}): string | undefined {
  if (!isFutures(product.contractType)) return product.settlingAssetSymbol;
  return isNotionalInverse(product.notionalType)
    ? product.underlyingAssetSymbol
    : product.quotingAssetSymbol;
}

/** The units that the user last chose, one for each family of contracts. */
export interface QuantityDropdownPreference {
  inverse?: string | null;
  vanilla?: { usdt_settled?: string | null; non_usdt_settled?: string | null } | null;
}

/** The unit that the stored preference stands for; the primary currency when there is none. */
export function getDefaultQtyCurrency({
  secondaryCurrency,
  primaryCurrency,
  quantityDropdownPreference,
  notionalType,
  vanillaSettlingAsset,
}: {
  secondaryCurrency?: string;
  primaryCurrency?: string;
  quantityDropdownPreference?: QuantityDropdownPreference | null;
  notionalType?: string | null;
  vanillaSettlingAsset?: string;
}): string | undefined {
  const { inverse, vanilla } = quantityDropdownPreference ?? {};
  if (notionalType === NotionalType.INVERSE) {
    return unitOf(inverse, QuantityDropDownType.UNDERLYING);
  }
  if (notionalType === NotionalType.VANILLA) {
    const isSettledInAppCurrency = secondaryCurrency === vanillaSettlingAsset;
    return unitOf(
      isSettledInAppCurrency ? vanilla?.usdt_settled : vanilla?.non_usdt_settled,
      QuantityDropDownType.SETTLING,
    );
  }
  return primaryCurrency;

  function unitOf(kind: string | null | undefined, secondaryKind: string) {
    if (kind === QuantityDropDownType.CONT) return CONTRACTS;
    return kind === secondaryKind ? secondaryCurrency : primaryCurrency;
  }
}

/** The whole contracts that an amount in one of the two currencies pays for. */
export function getQuantityOfContracts({
  selectedCurrency,
  primaryCurrency,
  secondaryCurrency,
  price,
  contractValue,
  inputQty,
  contractType,
  notionalType,
}: ContractTerms & {
  selectedCurrency?: string;
  primaryCurrency?: string;
  secondaryCurrency?: string;
  /** The spot price for options, else the price of the order. */
  price?: Numeric | null;
  inputQty?: Numeric | null;
}): number {
  const amount = decimalOf(inputQty);
  const unit = decimalOf(contractValue);
  if (selectedCurrency === primaryCurrency) return wholePart(amount, unit);
  if (selectedCurrency !== secondaryCurrency) return 0;
  return isNotionalInverse(notionalType) && !isOptions(contractType)
    ? wholePart(amount.times(decimalOf(price)), unit)
    : wholePart(amount, unit.times(decimalOf(price)));
}

// In floating point 0.3 ÷ 0.1 is 2.9999…, one contract short.
const Whole = Big();
Whole.DP = 0;
Whole.RM = Big.roundDown;

const decimalOf = (value?: Numeric | null) => {
  const number = numberOf(value);
  return new Whole(Number.isFinite(number) ? number : 0);
};

/** 0 while a price or a contract value is unknown. */
const wholePart = (dividend: Big, divisor: Big) =>
  divisor.eq(0) ? 0 : dividend.div(divisor).toNumber();

/** An order size as an amount of the underlying; "" when it is empty. */
export function calculateDefaultContractValue({
  orderSize,
  contractValue,
  notionalType,
  quotingAssetMinPrecision,
  underlyingAssetMinPrecision,
}: ContractTerms & {
  orderSize?: Numeric | null;
  quotingAssetMinPrecision?: number;
  underlyingAssetMinPrecision?: number;
}): string {
  if (String(orderSize ?? '') === '') return '';
  const precision = isNotionalInverse(notionalType)
    ? quotingAssetMinPrecision
    : underlyingAssetMinPrecision;
  return (numberOf(orderSize) * numberOf(contractValue)).toFixed(precision || 2);
}

/** The hint under the quantity field: a size in the unit that the field does not show. */
export function calculateQuantityHint({
  isSpotContractType,
  contractValue,
  contractCurrency,
  quantityCurrency,
  size,
}: {
  isSpotContractType?: boolean;
  contractValue?: Numeric | null;
  contractCurrency?: string;
  quantityCurrency?: string;
  size?: Numeric | null;
}): string {
  if (isSpotContractType || !size || !contractValue || !contractCurrency || !quantityCurrency) {
    return '';
  }
  const contracts = numberOf(size);
  if (contracts === 0) return `1 cont = ~${contractValue} ${contractCurrency}`;
  if (quantityCurrency !== CONTRACTS) return `~${size} ${CONTRACTS}`;
  const unit = numberOf(contractValue);
  return `~${roundByTickOrContractSize(contracts * unit, unit)} ${contractCurrency}`;
}
