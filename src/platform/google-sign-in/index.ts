import { showSystemAlert } from '@/platform/system-alert';
import type { GoogleAccount, GoogleSignIn } from './contract';

/** As Android names a window that the user has closed. */
const CANCELLED = '12501';

/** The local exchange lets anybody in by the first part of their address; real ones refuse that. */
const accountOf = (name: string): GoogleAccount => ({
  accessToken: name,
  email: `${name}@example.com`,
  idToken: name,
});

/** In place of the service's window, which belongs to the phone. */
export const googleSignIn: GoogleSignIn = {
  signIn: () =>
    new Promise((resolve) => {
      const choice = (name: string) => {
        const account = accountOf(name);
        return { text: account.email, onPress: () => resolve(account) };
      };
      showSystemAlert('Choose a Google account', 'A browser build only has these to try.', [
        choice('demo'),
        choice('newcomer'),
        { text: 'Cancel', style: 'cancel', onPress: () => resolve({ cancelCode: CANCELLED }) },
      ]);
    }),
  isStillOpen: () => false,
  signOut: async () => {},
};
