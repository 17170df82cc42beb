import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { socketPayloadGenerator } from './socketFrames';
import { sendMessage } from './WebSocketManager';

/** Switched on to watch one channel while working on it. */
export interface ChannelLog {
  logs?: boolean;
  logger?: (label: string, ...values: unknown[]) => void;
}

interface Channel extends ChannelLog {
  name: string;
  /** Absent for the main socket. */
  url?: string;
}

const LOG_TEXTS = { subscribe: 'subscribing...', unsubscribe: 'un-subscribing...' } as const;

/** Sends the frames of one channel. The function stays the same; an empty list sends nothing. */
export function useChannelFrames({ name, url, logs, logger }: Channel) {
  return useMemoizedFn((type: keyof typeof LOG_TEXTS, symbols?: readonly string[]) => {
    if (symbols?.length === 0) return;
    sendMessage(socketPayloadGenerator({ type, name, symbols }), url);
    if (logs) logger?.(`${name}: ${LOG_TEXTS[type]}`, symbols);
  });
}
