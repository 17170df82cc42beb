import { keepPreviousData, type NotifyOnChangeProps } from '@tanstack/react-query';
import type { Numeric } from '@/calculations/numeric';
import { SORT_ORDER } from '@/config/constants/trading';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';
import { refetchInterval } from './refetchInterval';

/** A contract in the lists of the markets screen. */
export interface RedactedTicker {
  product_id: number;
  symbol: string;
  contract_type: string;
  underlying_asset_symbol?: string;
  description?: string;
  tags?: string[];
  leverage?: Numeric;
  close?: Numeric | null;
  /** In percent */
  ltp_change_24h?: Numeric | null;
  /** Ready for display, such as "$1.23B", as is the open interest. */
  turnover_usd?: string;
  oi_value_usd?: string;
  product_trading_status?: string;
}

interface RedactedTickerList {
  /** Comma-separated */
  contractType: string;
  sortOrder?: string;
  /** A sort field of the server */
  activeSortKey?: string;
  underlyingAssetSymbol?: string;
  /** More parameters. Only the settlement time leads to a cache entry of its own. */
  filter?: { settlement_time?: string } & Record<string, unknown>;
  pollApi: boolean;
  notifyOnChangeProps?: NotifyOnChangeProps;
}

/** Fetches only while it polls; otherwise it watches what is cached. */
export function useProductsRedactedTickerQuery(list: RedactedTickerList) {
  const { contractType, sortOrder, activeSortKey, underlyingAssetSymbol, filter, pollApi } = list;
  const keyParts = [
    contractType,
    sortOrder,
    activeSortKey,
    filter?.settlement_time,
    underlyingAssetSymbol,
  ];

  return useApiQuery<Reply<RedactedTicker[]>>({
    queryKey: [CACHE_KEYS.PRODUCTS_REDACTED_TICKERS, ...keyParts.filter(Boolean)],
    enabled: pollApi,
    refetchInterval: refetchInterval(pollApi),
    placeholderData: keepPreviousData,
    notifyOnChangeProps: list.notifyOnChangeProps,
    // Nearly every row has changed; a search for those that have not would cost more than it spares.
    structuralSharing: false,
    request: (http, { signal }) =>
      http
        .get<Reply<RedactedTicker[]>>(PRODUCTS_API.productsTickerRedacted, {
          params: {
            contract_types: contractType,
            redacted: true,
            order_by: sortOrder ? directionOf(sortOrder) : undefined,
            sort_by: activeSortKey || undefined,
            underlying_asset_symbol: underlyingAssetSymbol || undefined,
            ...filter,
          },
          signal,
        })
        .then(withRows(rowWith('symbol'))),
  });
}

const directionOf = (sortOrder: string) => (sortOrder === SORT_ORDER.ASCEND ? 'asc' : 'desc');
