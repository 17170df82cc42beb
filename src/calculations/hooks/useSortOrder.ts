import { useCallback, useState } from 'react';
import { SORT_ORDER, type SortOrder } from '@/config/constants/trading';

export interface Sorting {
  key?: string;
  direction?: SortOrder;
}

/** The sorting of a list: pressing a column header goes through ascending, descending and none. */
export function useSortOrder() {
  const [{ key: activeSortKey, direction: sortDirection }, setSorting] = useState<Sorting>({});

  const handleSortDirection = useCallback(
    (key: string) => setSorting((sorting) => nextSorting(sorting, key)),
    [],
  );
  const setSortDirection = useCallback(
    (direction?: SortOrder) => setSorting((sorting) => ({ ...sorting, direction })),
    [],
  );

  return {
    activeSortKey,
    sortDirection,
    isAsc: sortDirection === SORT_ORDER.ASCEND,
    isDesc: sortDirection === SORT_ORDER.DESCEND,
    handleSortDirection,
    setSortDirection,
  };
}

/** What pressing the header of column `key` makes of the sorting. */
export function nextSorting(sorting: Sorting, key: string): Sorting {
  const isOtherKey = sorting.key !== undefined && sorting.key !== key;
  if (isOtherKey || !sorting.direction) return { key, direction: SORT_ORDER.ASCEND };
  if (sorting.direction === SORT_ORDER.ASCEND) return { key, direction: SORT_ORDER.DESCEND };
  return {};
}
