import { afterDecimalLengthExponential, cropAfterDecimals } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import {
  isAnyOption,
  isIrs,
  isNotionalVanilla,
  isPerpetualFuture,
  isSpreads,
} from '../products/instruments';
import type { ContractTerms } from '../records';

interface PositionTerms extends ContractTerms {
  /** In contracts. */
  size?: Numeric | null;
  entryPrice?: Numeric | null;
}

interface AssetPrecision {
  minPrecision?: number;
  precision?: number;
  symbol?: string;
}

/** What contracts are worth at a price. Inverse ones are worth less the higher it is, and 0 without one. */
export function getNotionalValue({
  notionalType,
  contractValue,
  size,
  price,
}: ContractTerms & { size?: Numeric | null; price?: Numeric | null }): number {
  const units = numberOf(contractValue) * Math.abs(numberOf(size));
  const atPrice = numberOf(price);
  if (isNotionalVanilla(notionalType)) return units * atPrice;
  return atPrice === 0 ? 0 : units / atPrice;
}

/** Perpetual futures count at their entry price, everything else in units of the contract value. */
export const getPositionValue = ({ entryPrice, ...contract }: PositionTerms): number =>
  isPerpetualFuture(contract.contractType)
    ? getNotionalValue({ ...contract, price: entryPrice })
    : Math.abs(numberOf(contract.size)) * numberOf(contract.contractValue);

/** A position's value with the asset and the decimals in which it is shown. */
export function calculateOpenPositionValue({
  settlingAsset,
  underlyingAsset,
  contractUnitCurrency,
  tickSize,
  ...position
}: PositionTerms & {
  settlingAsset?: AssetPrecision;
  underlyingAsset?: AssetPrecision;
  contractUnitCurrency?: string;
  tickSize?: Numeric | null;
}) {
  const untrimmedValue = getPositionValue(position);
  const { contractType } = position;
  if (isSpreads(contractType) || isIrs(contractType)) {
    const tick = numberOf(tickSize);
    const value = cropAfterDecimals(untrimmedValue, afterDecimalLengthExponential(tick));
    return {
      minimumPrecision: tick,
      precision: tick,
      symbol: contractUnitCurrency,
      title: value,
      untrimmedValue,
      value,
    };
  }
  const { minPrecision, precision, symbol } =
    (isAnyOption(contractType) ? underlyingAsset : settlingAsset) ?? {};
  return {
    minimumPrecision: minPrecision,
    precision,
    symbol,
    title: cropAfterDecimals(untrimmedValue, precision),
    untrimmedValue,
    value: cropAfterDecimals(untrimmedValue, minPrecision),
  };
}
