import { numberPrettified } from '@/calculations/format/numberFormat';
import {
  decimalMultiplication,
  fixedText,
  roundByNumberValue,
} from '@/calculations/format/precision';
import type { Numeric } from '@/calculations/numeric';
import { isNaNum, isObject } from '@/config/values/valueTests';

/** A call or a put as the exchange sends it. */
export type SideRecord = Readonly<Record<string, unknown>>;

const MISSING = '-';
const USUAL_CONTRACT_VALUE = '0.001';

const DECIMALS: Readonly<Record<string, number>> = {
  'greeks.delta': 2,
  'greeks.gamma': 5,
  'greeks.theta': 2,
  'greeks.vega': 2,
};

/** The field at a path such as "quotes.best_bid". */
const read = (record: SideRecord, path: string) =>
  path
    .split('.')
    .reduce<unknown>(
      (value, field) => (isObject(value) ? (value as SideRecord)[field] : undefined),
      record,
    );

/** The display text of a field. A number 0 counts as missing, a text "0" does not. */
export function valueGetter(record: SideRecord, path: string): string {
  const value = read(record, path);
  if (!value) return MISSING;
  return isNaNum(value) ? String(value) : fixedText(Number(value), DECIMALS[path] ?? 1);
}

/** The main value of a cell. Quantities are numbers, not a number when missing. */
export function getPrimaryValue(
  record: SideRecord,
  key: string,
  accessor: string,
): string | number {
  switch (key) {
    case '24HChange': {
      const [open, close] = [Number(record.open), Number(record.close)];
      const change = open && close ? roundByNumberValue(((close - open) * 100) / open) : null;
      return change === null ? MISSING : `${change}%`;
    }
    case 'bidQty':
    case 'askQty': {
      const size = read(record, accessor);
      if (!size || isNaNum(size)) return Number.NaN;
      const contractValue = (record.contract_value as Numeric) || USUAL_CONTRACT_VALUE;
      return decimalMultiplication(size as Numeric, contractValue);
    }
    case 'oi6HChange': {
      const value = valueGetter(record, accessor);
      return isNaNum(value) ? value : numberPrettified(value);
    }
    default:
      return valueGetter(record, accessor);
  }
}

const WITH_VOLATILITY: ReadonlySet<string> = new Set(['askIV', 'bidIV', 'markIV']);

/** The second line of a cell, if its column has one. The exchange sends volatilities in percent. */
export function getSecondaryValue(record: SideRecord, key: string, secondaryAccessor: string) {
  if (!WITH_VOLATILITY.has(key)) return undefined;
  const volatility = valueGetter(record, secondaryAccessor);
  return volatility === MISSING ? MISSING : `${volatility}%`;
}
