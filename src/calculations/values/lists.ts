import { SORT_ORDER } from '@/config/constants/trading';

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
