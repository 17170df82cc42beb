import { useEffect } from 'react';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import type { SocketMessage } from '../connection/socketFrames';
import { type ChannelLog, useChannelFrames } from '../connection/useChannelFrames';
import { useVantuWebSocket } from '../connection/useVantuWebSocket';

export interface NoticeSubscription extends ChannelLog {
  enabled: boolean;
  updater?: (message: SocketMessage) => void;
}

interface NoticeChannel extends NoticeSubscription {
  name: string;
  symbols?: readonly string[];
  /** Absent for the main socket. */
  url?: string;
}

/** A channel that stays subscribed while the client is away, and is asked anew when it returns. */
export function useNoticeChannel({ name, symbols, url, enabled, updater, ...log }: NoticeChannel) {
  const send = useChannelFrames({ name, url, ...log });
  const subscribe = useMemoizedFn(() => send('subscribe', symbols));

  useVantuWebSocket({
    channelConfigs: {
      name,
      enabled,
      webSocketUrl: url,
      onMessage: (message) => updater?.(message),
      onReconnect: subscribe,
    },
  });

  useEffect(() => {
    if (enabled) subscribe();
  }, [enabled, subscribe]);
  useUnmount(() => send('unsubscribe', symbols));
}
