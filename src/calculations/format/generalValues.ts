import { TIME_MS } from '@/config/constants/dates';
import { SORT_ORDER } from '@/config/constants/trading';
import { isNaNum } from '@/config/values/valueTests';

export { LEVERAGE_PRECISION } from '@/config/constants/trading';

export const MIN_LEVERAGE = 0.1;
export const BTC_MAX_PRECISION = 8;
export const ZERO = 0;

/** Shared, so that a missing record is the same on every render. */
export const EMPTY_OBJ: Readonly<Record<string, never>> = Object.freeze({});
export const EMPTY_ARRAY: readonly never[] = Object.freeze([]);

/** Phone numbers verified before this instant belong to the old first KYC level. */
export const KYC_LEVEL1_VALID_DATE = '2023-01-06T12:30:00.000Z';

/** The server's names of the promotions that the client knows. */
export const OFFER_TYPES_MAPPING = {
  ZERO_FEE_OPTIONS_BUYING: 'zero_fee_options_buying',
} as const;

/** The server writes flags as booleans, as 1 and as "true". */
export const getBoolean = (value: unknown): boolean =>
  value === true || value === 1 || value === 'true';

export const stringifyBoolean = (value: unknown): 'true' | 'false' =>
  value === true ? 'true' : 'false';

/** The fallback stands in for whatever is no number. */
export const defaultTo = <Value, Fallback>(
  value: Value,
  fallback: Fallback,
): NonNullable<Value> | Fallback =>
  value == null || isNaNum(value) ? fallback : (value as NonNullable<Value>);

/** How long a lock lasts, in whole hours or minutes, rounded up. */
export function getBlockedTime(seconds: number): { unit: 'hour' | 'minute'; value: number } {
  const duration = seconds * TIME_MS.SECOND;
  return duration >= TIME_MS.HOUR
    ? { unit: 'hour', value: Math.ceil(duration / TIME_MS.HOUR) }
    : { unit: 'minute', value: Math.ceil(duration / TIME_MS.MINUTE) };
}

/** Indented JSON for logs. A value that JSON cannot hold must not fail the log that shows it. */
export function stringifyPretty(value: unknown): string | undefined {
  try {
    return JSON.stringify(value, null, 4);
  } catch {
    return String(value);
  }
}

export const parseObject = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value));

export const removeUndefinedKeys = <Fields extends object>(record: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== undefined),
  ) as Partial<Fields>;

type SortKey = string | number | boolean | null | undefined;

/**
 * A sorted copy; equal keys keep their order. Elements without a key go last in both orders, or first
 * when `nullsLast` is off.
 */
export function sortBy<Item>(
  list: readonly Item[],
  keyOf: (item: Item) => SortKey,
  order: string = SORT_ORDER.ASCEND,
  nullsLast = true,
): Item[] {
  const direction = order === SORT_ORDER.ASCEND ? 1 : -1;
  const missingGoes = nullsLast ? 1 : -1;
  return list
    .map((item) => ({ item, key: keyOf(item) }))
    .sort((a, b) => {
      const isMissing = hasNoOrder(a.key);
      if (isMissing || hasNoOrder(b.key)) {
        if (isMissing && hasNoOrder(b.key)) return 0;
        return isMissing ? missingGoes : -missingGoes;
      }
      if (a.key === b.key) return 0;
      return (a.key as string) < (b.key as string) ? -direction : direction;
    })
    .map(({ item }) => item);
}

/** NaN and undefined are neither smaller nor larger than anything: one of them would upset the whole list. */
const hasNoOrder = (key: SortKey) => key == null || Number.isNaN(key);

export const removeArrayItemByIndex = <Item>(list: readonly Item[], index: number): Item[] =>
  list.filter((_, position) => position !== index);

export const addArrayItemByIndex = <Item>(
  list: readonly Item[],
  index: number,
  item: Item,
): Item[] => [...list.slice(0, index), item, ...list.slice(index)];

/** Merges each element with the first update that has the same key. */
export const replaceArrayOfObjects = <Item extends object>(
  list: readonly Item[],
  updates: readonly Partial<Item>[],
  keyName = 'id',
): Item[] => {
  const key = keyName as keyof Item;
  return list.map((item) => ({ ...item, ...updates.find((update) => update[key] === item[key]) }));
};

export const noop = (..._args: unknown[]): void => undefined;

/** Never completes. */
export const promisifiedNoop = (): Promise<never> => new Promise(() => undefined);

export const wait = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
