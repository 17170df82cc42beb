import type { TradingAccount } from './account';
import type { Market } from './market';
import type { News } from './news';
import type { ServiceStatus } from './serviceStatus';
import type { QrLogin, SentCode, Session, SignInStep } from './session';
import type { IdentityCheck, User } from './user';

/** The whole exchange as plain state. Functions beside it change it and tell what happened. */
export interface World {
  market: Market;
  /** Dates of the demo content count from here. */
  openedAt: number;
  status: ServiceStatus;
  users: User[];
  accounts: Map<number, TradingAccount>;
  /** By token. */
  sessions: Map<string, Session>;
  signInSteps: Map<string, SignInStep>;
  sentCodes: SentCode[];
  /** By the text of the code. */
  qrLogins: Map<string, QrLogin>;
  /** Those that the vendor has not reported on yet, by transaction. */
  identityChecks: Map<string, IdentityCheck>;
  /** Texts by key, as the remote configuration sends them to the client. */
  remoteConfig: Record<string, string>;
  listeners: Set<(news: News) => void>;
  /** The last number given to an order, a fill or a contract. */
  lastId: number;
  /** Price moves in a second of this exchange; 0 holds all prices. */
  movesPerSecond: number;
  nextMoveAt: number;
  lastSecond: number;
}

export function publish(world: World, news: News): void {
  for (const listener of world.listeners) listener(news);
}

export function nextId(world: World): number {
  world.lastId += 1;
  return world.lastId;
}
