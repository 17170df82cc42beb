import type { GoogleSignIn } from './contract';

/** The service's window belongs to the phone. */
export const googleSignIn: GoogleSignIn = {
  async signIn() {
    const error = new Error('There is no Google sign-in in a browser build');
    throw Object.assign(error, { code: 'NOT_AVAILABLE' });
  },
  isStillOpen: () => false,
  signOut: async () => {},
};
