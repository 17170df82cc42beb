/*
 * Binds the general symbol channel hook to the ticker channel, renaming the focus flag and the
 * updater to what that hook expects, and hands back a way to unsubscribe early.
 */
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import type { SocketMessage } from '../connection/socketFrames';
import { type SymbolSubscription, useSymbolChannel } from '../market-channels/useSymbolChannel';

interface TickerSubscription extends SymbolSubscription {
  updater: (message: SocketMessage) => void;
  isAppFocused?: boolean;
}

export function useTickerSubscription({ updater, isAppFocused, ...options }: TickerSubscription) {
  const send = useSymbolChannel({
    ...options,
    name: SOCKET_CHANNEL.V2_TICKER,
    isFocused: isAppFocused,
    onMessage: updater,
  });
  return {
    // Without an argument this gives up the symbols of the current render.
    handleUnSubscribe: (symbols = options.symbols) => send('unsubscribe', symbols),
  };
}
