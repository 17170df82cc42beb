import {
  NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL,
  SOCKET_CHANNEL,
} from '@/config/environment/socketChannels';
import { SentryTracker } from '@/config/reporting/crashReports';
import { basicLog } from './basicLog';
import type { SocketMessage } from './socketFrames';

export interface ChannelSubscriberConfig {
  /** Whether the subscriber wants callbacks now. */
  enabled: boolean;
  /** The one channel to listen to. Channels stay the same for the subscriber's whole life. */
  name?: string;
  /** Several channels, in place of `name`. */
  names?: readonly string[];
  onMessage: (message: SocketMessage) => void;
  /** The socket is open again after a loss: the place to subscribe again. */
  onReconnect?: () => void;
  onClose?: () => void;
  /** Absent for the main socket. */
  webSocketUrl?: string;
}

/** Always holds the subscriber's latest configuration; the holder itself never changes. */
export interface ChannelSubscriberRef {
  current: ChannelSubscriberConfig;
}

/** Message types that arrive on a channel beside the one with the channel's own name. */
const FURTHER_TYPES: Readonly<Record<string, readonly string[]>> = {
  [SOCKET_CHANNEL.ALL_TRADES]: [SOCKET_CHANNEL.ALL_TRADES_SNAPSHOT],
  [NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL.TRADE_NOTIFICATIONS]: ['pnl', 'self_trade', 'auto_topup'],
};

/** The subscribers of one socket, found by the type of a message without asking each of them. */
export class ChannelSubscribers {
  private readonly all = new Set<ChannelSubscriberRef>();
  private readonly byType = new Map<string, readonly ChannelSubscriberRef[]>();

  add(subscriber: ChannelSubscriberRef) {
    if (this.all.has(subscriber)) return;
    this.all.add(subscriber);
    for (const type of typesFor(subscriber.current)) {
      this.byType.set(type, [...(this.byType.get(type) ?? []), subscriber]);
    }
  }

  remove(subscriber: ChannelSubscriberRef) {
    if (!this.all.delete(subscriber)) return;
    for (const [type, subscribers] of this.byType) {
      this.byType.set(
        type,
        subscribers.filter((other) => other !== subscriber),
      );
    }
  }

  find(matches: (config: ChannelSubscriberConfig) => boolean) {
    return [...this.all].find(({ current }) => matches(current));
  }

  deliver(message: SocketMessage) {
    for (const { current } of this.byType.get(message.type) ?? []) {
      if (!current.enabled) continue;
      try {
        current.onMessage(message);
      } catch (error) {
        reportFailure(message.type, error);
      }
    }
  }

  /** Calls the callback of every subscriber that wants to be called now. */
  tell(event: 'onReconnect' | 'onClose') {
    for (const { current } of [...this.all]) {
      if (!current.enabled) continue;
      try {
        current[event]?.();
      } catch (error) {
        reportFailure(event, error);
      }
    }
  }
}

function typesFor({ name, names = name === undefined ? [] : [name] }: ChannelSubscriberConfig) {
  return new Set(names.flatMap((channel) => [channel, ...(FURTHER_TYPES[channel] ?? [])]));
}

const reportedCauses = new Set<string>();

/**
 * One subscriber that fails must not cost the others their message. Frames come by the hundred, so
 * each cause is reported once.
 */
function reportFailure(cause: string, error: unknown) {
  basicLog('WebSocketConnection', 'a subscriber failed on', cause);
  if (reportedCauses.has(cause)) return;
  reportedCauses.add(cause);
  SentryTracker.error('Socket subscriber failed', error, { cause });
}
