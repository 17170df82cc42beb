import { useMemo } from 'react';
import { ContractType } from '@/config/constants/trading';
import { MARKETS_TAB_INDEX, type MarketsSort } from '@/data/api/markets/marketsStore';
import type { RedactedTicker } from '@/data/api/tickers/useProductsRedactedTickerQuery';
import {
  isNewProduct,
  tickerRedactedDataFormatter,
  tickerSorter,
} from '../market-lists/marketListItems';
import { useMarketTickers } from '../market-lists/useMarketTickers';

const ALL = 'all';
const NEW = 'new';
const NO_TICKERS: readonly RedactedTicker[] = [];

interface FuturesList {
  /** The tag that the user has chosen. */
  activeStripItem: string;
  sort: MarketsSort;
}

/** The futures with one tag. Another tag chooses among those at hand and sends no request. */
export function useFuturesRedacted({ activeStripItem, sort }: FuturesList) {
  const { tickers = NO_TICKERS, ...list } = useMarketTickers({
    tabIndex: MARKETS_TAB_INDEX.FUTURES,
    contractTypes: [ContractType.PERPETUAL_FUTURES, ContractType.FUTURES],
    sort,
  });
  const futuresTableData = useMemo(
    () =>
      tickerSorter(tickerRedactedDataFormatter(filteredFuturesByTagFunc(tickers, activeStripItem))),
    [tickers, activeStripItem],
  );
  return {
    ...list,
    futureTags: useMemo(() => createTagsList(tickers), [tickers]),
    futuresTableData,
    showLoader: tickers === NO_TICKERS,
  };
}

/** Each tag that any of the contracts has, after the one that all pass; empty without contracts. */
export const createTagsList = (tickers: readonly RedactedTicker[]) =>
  tickers.length > 0 ? [...new Set([ALL, ...tickers.flatMap(({ tags }) => tags ?? [])])] : [];

export const filteredFuturesByTagFunc = (tickers: readonly RedactedTicker[], tag: string) =>
  tickers.filter((ticker) => futuresFilterPredicate(ticker, tag));

export function futuresFilterPredicate(ticker: Pick<RedactedTicker, 'tags'>, tag: string) {
  if (tag === ALL) return true;
  return tag === NEW ? isNewProduct(ticker) : (ticker.tags?.includes(tag) ?? false);
}
