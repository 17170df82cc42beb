export const CREDENTIAL_TYPES = {
  GOOGLE: 'google-signin',
  PASSWORD: 'password',
  PASSKEY: 'passkeys',
} as const;
export type CredentialType = (typeof CREDENTIAL_TYPES)[keyof typeof CREDENTIAL_TYPES];

/** Which fields are there depends on `success` and `type`; the guards beside this file tell. */
export interface CredentialResponse {
  success: boolean;
  type?: CredentialType;
  username?: string;
  password?: string;
  /** Of a Google account: its address. */
  id?: string;
  idToken?: string;
  responseJson?: string;
  /** "cancelled" when the user has closed the dialog; the service has one code for all other failures. */
  code?: string;
  error?: string;
}

/** The accounts and passwords that Android keeps for the user. */
export interface CredentialManager {
  /** False where the phone has none, as on iOS and in browsers. */
  isOffered: boolean;
  /** Gets ready for a dialog that the user may ask for soon. */
  initialize(): void;
  destroy(): void;
  /** Lets the user choose. Failures are answers too. */
  getCredentials(request: {
    clientId: string;
    types: readonly CredentialType[];
  }): Promise<CredentialResponse>;
}
