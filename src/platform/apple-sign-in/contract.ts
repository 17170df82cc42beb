export interface AppleAccount {
  /** Good for one login at the exchange. */
  authorizationCode: string | null;
  /** A JSON Web Token that tells the address, also when `email` does not. */
  identityToken: string | null;
  /** Apple tells it at the first sign-in only. */
  email: string | null;
}

export const APPLE_ERRORS = {
  CANCELLED: 'ERR_REQUEST_CANCELED',
  FAILED: 'ERR_REQUEST_FAILED',
  INVALID_RESPONSE: 'ERR_INVALID_RESPONSE',
  NOT_HANDLED: 'ERR_REQUEST_NOT_HANDLED',
  UNKNOWN: 'ERR_REQUEST_UNKNOWN',
} as const;

/** Only iPhones have it. */
export interface AppleSignIn {
  /** Asks for name and address. Failures are errors whose `code` is mostly one of `APPLE_ERRORS`. */
  signIn(): Promise<AppleAccount>;
}
