import { useEffect, useLayoutEffect, useRef } from 'react';
import type { ChannelSubscriberConfig } from './channelSubscribers';
import { ws } from './WebSocketManager';

/**
 * Registers one subscriber for as long as its component lives. Sends nothing: subscribers send
 * their own frames through `sendMessage`.
 */
export function useVantuWebSocket({ channelConfigs }: { channelConfigs: ChannelSubscriberConfig }) {
  const subscriber = useRef(channelConfigs);

  useLayoutEffect(() => {
    subscriber.current = channelConfigs;
  });

  useEffect(() => {
    ws.addSubscribers(subscriber);
    return () => ws.removeSubscribers(subscriber);
  }, []);

  return ws;
}
