/*
 * Follows last-traded prices for a list of symbols on the main socket or on the one at `url`. An
 * effect sends the subscription when `enabled` turns true and withdraws it when that ends. In
 * between, each message is an object of prices by symbol, taken apart and passed to `updater` one
 * price at a time.
 */
import { useEffect } from 'react';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import type { Numeric } from '@/calculations/numeric';
import { SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { isNaNum, isObject } from '@/config/values/valueTests';
import { type ChannelLog, useChannelFrames } from '../connection/useChannelFrames';
import { useVantuWebSocket } from '../connection/useVantuWebSocket';

interface LastTradedSubscription extends ChannelLog {
  symbols: readonly string[];
  enabled: boolean;
  updater?: (symbol: string, price: Numeric) => void;
  /** Absent for the main socket. */
  url?: string;
}

const name = SOCKET_CHANNEL.LAST_TRADED;

export function useLastTradedSubscription({
  symbols,
  enabled,
  updater,
  url,
  ...log
}: LastTradedSubscription) {
  const send = useChannelFrames({ name, url, ...log });
  const subscribe = useMemoizedFn(() => send('subscribe', symbols));
  const unsubscribe = useMemoizedFn(() => send('unsubscribe', symbols));

  // A reconnect does not change `enabled`, so the effect below stays quiet and `onReconnect` has
  // to send the subscription again.
  useVantuWebSocket({
    channelConfigs: {
      name,
      enabled,
      webSocketUrl: url,
      onReconnect: subscribe,
      onMessage({ data }) {
        if (!isObject(data)) return;
        for (const [symbol, price] of Object.entries(data)) {
          // Checked per price, so one unreadable value does not cost the others: of `{ BTCUSD:
          // '2.50', ETHUSD: null }` BTCUSD still gets through.
          if (!isNaNum(price)) updater?.(symbol, price);
        }
      },
    },
  });

  useEffect(() => {
    // Without a subscription there is no cleanup either, so a hook that was never enabled sends no
    // unsubscribe.
    if (!enabled) return;
    subscribe();
    return unsubscribe;
  }, [enabled, subscribe, unsubscribe]);
}
