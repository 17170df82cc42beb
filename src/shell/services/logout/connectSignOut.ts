import { isIOS } from '@/config/layout/platformValues';
import { registerApiPorts } from '@/data/api/ports';
import { googleSignIn } from '@/platform/google-sign-in';
import { logOutOfMoengage } from '../engagement/engagement';

/** Called at start-up, before a stored login is looked at: that may end in a logout. */
export function connectSignOut() {
  registerApiPorts({ signOut: { signOutOfServices } });
}

function signOutOfServices() {
  if (!isIOS) googleSignIn.signOut().catch(() => {});
  logOutOfMoengage();
}
