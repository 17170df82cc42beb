import { CONTRACT_VALUE_FALLBACK } from '@app/config/constants/trading';
import { isNaNum } from '@app/config/values/valueTests';
import { numberPrettified } from '../format/numberFormat';
import {
  addZeroesUntilCorrectPrecision,
  afterDecimalLengthExponential,
  decimalMultiplication,
  round,
} from '../format/precision';
import type { Numeric } from '../numeric';

type Value = Numeric | null | undefined;

/** How a field is written, by the first entry whose text its name contains. */
const FIELD_FORMATS: readonly [
  field: string,
  format: (value: Numeric, dollar: string) => string,
][] = [
  ['gamma', (value, dollar) => dollar + Number(value).toFixed(5)],
  ['delta', (value, dollar) => dollar + Number(value).toFixed(2)],
  ['vega', (value, dollar) => dollar + Number(value).toFixed(2)],
  ['theta', (value, dollar) => dollar + Number(value).toFixed(2)],
  ['ask_iv', (value) => (value === 0 ? '-' : `${value}%`)],
  ['bid_iv', (value) => (value === 0 ? '-' : `${value}%`)],
  ['mark_iv', (value) => (value === 0 ? '-' : `${value}%`)],
  ['mark_price', (value) => `$${value}`],
  ['best_bid', (value) => `$${value}`],
  ['best_ask', (value) => `$${value}`],
  ['', (value, dollar) => dollar + Number(value).toFixed(1)],
];

type FieldFormat = (typeof FIELD_FORMATS)[number][1];
const formatByField = new Map<string, FieldFormat | undefined>();

function formatOf(field: string): FieldFormat | undefined {
  if (!formatByField.has(field)) {
    formatByField.set(field, FIELD_FORMATS.find(([part]) => field.includes(part))?.[1]);
  }
  return formatByField.get(field);
}

/** The text of a chain value: "-" when missing, and what is no number as it stands. */
export function optionsDisplayValueFormatter(
  value: Value,
  field: string,
  withDollar = true,
  abbreviated = false,
): string {
  if (value === undefined || value === null || value === '' || value === '-') return '-';
  if (isNaNum(value)) return String(value);
  const dollar = withDollar ? '$' : '';
  if (abbreviated) {
    const short = numberPrettified(value);
    return dollar + (short === '0' ? '0.00' : short);
  }
  return formatOf(field)?.(value, dollar) ?? String(value);
}

const isMissing = (value: Value): value is null | undefined | '' =>
  value === undefined || value === null || value === '';

/** A number of contracts in the underlying, with the decimals of one contract. */
export function getBidOrAskQuantity(
  size: Value,
  contractValue?: Value,
  assetSymbol = 'BTC',
): string {
  if (isMissing(size)) {
    const decimals = afterDecimalLengthExponential(CONTRACT_VALUE_FALLBACK[assetSymbol]);
    return addZeroesUntilCorrectPrecision(0, decimals);
  }
  return addZeroesUntilCorrectPrecision(
    decimalMultiplication(size, contractValue ?? 0),
    afterDecimalLengthExponential(contractValue),
  );
}

/** A price with the decimals of its tick size; nothing without a price. */
export function getBestAskOrBuyValue(price: Value, tickSize?: Value): string | undefined {
  if (isMissing(price)) return undefined;
  const decimals = afterDecimalLengthExponential(tickSize);
  return addZeroesUntilCorrectPrecision(round(price, decimals), decimals);
}

/** A volatility given as a fraction: 0.5 is "50.0%"; nothing when missing. */
export const getIvInPercent = (volatility: Value): string | undefined =>
  isMissing(volatility) || volatility === 0
    ? undefined
    : `${(Number(volatility) * 100).toFixed(1)}%`;
