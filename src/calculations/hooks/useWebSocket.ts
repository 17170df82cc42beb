import { useEffect, useRef, useState } from 'react';

import { useLatest } from './useLatest';
import { useMemoizedFn } from './useMemoizedFn';

export const ReadyState = { CONNECTING: 0, OPEN: 1, CLOSING: 2, CLOSED: 3 } as const;

type Handler<Name extends keyof WebSocketEventMap> = (
  event: WebSocketEventMap[Name],
  socket: WebSocket,
) => void;

export interface WebSocketOptions {
  /** Attempts after a lost connection, counted anew after each successful one. */
  maxRetries?: number;
  /** Milliseconds before each attempt. */
  reconnectInterval?: number;
  /** Whether to connect on its own; turning it off leaves an open connection open. */
  enabled?: boolean;
  protocols?: string | string[];
  onOpen?: Handler<'open'>;
  onClose?: Handler<'close'>;
  onMessage?: Handler<'message'>;
  onError?: Handler<'error'>;
}

/** One WebSocket connection that lives as long as its component and reopens when it drops. */
export function useWebSocket(url: string, options: WebSocketOptions = {}) {
  const { maxRetries = 3, reconnectInterval = 3000, enabled = true, protocols } = options;
  const handlers = useLatest(options);

  const [latestMessage, setLatestMessage] = useState<MessageEvent>();
  const [connectionStatus, setConnectionStatus] = useState<number>(ReadyState.CLOSED);

  const socket = useRef<WebSocket>(undefined);
  const retries = useRef(0);
  const reconnectTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isUnmounted = useRef(false);

  const open = useMemoizedFn(() => {
    if (isUnmounted.current) return;
    clearTimeout(reconnectTimer.current);
    socket.current?.close();

    const opened = new WebSocket(url, protocols);
    socket.current = opened;
    setConnectionStatus(ReadyState.CONNECTING);

    // A socket that a later one has replaced still reports its end.
    const isCurrent = () => !isUnmounted.current && socket.current === opened;

    opened.onerror = (event) => {
      if (!isCurrent()) return;
      reconnect();
      handlers.current.onError?.(event, opened);
      setConnectionStatus(opened.readyState || ReadyState.CLOSED);
    };
    opened.onopen = (event) => {
      if (!isCurrent()) return;
      handlers.current.onOpen?.(event, opened);
      retries.current = 0;
      setConnectionStatus(opened.readyState || ReadyState.OPEN);
    };
    opened.onmessage = (event) => {
      if (!isCurrent()) return;
      handlers.current.onMessage?.(event, opened);
      setLatestMessage(event);
    };
    opened.onclose = (event) => {
      if (!isCurrent()) return;
      reconnect();
      handlers.current.onClose?.(event, opened);
      setConnectionStatus(opened.readyState || ReadyState.CLOSED);
    };
  });

  const reconnect = useMemoizedFn(() => {
    if (retries.current >= maxRetries || socket.current?.readyState === ReadyState.OPEN) return;
    clearTimeout(reconnectTimer.current);
    reconnectTimer.current = setTimeout(() => {
      open();
      retries.current += 1;
    }, reconnectInterval);
  });

  const connect = useMemoizedFn(() => {
    retries.current = 0;
    open();
  });

  const disconnect = useMemoizedFn(() => {
    clearTimeout(reconnectTimer.current);
    retries.current = maxRetries;
    socket.current?.close();
  });

  const sendMessage = useMemoizedFn((data: Parameters<WebSocket['send']>[0]) => {
    if (socket.current?.readyState !== ReadyState.OPEN) throw new Error('WebSocket disconnected');
    socket.current.send(data);
  });

  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
      disconnect();
    };
  }, [disconnect]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new address needs a new connection.
  useEffect(() => {
    if (enabled) connect();
  }, [url, enabled, connect]);

  return {
    latestMessage,
    connectionStatus,
    webSocketIns: socket.current,
    connect,
    disconnect,
    sendMessage,
  };
}
