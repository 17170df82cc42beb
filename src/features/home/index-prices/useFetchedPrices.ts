import { useIsFocused } from '@react-navigation/native';
import { useLasting } from '@/calculations/hooks/useLasting';
import { numberOf } from '@/calculations/numeric';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import type { Ticker } from '@/calculations/records';
import { SOCKET_URLS, SOCKET_V2_URLS } from '@/config/environment/addresses';
import {
  VANILLA_SETTLING_ASSET,
  VANILLA_SETTLING_ASSET_INR,
} from '@/config/environment/appConstants';
import { ENV } from '@/config/environment/environment';
import { TICKERS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { HttpClient } from '@/data/api/http/httpClient';
import type { Reply } from '@/data/api/requests/reply';
import { useApiQuery } from '@/data/api/requests/useApiQuery';
import { useSettingsSelectors } from '@/data/api/settings/useSettingsSelectors';
import { refetchInterval } from '@/data/api/tickers/refetchInterval';
import { tickersReceived } from '@/data/api/tickers/tickerStore';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { lastTradedPriceBurst } from '@/data/socket/last-traded-price/lastTradedPriceStore';
import { spotPriceBurst } from '@/data/socket/spot-price/spotPriceStore';

/** Tells how prices have changed, and what coins are worth. */
const MAIN_FEED = SOCKET_URLS[ENV];
const LAST_PRICE_FEED = SOCKET_V2_URLS[ENV] ?? MAIN_FEED;
/** The feed is mostly back within a moment. */
const PATIENCE_MS = 3000;

/**
 * Without their feed prices would stand still beside lists that go on being fetched, and so would the
 * coins that the user owns. Either feed may be away alone.
 */
export function useFetchedPrices(coins: readonly string[]) {
  const { assetToFiatValue } = useSettingsSelectors();
  const areFeedsLive = useSocketConnectionStore(
    (state) => isLiveIn(state, MAIN_FEED) && isLiveIn(state, LAST_PRICE_FEED),
  );
  const isFocused = useIsFocused();
  const enabled = useLasting(!areFeedsLive, PATIENCE_MS) && isFocused;
  useApiQuery({
    queryKey: [CACHE_KEYS.TICKER_SYMBOL, ...coins],
    enabled,
    refetchInterval: refetchInterval(enabled),
    staleTime: 0,
    notifyOnChangeProps: [],
    async request(http, { signal }) {
      const rate = numberOf(assetToFiatValue);
      await Promise.allSettled(coins.map((coin) => fetchPrice(http, coin, rate, signal)));
      return { data: { success: true } };
    },
  });
}

const isLiveIn = (
  { connectionStatuses, isMuteMap }: ReturnType<typeof useSocketConnectionStore.getState>,
  feed: string,
) => connectionStatuses[feed] === READY_STATE.OPEN && !isMuteMap[feed];

/** `rate` is the INR price of one USD. */
async function fetchPrice(http: HttpClient, coin: string, rate: number, signal: AbortSignal) {
  const symbol = coin + VANILLA_SETTLING_ASSET;
  const { data } = await http.get<Reply<Ticker>>(TICKERS_API.singleTicker(symbol), { signal });
  const ticker = data.result;
  if (!ticker?.close) return;
  tickersReceived([ticker]);
  // Those of a live feed are newer.
  if (!isLiveIn(useSocketConnectionStore.getState(), LAST_PRICE_FEED)) {
    lastTradedPriceBurst.add([symbol, ticker.close]);
  }
  const index = numberOf(ticker.spot_price);
  if (index)
    spotPriceBurst.add([spotSymbolCreator(coin, VANILLA_SETTLING_ASSET_INR), index * rate]);
}
