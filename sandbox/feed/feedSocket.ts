import type { WebSocket } from 'ws';
import type { TradingAccount } from '../world/account';

/** One connected client: what it has subscribed, and whose private channels it may hear. */
export interface FeedSocket {
  socket: WebSocket;
  /** The second socket carries a few channels only. */
  isSecond: boolean;
  /** Symbols by channel. */
  channels: Map<string, Set<string>>;
  account?: TradingAccount;
  /** The last text sent under a key, so that unchanged records are not repeated. */
  lastSent: Map<string, string>;
  /** Sends one frame, through whatever disturbance is switched on. */
  send(frame: object): void;
}

export function hears({ channels }: FeedSocket, channel: string, symbol = 'all'): boolean {
  return channels.get(channel)?.has(symbol) ?? false;
}

/** Sends a record only if it differs from the one sent last under the same key. */
export function sendIfNew(socket: FeedSocket, key: string, frame: object): boolean {
  const text = JSON.stringify(frame);
  if (socket.lastSent.get(key) === text) return false;
  socket.lastSent.set(key, text);
  socket.send(frame);
  return true;
}
