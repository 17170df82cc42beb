import { STORAGE_KEYS } from '@/config/names/storageKeys';
import {
  getItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';
import { isString } from '@/config/values/valueTests';
import { authTokenMap } from './authTokenMap';

const { AUTH, ENDED_TOKENS, HELD_TOKENS, LOGIN_USER_ID } = STORAGE_KEYS;

/** A token lives for a day and is renewed every hour, so older ones are dead anyway. */
const MOST_KEPT = 50;

/** Enough to know a token by. The whole one stays valid after a logout, so it must not stay here. */
const endOf = (token: string) => token.slice(-8);

function keptUnder(key: string) {
  const kept = getItemFromStorage<unknown>(key, []);
  return Array.isArray(kept) ? kept.filter(isString) : [];
}

function keep(key: string, ends: readonly string[]) {
  const all = new Set([...keptUnder(key), ...ends]);
  setItemToStorage(key, [...all].slice(-MOST_KEPT));
}

/** The page may hold on to a token after it was renewed here. */
export const tokenHeld = (token: string) => keep(HELD_TOKENS, [endOf(token)]);

/** Called before the login is dropped, unless the page has ended it: then the page knows. */
export function heldTokensEnded() {
  const token = authTokenMap.get(AUTH);
  if (token) keep(ENDED_TOKENS, [...keptUnder(HELD_TOKENS), endOf(token)]);
}

export const forgetHeldTokens = () => removeItemFromStorage(HELD_TOKENS);

/** A page that has not heard of the end, or kept an older record of its own, reports such a login. */
export const isEndedToken = (token: string) =>
  token !== getItemFromStorage(AUTH, '') && keptUnder(ENDED_TOKENS).includes(endOf(token));

/**
 * Another token of the same user has taken its place here since. Not asked of another account's: whoever leaves a
 * sub-account comes with the token that the page has kept of the main one.
 */
export const isReplacedToken = (token: string, userId: string) =>
  userId === getItemFromStorage(LOGIN_USER_ID, '') &&
  token !== getItemFromStorage(AUTH, '') &&
  keptUnder(HELD_TOKENS).includes(endOf(token));
