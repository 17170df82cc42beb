import type { AppleSignIn } from './contract';

export const appleSignIn: AppleSignIn = {
  async signIn() {
    // Loaded when first needed: Android has no native half of it.
    const { AppleAuthenticationScope, signInAsync } = await import('expo-apple-authentication');
    const { FULL_NAME, EMAIL } = AppleAuthenticationScope;
    return signInAsync({ requestedScopes: [FULL_NAME, EMAIL] });
  },
};
