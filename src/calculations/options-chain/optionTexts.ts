import { CONTRACT_VALUE_FALLBACK } from '@/config/constants/trading';
import { isNaNum } from '@/config/values/valueTests';
import { numberPrettified } from '../format/numberFormat';
import {
  addZeroesUntilCorrectPrecision,
  afterDecimalLengthExponential,
  decimalMultiplication,
  fixedText,
  round,
} from '../format/precision';
import { isMissing, type Numeric } from '../numeric';

type Value = Numeric | null | undefined;

type FieldFormat = (value: Numeric, dollar: string) => string;

const fixed =
  (decimals: number): FieldFormat =>
  (value, dollar) =>
    dollar + fixedText(Number(value), decimals);
const asPercent: FieldFormat = (value) => (value === 0 ? '-' : `${value}%`);
const asPrice: FieldFormat = (value) => `$${value}`;

/** A field takes the first format whose key its name contains. */
const FIELD_FORMATS: readonly [part: string, format: FieldFormat][] = [
  ['gamma', fixed(5)],
  ['delta', fixed(2)],
  ['vega', fixed(2)],
  ['theta', fixed(2)],
  ['ask_iv', asPercent],
  ['bid_iv', asPercent],
  ['mark_iv', asPercent],
  ['mark_price', asPrice],
  ['best_bid', asPrice],
  ['best_ask', asPrice],
];
const OTHER_FIELDS = fixed(1);

/** Found once for each field: a chain has thousands of values, but a dozen fields. */
const formatByField = new Map<string, FieldFormat>();

function formatOf(field: string): FieldFormat {
  const known = formatByField.get(field);
  if (known) return known;
  const format = FIELD_FORMATS.find(([part]) => field.includes(part))?.[1] ?? OTHER_FIELDS;
  formatByField.set(field, format);
  return format;
}

/** The text of a chain value: "-" when missing, and what is no number as it stands. */
export function optionsDisplayValueFormatter(
  value: Value,
  field: string,
  withDollar = true,
  abbreviated = false,
): string {
  if (isMissing(value) || value === '-') return '-';
  if (isNaNum(value)) return String(value);
  const dollar = withDollar ? '$' : '';
  if (abbreviated) {
    const short = numberPrettified(value);
    return dollar + (short === '0' ? '0.00' : short);
  }
  return formatOf(field)(value, dollar);
}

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
