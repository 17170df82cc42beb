import { registerApiPorts } from '@app/api/ports';
import { logOutOfMoengage } from '../engagement/engagement';

/** Called at start-up, before a stored login is looked at: that may end in a logout. */
export function connectSignOut() {
  registerApiPorts({ signOut: { signOutOfServices: logOutOfMoengage } });
}
