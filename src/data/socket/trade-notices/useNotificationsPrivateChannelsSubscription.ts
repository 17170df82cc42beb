/*
 * Keeps the subscription to the private trade notice channels and passes each message to the
 * handler registered for its type. A subscribe goes out when the hook is enabled and again after a
 * reconnect, and an unsubscribe when the component unmounts. Both frames carry the same channel
 * list.
 */
import { useEffect } from 'react';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { stringifyPretty } from '@/calculations/values/records';
import { NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import type { MessageHandlers } from '../account/accountMessages';
import type { SocketFrame } from '../connection/socketFrames';
import type { ChannelLog } from '../connection/useChannelFrames';
import { useVantuWebSocket } from '../connection/useVantuWebSocket';
import { sendMessage } from '../connection/WebSocketManager';

const { TRADE_NOTIFICATIONS, USER_TRADE_V2 } = NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL;
const NAMES = [TRADE_NOTIFICATIONS, USER_TRADE_V2];
const CHANNELS = NAMES.map((name) => ({ name, symbols: ['all'] }));

interface NoticesSubscription extends ChannelLog {
  enabled: boolean;
  /**
   * Handlers keyed by message type.
   */
  updater: MessageHandlers;
}

/** Stays subscribed while it is disabled; the exchange ends it with the login. */
export function useNotificationsPrivateChannelsSubscription({
  enabled,
  updater,
  logger,
  logs,
}: NoticesSubscription) {
  const send = (type: SocketFrame['type']) =>
    sendMessage({ type, payload: { channels: CHANNELS } });
  const subscribe = useMemoizedFn(() => send('subscribe'));

  useVantuWebSocket({
    channelConfigs: {
      enabled,
      names: NAMES,
      onMessage(message) {
        const handle = updater[message.type];
        // A type without a handler is dropped here, before the log, so only handled messages are
        // logged.
        if (!handle) return;
        handle(message);
        if (logs) logger?.('lastMessage', message.type, stringifyPretty(message));
      },
      onReconnect: subscribe,
    },
  });

  // There is no cleanup, so disabling sends no frame and enabling again sends another subscribe.
  // The subscribe function must keep its identity, or this would send a frame on every render.
  useEffect(() => {
    if (enabled) subscribe();
  }, [enabled, subscribe]);
  // Runs on unmount whether or not the hook was enabled at that moment.
  useUnmount(() => send('unsubscribe'));
}
