import { type Numeric, numberOf } from '@/calculations/numeric';
import { isOptions } from '@/calculations/products/instruments';
import { getOIValueWithCurrencySymbol, productVolume } from '@/calculations/products/marketValues';
import { getFuturesDescription, shortenOptionSymbol } from '@/calculations/products/productSymbols';
import { sortBy } from '@/calculations/values/lists';
import { SORT_ORDER } from '@/config/constants/trading';
import { isObject } from '@/config/values/valueTests';
import type { Reply } from '../requests/reply';
import { MARKETS_SORT_KEY } from './marketSortKeys';

/** A contract in a market list of the exchange. */
export interface MarketRow {
  symbol: string;
  contract_type: string;
  product_id: number;
  price?: Numeric | null;
  /** Over 24 hours, in percent */
  price_change?: Numeric | null;
  turnover_usd?: Numeric | null;
  oi_usd?: Numeric | null;
  contract_unit_currency?: string;
  short_description?: string;
  settlement_time?: string;
  tags?: string[];
}

/** The row with the texts of its three columns. */
export interface MarketListRow extends MarketRow {
  showNewTag: boolean;
  leftColumn: { title: string; description: string; showFavorite: false };
  centerColumn: { title: string; description: string };
  rightColumn: {
    value: number;
    isNegative: boolean;
    badgeColor: 'negative' | 'positive';
    showPercentage: true;
  };
}

/** What the server ranks a market list by. */
export const MARKET_FILTER = {
  HIGHEST_OI: 'highest_oi',
  NEW: 'new',
  TOP_GAINERS: 'top_gainers',
} as const;

export const processMarketsQueryData = (
  reply: Reply<MarketRow[]> | undefined,
  filterBy?: string,
): MarketListRow[] =>
  Array.isArray(reply?.result)
    ? reply.result.filter(isObject).map((row) => listRow(row, filterBy))
    : [];

function listRow(row: MarketRow, filterBy: string | undefined): MarketListRow {
  const change = numberOf(row.price_change);
  const isNegative = change < 0;
  return {
    ...row,
    showNewTag: row.tags?.includes('new') ?? false,
    leftColumn: { ...titleOf(row, filterBy), showFavorite: false },
    centerColumn: {
      title: numberOf(row.price) === 0 ? '-' : `$${row.price}`,
      description: productVolume(row.turnover_usd),
    },
    rightColumn: {
      value: change,
      isNegative,
      badgeColor: isNegative ? 'negative' : 'positive',
      showPercentage: true,
    },
  };
}

function titleOf(row: MarketRow, filterBy: string | undefined) {
  const symbol = row.symbol ?? '';
  if (isOptions(row.contract_type)) return { title: shortenOptionSymbol(symbol), description: '' };
  return {
    title: symbol,
    description:
      filterBy === MARKET_FILTER.HIGHEST_OI
        ? getOIValueWithCurrencySymbol(row.oi_usd)
        : getFuturesDescription({
            desc: row.short_description,
            contractCurrency: row.contract_unit_currency,
          }),
  };
}

/** What the user sorts a list by; either may be left to the list. */
export interface MarketSortConfig {
  activeSortKey?: string;
  sortDirection?: string;
}

interface SortedRows extends MarketSortConfig {
  data: MarketListRow[];
}

export const generateFuturesData = ({
  data,
  activeSortKey,
  sortDirection = SORT_ORDER.DESCEND,
}: SortedRows) => sortRows(data, activeSortKey, sortDirection);

export const generateOptionsData = ({
  data,
  activeSortKey,
  sortDirection = SORT_ORDER.ASCEND,
}: SortedRows) => sortRows(data, activeSortKey, sortDirection);

/** Without a sort key the rows keep the server's order. What has no number goes last. */
function sortRows(rows: MarketListRow[], sortKey: string | undefined, direction: string) {
  if (!sortKey) return rows;
  return sortBy(rows, SORT_VALUES[sortKey] ?? (({ symbol }) => symbol), direction);
}

const SORT_VALUES: Readonly<Record<string, (row: MarketListRow) => number>> = {
  [MARKETS_SORT_KEY.VOLUME]: (row) => Number(row.turnover_usd ?? Number.NaN),
  [MARKETS_SORT_KEY.CHANGE]: (row) => numberOf(row.price_change),
  [MARKETS_SORT_KEY.OI]: (row) => Number(row.oi_usd ?? Number.NaN),
  [MARKETS_SORT_KEY.PRICE]: (row) => Number(row.price ?? Number.NaN),
};
