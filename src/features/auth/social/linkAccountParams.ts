import type { OAuthProvider } from '@/config/constants/compliance';

/** How a sign-in opens the screen that joins it to an account with a password. */
export interface LinkAccountParams {
  /** The user's address at the service, which the account has too. */
  email?: string;
  flow?: 'login' | 'register';
  /** Names the sign-in that waits for the link. */
  jwtToken?: string;
  provider?: OAuthProvider;
  /** Whether the link is a login as well. */
  shouldUpdateUserData?: boolean;
}
