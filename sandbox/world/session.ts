/** A login, known by its token. */
export interface Session {
  token: string;
  userId: number;
  /** Milliseconds since 1970. */
  expiresAt: number;
  /** The main account's login from which a sub-account was entered. */
  mainToken?: string;
}

export type SecondStep =
  'email_code' | 'phone_otp' | 'mfa_code' | 'mfa_code_and_email_code' | 'phone_mfa';

/** Wrong entries in a row, and how long too many of them block. */
export interface Attempts {
  wrong: number;
  /** Milliseconds since 1970. */
  blockedUntil: number;
}

/** Outside services with which users sign in. */
export type SignInService = 'google' | 'apple';

/** A login that still waits for a code or for the user's consent. */
export interface SignInStep {
  userId: number;
  purpose: 'second_step' | 'consent' | 'oauth_link' | 'phone_number' | 'email';
  attempts: Attempts;
  /** The phone number or address that a code is to confirm. */
  newValue?: string;
  /** The service that is to be linked with an account. */
  service?: SignInService;
}

/** A computer that shows a code and waits until a logged-in phone has scanned and approved it. */
export interface QrLogin {
  /** Milliseconds since 1970. */
  expiresAt: number;
  approvedBy?: number;
}

/** A one-time code on its way to an address or a phone number. */
export interface SentCode {
  receiver: string;
  code: string;
}
