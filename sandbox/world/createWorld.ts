import type { ChainOptions } from './listing';
import { openMarket } from './market';
import { addDemoUser } from './users';
import type { World } from './world';

export interface WorldOptions extends ChainOptions {
  /** The same seed and start give the same prices. */
  seed?: number;
  startAt?: number | string | Date;
  /** Price moves in a second; 0 holds all prices. */
  movesPerSecond?: number;
}

/** One move a second for each underlying: lively, and slow enough to read. */
const USUAL_SPEED = 5;

export function createWorld({
  seed = 1,
  startAt = Date.now(),
  movesPerSecond = USUAL_SPEED,
  ...chains
}: WorldOptions = {}): World {
  const now = new Date(startAt).getTime();
  const world: World = {
    market: openMarket(seed, now, chains),
    openedAt: now,
    status: {
      status: 'live',
      changedAt: now,
      maintenanceStart: 0,
      maintenanceEnd: 0,
      announcedAt: 0,
    },
    users: [],
    accounts: new Map(),
    sessions: new Map(),
    signInSteps: new Map(),
    sentCodes: [],
    qrLogins: new Map(),
    identityChecks: new Map(),
    remoteConfig: { ENABLE_NATIVE_MARKETS_SCREEN: 'true' },
    listeners: new Set(),
    lastId: 0,
    movesPerSecond,
    nextMoveAt: now + (movesPerSecond > 0 ? 1000 / movesPerSecond : 0),
    lastSecond: Math.floor(now / 1000),
  };
  addDemoUser(world);
  return world;
}
