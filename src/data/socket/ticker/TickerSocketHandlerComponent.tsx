/*
 * Turns the screen in front into a live ticker subscription. The active screen picks a symbol list
 * from the map built out of the selected contract and the held positions. A child that renders
 * nothing holds the subscription, and it is mounted only while the channel is open and the list
 * has symbols.
 */
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { log } from '@/config/reporting/log';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useHeldSymbols } from '../account/openPositions';
import { useIsMarketChannelOpen } from '../market-channels/useIsMarketChannelOpen';
import { useTradeStore } from '../trade-screen/tradeStore';
import { generateSubscriptionMap } from './generateSubscriptionMap';
import { tickerQueryCacheUpdater } from './tickerBurst';
import { useTickerSubscription } from './useTickerSubscription';

/** Keeps the tickers of the few contracts that the screen in front shows. */
export function TickerSocketHandlerComponent({ isAppFocused }: { isAppFocused: boolean }) {
  const activeScreen = useDeviceDetailsStore(activeScreenSelector);
  const tradeSymbol = useTradeStore((state) => state.symbol);
  // A screen without an entry, such as Search, or no screen yet gives an empty list, which keeps
  // the child unmounted.
  const symbols = generateSubscriptionMap(tradeSymbol, useHeldSymbols())[activeScreen ?? ''] ?? [];

  const isOpen = useIsMarketChannelOpen(SOCKET_CHANNEL.V2_TICKER, isAppFocused);
  return isOpen && symbols.length > 0 ? <TickerSubscription symbols={symbols} /> : null;
}

function TickerSubscription({ symbols }: { symbols: readonly string[] }) {
  useTickerSubscription({
    symbols,
    enabled: true,
    isAppFocused: true,
    logs: false,
    logger: log.socket,
    updater: tickerQueryCacheUpdater,
  });
  return null;
}
