import { without } from 'es-toolkit/array/without';
import type { SessionUser } from '@/config/names/sessionUser';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS, LOGOUT_CACHE_CLEAR } from '@/config/query-keys/cacheKeys';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';
import { queryClient } from '../cache/queryClient';
import { presentLoginChanged } from './presentLogin';

/**
 * What a logout leaves in the cache for the same user must not reach the next one. The exchange's
 * settings are the same for everybody, and without their rate amounts in rupees would be wrong.
 */
const KEYS_OF_ONE_USER = [
  ...without(LOGOUT_CACHE_CLEAR, CACHE_KEYS.SETTINGS),
  CACHE_KEYS.FIAT_DEPOSITS,
  CACHE_KEYS.FIAT_WITHDRAWALS,
  CACHE_KEYS.OFFERS_APPLIED,
  CACHE_KEYS.KYC_STATUS_GLOBAL,
  CACHE_KEYS.POSITIONS,
  CACHE_KEYS.ORDERS,
];

/** Outlives logouts, so that the next login can tell whether the cache is its own. */
let lastUserId: SessionUser['id'];

/**
 * Empties the cache of the former user's data when another one logs in; what is on screen loads
 * anew. Called while the store still holds the former token and requests carry the new one.
 */
export function forgetFormerUser(user: SessionUser) {
  const isSameUser = isFormerUser(user);
  lastUserId = user.id;
  if (isSameUser) return;
  presentLoginChanged();
  for (const key of KEYS_OF_ONE_USER) void queryClient.resetQueries({ queryKey: [key] });
}

function isFormerUser({ id, token }: SessionUser) {
  const formerId = formerUserId();
  if (formerId !== undefined) return String(id) === String(formerId);
  return Boolean(token) && token === getItemFromStorage(STORAGE_KEYS.AUTH, '');
}

/** Of whoever is or was logged in last. Absent while nobody knows, as after a start. */
export const formerUserId = () => lastUserId ?? cachedProfileId();

/** After a restart nobody has logged in yet, but the profile of the stored login may be there. */
function cachedProfileId() {
  return queryClient.getQueryData<{ result?: SessionUser }>([CACHE_KEYS.PROFILE])?.result?.id;
}
