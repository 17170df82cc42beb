import { registerApiPorts } from '@/data/api/ports';
import { logOutOfMoengage } from '../engagement/engagement';
import { renewPushAddress, voidPushAddress } from '../push/pushAddress';

/** Called at start-up. Makes up for what could not be done at an earlier logout. */
export function connectSignOut() {
  registerApiPorts({ signOut: { signOutOfServices } });
  renewPushAddress().catch(() => {});
}

function signOutOfServices() {
  logOutOfMoengage();
  voidPushAddress();
}
