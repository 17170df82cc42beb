import { useLatest } from '@/calculations/hooks/useLatest';
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import type { SocketMessage } from '../connection/socketFrames';
import { type SymbolSubscription, useSymbolChannel } from './useSymbolChannel';

interface MarketSubscription extends SymbolSubscription {
  updater: (message: SocketMessage) => void;
  /** Clears the caller's data when a contract is no longer followed. */
  reset?: () => void;
  isAppFocused?: boolean;
}

/** Recent trades of the first symbol. */
export function useAllTradesSubscription(options: MarketSubscription) {
  const [followed] = options.symbols;
  const update = useUpdaterOnNextFrame(options);
  useFirstSymbolChannel(SOCKET_CHANNEL.ALL_TRADES, {
    ...options,
    updater(message) {
      const isSnapshot = message.type === SOCKET_CHANNEL.ALL_TRADES_SNAPSHOT;
      if (isSnapshot || message.symbol === followed) update(message);
    },
  });
}

/** The order book of the first symbol. */
export function useL2OrderBookSubscription(options: MarketSubscription) {
  const updater = useUpdaterOnNextFrame(options);
  useFirstSymbolChannel(SOCKET_CHANNEL.L2_ORDERBOOK, { ...options, updater });
}

/** The funding rate of the first symbol. */
export const useFundingRateSubscription = (options: MarketSubscription) =>
  useFirstSymbolChannel(SOCKET_CHANNEL.FUNDING_RATE, options);

/** Changes of the order books of all symbols. */
export function useOrderBookSubscription({
  updater,
  reset,
  isAppFocused,
  ...options
}: MarketSubscription) {
  useSymbolChannel({
    ...options,
    name: SOCKET_CHANNEL.L2_UPDATES,
    isFocused: isAppFocused,
    onMessage: updater,
    onRelease: reset,
    subscribesAfterReconnect: false,
  });
}

function useFirstSymbolChannel(
  name: string,
  { symbols, updater, reset, isAppFocused = true, ...options }: MarketSubscription,
) {
  useSymbolChannel({
    ...options,
    name,
    symbols: symbols.slice(0, 1),
    isFocused: isAppFocused,
    onMessage: updater,
    // What is on show stays while the app is out of focus.
    onRelease: isAppFocused ? reset : undefined,
    subscribesAfterReconnect: false,
  });
}

/** Updates with the next frame on the display, unless another contract is followed by then. */
function useUpdaterOnNextFrame({ symbols: [followed], updater }: MarketSubscription) {
  const latest = useLatest(followed);
  return (message: SocketMessage) => {
    requestAnimationFrame(() => {
      if (latest.current === followed) updater(message);
    });
  };
}
