/*
 * Subscribes the private channels of the current margin mode while enabled and passes their
 * messages to the updater. One effect compares the mode and the flag with what two refs remember,
 * and from that gives up channels, subscribes or does nothing. The caller's reset runs before each
 * subscription, also after a reconnect, so new data does not mix with the old.
 */
import { useEffect, useRef } from 'react';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { MARGIN_MODE } from '@/config/constants/trading';
import { log } from '@/config/reporting/log';
import type { ChannelEntry, SocketFrame } from '../connection/socketFrames';
import type { ChannelLog } from '../connection/useChannelFrames';
import { useVantuWebSocket } from '../connection/useVantuWebSocket';
import { sendMessage } from '../connection/WebSocketManager';
import type { MessageHandlers } from './accountMessages';
import {
  CROSS_CHANNELS,
  getChannelsForMarginMode,
  PORTFOLIO_CHANNELS,
  PRIVATE_CHANNEL_NAMES,
} from './privateChannels';

interface PrivateChannelsSubscription extends ChannelLog {
  enabled: boolean;
  updater: MessageHandlers;
  /** Nothing is subscribed until it is known. */
  marginMode: string | null | undefined;
  /** Called before every subscription. */
  resetPrivateChannels: () => void;
}

/** Follows the channels of the user's margin mode on the main socket. */
export function usePrivateChannelsSubscription({
  enabled,
  updater,
  marginMode,
  resetPrivateChannels,
  logger = log.debug,
  logs = false,
}: PrivateChannelsSubscription) {
  // Starts with the first mode, so the first run of the effect sees no switch.
  const rememberedMode = useRef(marginMode);
  const isSubscribed = useRef(false);

  const note = (text: string, value?: unknown) => {
    if (logs) logger(text, value);
  };

  function send(type: SocketFrame['type'], text: string, channels: readonly ChannelEntry[]) {
    const frame: SocketFrame = { type, payload: { channels } };
    note(text, frame);
    sendMessage(frame);
  }

  function subscribe(text = 'subscribing private channels...') {
    resetPrivateChannels();
    send('subscribe', text, getChannelsForMarginMode(marginMode));
  }

  const unsubscribe = () =>
    send('unsubscribe', 'un-subscribing private channels...', getChannelsForMarginMode(marginMode));

  /** Gives up only what the new mode lacks; the rest is subscribed once more. */
  function leaveMode(former: string) {
    note('Margin mode changed', { currMarginMode: marginMode, prevMarginMode: former });
    // Channels are given up only for a switch between cross and portfolio; for other modes nothing
    // is sent here.
    if (former === MARGIN_MODE.PORTFOLIO && marginMode === MARGIN_MODE.CROSS) {
      send('unsubscribe', 'Unsubscribing from PORTFOLIO_CHANNEL', PORTFOLIO_CHANNELS);
    } else if (former === MARGIN_MODE.CROSS && marginMode === MARGIN_MODE.PORTFOLIO) {
      send('unsubscribe', 'Unsubscribing from CROSS_MARGIN_CHANNEL', CROSS_CHANNELS);
    }
    if (enabled) note('Resubscribing with new margin mode channels');
  }

  useVantuWebSocket({
    channelConfigs: {
      enabled,
      names: PRIVATE_CHANNEL_NAMES,
      // A message whose type has no handler is dropped.
      onMessage: (message) => updater[message.type]?.(message),
      onReconnect: () => subscribe('Reconnecting private channels...'),
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only these two decide what is followed.
  useEffect(() => {
    const former = rememberedMode.current;
    rememberedMode.current = marginMode;
    // A mode that becomes known after null or undefined does not count as a switch.
    if (former && marginMode && former !== marginMode) {
      leaveMode(former);
      // Lets the last step of this same run subscribe again. From cross to portfolio while
      // enabled, the cross channels are given up, the reset is called, and the base and portfolio
      // channels are subscribed.
      isSubscribed.current = false;
    }
    if (!enabled && isSubscribed.current) {
      unsubscribe();
      isSubscribed.current = false;
    }
    // The ref keeps a later run of the effect from subscribing a second time while nothing was
    // given up.
    if (enabled && marginMode && !isSubscribed.current) {
      subscribe();
      isSubscribed.current = true;
    }
  }, [enabled, marginMode]);

  useUnmount(() => {
    note('Private Channels: unmounting...');
    unsubscribe();
  });
}
