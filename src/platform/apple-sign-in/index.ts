import type { AppleSignIn } from './contract';

export const appleSignIn: AppleSignIn = {
  async signIn() {
    throw new Error('Only iPhones sign in with Apple');
  },
};
