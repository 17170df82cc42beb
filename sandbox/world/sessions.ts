/*
 * Keeps logins, half-finished sign-ins and the count of wrong entries. Sessions and steps lie in
 * maps of the world under random tokens, and their times follow the market's clock, not the
 * computer's. Counters belong to a user or a step and are changed in place, so a caller must pass
 * the stored object.
 */
import { randomUUID } from 'node:crypto';
import { Refusal } from './refusal';
import type { Attempts, Session, SignInStep } from './session';
import { DAY_MS } from './times';
import type { User } from './user';
import { userById } from './users';
import type { World } from './world';

const SESSION_MS = DAY_MS;
const MOST_ATTEMPTS = 5;
export const BLOCK_MS = 900_000;

export function openSession(world: World, user: User, mainToken?: string): Session {
  const session: Session = {
    token: randomUUID(),
    userId: user.id,
    expiresAt: world.market.now + SESSION_MS,
    mainToken,
  };
  world.sessions.set(session.token, session);
  return session;
}

/** A finished sign-in. Those of sub-accounts come with a login of the main account. */
export function signIn(world: World, user: User): Session {
  user.passwordAttempts.wrong = 0;
  user.codeAttempts.wrong = 0;
  user.profile.login_count += 1;
  const main = user.mainUserId === undefined ? undefined : userById(world, user.mainUserId);
  // The main account's session is opened first, because the sub-account's session carries its
  // token.
  return openSession(world, user, main && openSession(world, main).token);
}

/** Logs a user out everywhere. */
export function endSessions(world: World, { id }: User): void {
  for (const [token, { userId }] of world.sessions) {
    if (userId === id) world.sessions.delete(token);
  }
}

/** The login behind a token, unless nobody knows it or its time is up. */
export function sessionOf(world: World, token: string | undefined): Session | undefined {
  const session = token ? world.sessions.get(token) : undefined;
  // A session ends at the very millisecond of its expiry. It stays in the map but is no longer
  // found.
  return session && session.expiresAt > world.market.now ? session : undefined;
}

export function startStep(
  world: World,
  user: User,
  purpose: SignInStep['purpose'],
  details: Pick<SignInStep, 'newValue' | 'service'> = {},
): string {
  const token = `p2fa-${randomUUID()}`;
  world.signInSteps.set(token, { userId: user.id, purpose, attempts: noAttempts(), ...details });
  return token;
}

export function stepOf(world: World, token: string): SignInStep & { user: User } {
  const step = world.signInSteps.get(token);
  const user = step && userById(world, step.userId);
  if (!step || !user) throw new Refusal('invalid_pre_2fa_token');
  // This is the stored step itself, not a copy, so wrong entries counted on it are still there at
  // the next call.
  return Object.assign(step, { user });
}

/** Lets a right entry pass, counts a wrong one, and takes none after too many of them. */
export function checkEntry(
  world: World,
  attempts: Attempts,
  isRight: boolean,
  codes: { wrong: string; blocked: string },
): void {
  const { now } = world.market;
  // Wrong entries during a block are not counted and so cannot lengthen it.
  if (!isRight && attempts.blockedUntil <= now) {
    attempts.wrong += 1;
    if (attempts.wrong < MOST_ATTEMPTS) {
      throw new Refusal(codes.wrong, { count: attempts.wrong, max_attempts: MOST_ATTEMPTS });
    }
    // The fifth wrong entry starts the block and falls through to the refusal below, which reports
    // 900 seconds. With the count back at 0, five new tries follow the block.
    attempts.wrong = 0;
    attempts.blockedUntil = now + BLOCK_MS;
  }
  if (attempts.blockedUntil > now) {
    throw new Refusal(codes.blocked, { time: Math.ceil((attempts.blockedUntil - now) / 1000) });
  }
}

export const noAttempts = (): Attempts => ({ wrong: 0, blockedUntil: 0 });
