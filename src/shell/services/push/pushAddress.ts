import { isIOS } from '@/config/layout/platformValues';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import {
  getItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';
import { pushMessages } from '@/platform/push-messages';
import { setMoengagePushToken } from '../engagement/engagement';

const { FORMER_USERS_PUSH_ADDRESS } = STORAGE_KEYS;

let renewal: Promise<void> | undefined;

/** The exchange is not told of a logout, and would go on sending the former user's messages to this phone. */
export function voidPushAddress() {
  setItemToStorage(FORMER_USERS_PUSH_ADDRESS, true);
  renewPushAddress().catch(() => {});
}

/**
 * Ends when the phone's address for push messages is no longer that of a former user. Fails without a
 * network, so it is called again at each start and before anybody is registered.
 */
export function renewPushAddress(): Promise<void> {
  if (getItemFromStorage(FORMER_USERS_PUSH_ADDRESS, false)) {
    renewal ??= renew().finally(() => {
      renewal = undefined;
    });
  }
  return renewal ?? Promise.resolve();
}

async function renew() {
  await pushMessages.deleteToken();
  removeItemFromStorage(FORMER_USERS_PUSH_ADDRESS);
  if (isIOS) return;
  // Campaigns would go to the void address until somebody logs in.
  const address = await pushMessages.readToken();
  if (address) setMoengagePushToken(address);
}
