/*
 * Plays Google sign-in in a browser: `signIn` opens a dialog with an email field, and the button
 * pressed settles its promise with an account, a cancel code or an error. `isCancelCode` and
 * `isStillOpen` compare with the constants that the dialog hands out, so callers can tell the
 * endings apart.
 */
import { showBrowserDialog } from '@/platform/system-alert/browserDialog';
import type { GoogleAccount, GoogleSignIn } from './contract';

/** As Android names them. */
const CANCELLED = '12501';
const STILL_OPEN = 'ASYNC_OP_IN_PROGRESS';
/**
 * Each entry becomes a button of the dialog, so a new kind of failure needs only a line here.
 */
const FAILURES = {
  'No connection': '7',
  'No Play services': 'PLAY_SERVICES_NOT_AVAILABLE',
  'Still open': STILL_OPEN,
};

/** The local exchange takes the address itself for a token; real ones refuse that. */
const accountOf = (email: string): GoogleAccount => ({ accessToken: email, email, idToken: email });

/** In place of the service's window, which belongs to the phone. */
export const googleSignIn: GoogleSignIn = {
  isOffered: () => true,
  signIn: () =>
    new Promise((resolve, reject) => {
      const address = document.createElement('input');
      address.type = 'email';
      address.value = 'demo@example.com';
      address.setAttribute('aria-label', 'Google account');
      address.dataset.testid = 'google-account';

      showBrowserDialog({
        title: 'Choose a Google account',
        message: 'In a browser any address will do. The other ways end as they can on a phone.',
        field: address,
        buttons: [
          ...Object.entries(FAILURES).map(([text, code]) => ({
            text,
            // 'No connection' rejects with an error of that message whose `code` is '7', the shape
            // in which callers expect the service's failures.
            onPress: () => reject(Object.assign(new Error(text), { code })),
          })),
          { text: 'Cancel', style: 'cancel', onPress: () => resolve({ cancelCode: CANCELLED }) },
          { text: 'Continue', onPress: () => resolve(accountOf(address.value.trim())) },
        ],
      });
    }),
  isCancelCode: (code) => code === CANCELLED,
  isStillOpen: (error) => (error as { code?: unknown } | undefined)?.code === STILL_OPEN,
  signOut: async () => {},
};
