/*
 * Turns the exchange's answer, keyed by contract type, into the fixed sequence of families that
 * the search shows. `groupsOf` adds up the counts of a family's types and joins their products,
 * while `totalCountOf` goes over all keys of the answer. Both read categories through the same
 * helpers, so a missing one counts as zero.
 */
import { isMissing } from '@/calculations/numeric';
import { sortBy } from '@/calculations/values/lists';
import { ContractType, SORT_ORDER } from '@/config/constants/trading';
import { isObject } from '@/config/values/valueTests';
import type { SearchedProduct, SearchResult } from '@/data/api/markets/searchQueries';

export interface SearchGroup {
  key: string;
  header: string;
  /** All matches at the exchange, of which `items` may be a part. */
  count: number;
  items: SearchedProduct[];
}

/**
 * Holds for puts and calls together: of 4 puts and 4 calls, the 4 puts and 1 call stay, while the
 * count covers both types in full.
 */
const MOST_OPTIONS = 5;

/**
 * The order here is the order on the screen. Without `most`, `slice` gets undefined as its end and
 * keeps everything.
 */
const GROUPS: readonly { key: string; header: string; types: string[]; most?: number }[] = [
  {
    key: 'futures',
    header: 'Futures',
    types: [ContractType.FUTURES, ContractType.PERPETUAL_FUTURES],
  },
  {
    key: 'options',
    header: 'Options',
    types: [ContractType.PUT_OPTIONS, ContractType.CALL_OPTIONS],
    most: MOST_OPTIONS,
  },
  { key: 'irs', header: 'IRS', types: [ContractType.INTEREST_RATE_SWAPS] },
  { key: 'move', header: 'MOVE', types: [ContractType.MOVE_OPTIONS] },
  { key: 'spreads', header: 'Spreads', types: [ContractType.SPREADS] },
];

/** The matches by families of contracts, those traded most first. */
export const groupsOf = (result: SearchResult): SearchGroup[] =>
  GROUPS.map(({ key, header, types, most }) => ({
    key,
    header,
    count: types.reduce((sum, type) => sum + countOf(result[type]), 0),
    items: sortBy(
      types.flatMap((type) => productsOf(result[type])).slice(0, most),
      ({ turnover_usd: turnover }) => (isMissing(turnover) ? null : Number(turnover)),
      SORT_ORDER.DESCEND,
    ),
  }));

/** Also counts families that have no group. */
export const totalCountOf = (result: SearchResult) =>
  Object.values(result).reduce((sum, category) => sum + countOf(category), 0);

type Category = SearchResult[string] | undefined;

const countOf = (category: Category) => category?.count ?? 0;
/**
 * Entries that are no objects are dropped, so that reading `turnover_usd` cannot fail on them.
 */
const productsOf = (category: Category) =>
  Array.isArray(category?.products) ? category.products.filter(isObject) : [];
