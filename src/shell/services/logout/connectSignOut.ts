import { onlineManager } from '@tanstack/react-query';
import { registerApiPorts } from '@/data/api/ports';
import { logOutOfMoengage } from '../engagement/engagement';
import { renewPushAddress, voidPushAddress } from '../push/pushAddress';

/** Called at start-up. Makes up for what could not be done at an earlier logout, also once the network is back. */
export function connectSignOut() {
  registerApiPorts({ signOut: { signOutOfServices } });
  const catchUp = () => void renewPushAddress().catch(() => {});
  catchUp();
  onlineManager.subscribe(catchUp);
}

function signOutOfServices() {
  logOutOfMoengage();
  voidPushAddress();
}
