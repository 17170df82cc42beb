import { useIsFocused } from '@react-navigation/native';
import { useLasting } from '@/calculations/hooks/useLasting';
import type { Ticker } from '@/calculations/records';
import { SOCKET_URLS, SOCKET_V2_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { TICKERS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '@/data/api/http/httpClient';
import type { Reply } from '@/data/api/requests/reply';
import { useApiQuery } from '@/data/api/requests/useApiQuery';
import { refetchInterval } from '@/data/api/tickers/refetchInterval';
import { tickersReceived } from '@/data/api/tickers/tickerStore';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { lastTradedPriceBurst } from '@/data/socket/last-traded-price/lastTradedPriceStore';

const PRICE_FEED = SOCKET_V2_URLS[ENV] ?? SOCKET_URLS[ENV];
/** The feed is mostly back within a moment. */
const PATIENCE_MS = 3000;

/** Without their feed prices would stand still beside lists that go on being fetched. */
export function useFetchedPrices(symbols: readonly string[]) {
  const isFeedDown = useSocketConnectionStore(
    ({ connectionStatuses }) => connectionStatuses[PRICE_FEED] !== READY_STATE.OPEN,
  );
  const isFocused = useIsFocused();
  const enabled = useLasting(isFeedDown, PATIENCE_MS) && isFocused;
  useApiQuery({
    queryKey: [CACHE_KEYS.TICKER_SYMBOL, ...symbols],
    enabled,
    refetchInterval: refetchInterval(enabled),
    staleTime: 0,
    notifyOnChangeProps: [],
    async request(http, { signal }) {
      await Promise.allSettled(symbols.map((symbol) => fetchPrice(http, symbol, signal)));
      return { data: { success: true } };
    },
  });
}

async function fetchPrice(http: HttpClient, symbol: string, signal: AbortSignal) {
  const { data } = await http.get<Reply<Ticker>>(TICKERS_API.singleTicker(symbol), { signal });
  const ticker = data.result;
  if (!ticker?.close) return;
  tickersReceived([ticker]);
  lastTradedPriceBurst.add([symbol, ticker.close]);
}
