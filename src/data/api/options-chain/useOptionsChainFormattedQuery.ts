import { keepPreviousData, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import type { OptionsChainRow, Position } from '@/calculations/records';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { isNaNum, isObject } from '@/config/values/valueTests';
import { useHttpClient } from '../http/HttpClientProvider';
import type { HttpClient } from '../http/httpClient';
import { useApiQuery } from '../requests/useApiQuery';
import { refetchInterval } from '../tickers/refetchInterval';
import { keepChainRows, noteHeldContracts } from './keepChainRows';
import {
  type ChainLayout,
  type OptionsChainView,
  type OptionsChainViews,
  optionsChainViews,
  TShapeViewFilter,
} from './optionsChainViews';
import { type SettlementTime, settlementParameter, settlementText } from './settlementTime';
import type { OptionsChainReply } from './useOptionsChainQuery';

const POLL_MS = 6000;
const PREFETCHED_FRESH_MS = 300_000;

interface FormattedChain extends ChainLayout {
  assetSymbol?: string;
  settleMentTime?: SettlementTime;
}

interface FormattedChainOptions extends FormattedChain {
  pollApi?: boolean;
  /** "all", "calls" or "puts" of the horizontal table; "price", "oi-vol" or "greeks" of the other */
  view?: string;
}

/** One table of the chain. The other tables of the same family come with it, without a request. */
export function useOptionsChainFormattedQuery({
  pollApi,
  view = TShapeViewFilter.ALL,
  ...chain
}: FormattedChainOptions) {
  const name = `${chain.isTShapeTable ? 'tshape' : 'horizontal'}-${view}`;

  return useApiQuery({
    ...formattedChain(chain),
    enabled: Boolean(chain.assetSymbol && settlementText(chain.settleMentTime)),
    refetchInterval: refetchInterval(pollApi, POLL_MS),
    placeholderData: keepPreviousData,
    select: useCallback(
      (views: OptionsChainViews): OptionsChainView | undefined =>
        views[name as keyof OptionsChainViews],
      [name],
    ),
    structuralSharing: keepRowsOnShow,
  });
}

/**
 * The cache asks this for the whole reply and again for the table on show. Only the latter is drawn,
 * and to compare all six costs more than to make them.
 */
const keepRowsOnShow = (previous: unknown, next: unknown) =>
  isView(next) && isView(previous) ? keepChainRows(previous, next) : next;

const isView = (value: unknown): value is OptionsChainView =>
  isObject(value) && 'combinedData' in value;

export function usePrefetchOptionsChainFormatted() {
  const http = useHttpClient();
  const queryClient = useQueryClient();
  return useCallback(
    (chain: FormattedChain) => {
      const { queryKey, request } = formattedChain(chain);
      return queryClient.prefetchQuery({
        queryKey,
        queryFn: async (context) => (await request(http, context)).data,
        staleTime: PREFETCHED_FRESH_MS,
      });
    },
    [http, queryClient],
  );
}

function formattedChain({ assetSymbol, settleMentTime, ...layout }: FormattedChain) {
  const { isTShapeTable = false, isAscending = true, openPositions } = layout;
  const time = settlementText(settleMentTime);
  const params = { asset_symbol: assetSymbol, settlement_time: settlementParameter(time) };

  return {
    // Positions are no part of the key: a change of them shows with the next reply.
    queryKey: [
      CACHE_KEYS.OPTIONS_CHAIN_FORMATTED,
      assetSymbol,
      time,
      isTShapeTable ? 't_shape' : 'horizontal',
      isAscending ? 'asc' : 'desc',
    ],
    request: async (http: HttpClient, { signal }: { signal: AbortSignal }) => ({
      data: await formattedOptionsChainRequest(
        http,
        { ...params, view: TShapeViewFilter.ALL },
        signal,
        isTShapeTable,
        isAscending,
        openPositions,
      ),
    }),
  };
}

/** Fetches a chain and lays it out for every table. A reply without a chain gives empty tables. */
export async function formattedOptionsChainRequest(
  http: HttpClient,
  params: Readonly<Record<string, unknown>>,
  signal?: AbortSignal,
  isTShapeTable = false,
  isAscending = true,
  openPositions?: readonly Position[],
): Promise<OptionsChainViews> {
  const { data } = await http.get<OptionsChainReply>(PRODUCTS_API.optionsChain, { params, signal });
  const chain: unknown = data?.result?.[0]?.chain;
  const strikes = Array.isArray(chain) ? chain.filter(isStrike) : [];
  noteHeldContracts(openPositions);
  return optionsChainViews(strikes, {
    isTShapeTable,
    isAscending,
    openPositions,
  });
}

const isStrike = (row: unknown): row is OptionsChainRow =>
  isObject(row) && 'strike_price' in row && !isNaNum(row.strike_price);
