import { difference } from 'es-toolkit/array/difference';
import { xor } from 'es-toolkit/array/xor';
import { useEffect, useRef } from 'react';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import type { SocketMessage } from '../connection/socketFrames';
import { type ChannelLog, useChannelFrames } from '../connection/useChannelFrames';
import { useVantuWebSocket } from '../connection/useVantuWebSocket';

const NONE: readonly string[] = [];

/** What every market subscription takes. */
export interface SymbolSubscription extends ChannelLog {
  symbols: readonly string[];
  enabled: boolean;
}

interface SymbolChannel extends SymbolSubscription {
  name: string;
  /** Out of focus nothing is followed; absent counts as focused. */
  isFocused?: boolean;
  onMessage: (message: SocketMessage) => void;
  /** Called before symbols are given up. */
  onRelease?: () => void;
  subscribesAfterReconnect?: boolean;
}

/** Follows the symbols on one channel of the main socket and tells the exchange only what changed. */
export function useSymbolChannel({
  name,
  symbols,
  enabled,
  isFocused = true,
  onMessage,
  onRelease,
  subscribesAfterReconnect = true,
  ...log
}: SymbolChannel) {
  const wanted = useSameSymbols(enabled && isFocused ? symbols : NONE);
  const followed = useRef(NONE);
  const send = useChannelFrames({ name, ...log });

  // Registered first, so that nothing arrives after the end and before the first subscription.
  useVantuWebSocket({
    channelConfigs: {
      name,
      enabled: wanted.length > 0,
      onMessage,
      onReconnect: subscribesAfterReconnect ? () => send('subscribe', wanted) : undefined,
    },
  });

  const follow = (next: readonly string[]) => {
    const given = difference(followed.current, next);
    if (given.length > 0) onRelease?.();
    send('unsubscribe', given);
    send('subscribe', difference(next, followed.current));
    followed.current = next;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another set of symbols matters.
  useEffect(() => follow(wanted), [wanted]);
  useUnmount(() => follow(NONE));

  return send;
}

/** The earlier list while the new one holds the same symbols in whatever order. */
function useSameSymbols(symbols: readonly string[]) {
  const kept = useRef(symbols);
  if (xor(kept.current, symbols).length > 0) kept.current = symbols;
  return kept.current;
}
