/*
 * Works out which contracts need a mark price and keeps one subscription for them. The outer
 * component gathers symbols from login, positions and selection, and decides whether the channel
 * may run. The inner one exists while it may, and feeds what arrives into the burst in front of
 * the store.
 */
import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { log } from '@/config/reporting/log';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useHeldSymbols } from '../account/openPositions';
import { useIsMarketChannelOpen } from '../market-channels/useIsMarketChannelOpen';
import { useTradeStore } from '../trade-screen/tradeStore';
import { markPriceBurst } from './markPriceStore';
import { useMarkPriceSubscription } from './useMarkPriceSubscription';

/** Keeps the prices of the contracts that the user holds or has selected. */
export function MarkPriceHandlerComponent({ isAppFocused }: { isAppFocused: boolean }) {
  const { isAuthenticated } = useAuthToken();
  const selectedSymbol = useTradeStore((state) => state.symbol);
  const heldSymbols = useHeldSymbols();
  // Held contracts come first and `uniq` keeps the first occurrence: held SOLUSD and BTCUSD with
  // BTCUSD selected give SOLUSD, BTCUSD. `compact` drops an empty selection. The array is new on
  // every render, which `useSymbolChannel` absorbs by comparing the contents.
  const symbols = uniq(compact([...(isAuthenticated ? heldSymbols : []), selectedSymbol]));

  const isOpen = useIsMarketChannelOpen(SOCKET_CHANNEL.MARK_PRICE, isAppFocused);
  // Unmounting is what ends the subscription: `useSymbolChannel` gives up its symbols then, so
  // `enabled` can stay true below.
  return isOpen && symbols.length > 0 ? <MarkPriceSubscription symbols={symbols} /> : null;
}

function MarkPriceSubscription({ symbols }: { symbols: readonly string[] }) {
  useMarkPriceSubscription({
    symbols,
    enabled: true,
    logs: false,
    logger: log.socket,
    updater: markPriceBurst.add,
  });
  return null;
}
