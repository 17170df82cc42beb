import type { NotifyOnChangeProps } from '@tanstack/react-query';
import { useRefreshByUser } from '@/data/api/cache/useRefreshByUser';
import { MARKETS_SORT_KEY } from '@/data/api/markets/marketSortKeys';
import {
  type MarketsSort,
  marketsActiveMarketsTabIndexSelector,
  useMarketsStore,
} from '@/data/api/markets/marketsStore';
import { useProductsRedactedTickerQuery } from '@/data/api/tickers/useProductsRedactedTickerQuery';
import { useAreMarketsInFront } from '../useAreMarketsInFront';

interface MarketTickers {
  /** The tab that shows the list. Prices are asked for only while the user looks at it. */
  tabIndex: number;
  contractTypes: readonly string[];
  underlying?: string;
  /** What the exchange sorts by; absent where the client does. */
  sort?: MarketsSort;
  notifyOnChangeProps?: NotifyOnChangeProps;
}

/** The contracts of one tab of the markets screen, with their newest prices. */
export function useMarketTickers({
  tabIndex,
  contractTypes,
  underlying,
  sort,
  notifyOnChangeProps,
}: MarketTickers) {
  const isActiveTab = useMarketsStore(marketsActiveMarketsTabIndexSelector) === tabIndex;
  const isMarketsActive = useAreMarketsInFront();
  const { data, refetch } = useProductsRedactedTickerQuery({
    contractType: contractTypes.join(),
    sortOrder: sort?.sortDirection,
    activeSortKey: formatSortKey(sort?.activeSortKey),
    underlyingAssetSymbol: underlying,
    pollApi: isActiveTab && isMarketsActive,
    notifyOnChangeProps,
  });
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);

  return {
    /** Absent until the exchange has answered once. */
    tickers: data?.result,
    isActiveTab,
    isRefetching: isRefetchingByUser,
    refetchProducts: refetchByUser,
  };
}

/** The exchange's name for what a column sorts by; absent where it knows none. */
export const formatSortKey = (key: string | undefined) => SERVER_SORT_FIELDS[key ?? ''];

const SERVER_SORT_FIELDS: Readonly<Record<string, string | undefined>> = {
  [MARKETS_SORT_KEY.ATM]: 'near_atm',
  [MARKETS_SORT_KEY.CHANGE]: 'ltp_change_24h',
  [MARKETS_SORT_KEY.CONTRACT]: 'strike_price',
  [MARKETS_SORT_KEY.OI]: 'oi_value_usd',
  [MARKETS_SORT_KEY.PRICE]: 'close',
  [MARKETS_SORT_KEY.VOLUME]: 'turnover',
};
