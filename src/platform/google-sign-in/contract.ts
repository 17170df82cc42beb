export interface GoogleAccount {
  accessToken: string;
  email: string;
  idToken: string;
}

export interface GoogleClients {
  web: string;
  ios: string;
}

/** Failures are errors with the service's `code`. */
export interface GoogleSignIn {
  /** False for a build without the client id of its platform: there the service would end the app. */
  isOffered(clients: GoogleClients): boolean;
  /** Lets the user choose an account; gives only the service's code for it when they choose none. */
  signIn(clients: GoogleClients): Promise<GoogleAccount | { cancelCode: string }>;
  /** Whether a code says that the user has chosen no account. */
  isCancelCode(code: string | undefined): boolean;
  /** Whether a sign-in failed because an earlier one is still open. */
  isStillOpen(error: unknown): boolean;
  /** Does nothing when nobody is signed in. */
  signOut(): Promise<void>;
}
