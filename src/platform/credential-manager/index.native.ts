import { Platform } from 'react-native';
import {
  CREDENTIAL_TYPES,
  type CredentialManager,
  type CredentialResponse,
  type CredentialType,
} from './contract';

/** Loaded when first needed: the library ends with an error where its native half is missing. */
const load = () => import('react-native-credentials-manager');

export const credentialManager: CredentialManager = {
  isOffered: Platform.OS === 'android',

  initialize() {
    // Whoever asks for the dialog hears of the failure.
    load().catch(() => {});
  },
  // The library keeps nothing open between two dialogs.
  destroy() {},

  async getCredentials({ clientId, types }) {
    try {
      const { signIn } = await load();
      const credential = await signIn(types, {
        googleSignIn: {
          serverClientId: clientId,
          // Who signs in again may want another account, and a new user has none that was used here.
          autoSelectEnabled: false,
          filterByAuthorizedAccounts: false,
        },
      });
      return responseOf(credential);
    } catch (failure) {
      const { code, message } = failure as { code?: string; message?: string };
      const error = message || 'Unknown error';
      // The library has one code for everything.
      const isClosed = /cancel/i.test(error);
      return { success: false, code: isClosed ? 'cancelled' : code || 'ERROR', error };
    }
  },
};

type LibraryCredential = Awaited<
  ReturnType<typeof import('react-native-credentials-manager').signIn<readonly CredentialType[]>>
>;

function responseOf(credential: LibraryCredential): CredentialResponse {
  if (credential.type !== 'passkey') return { success: true, ...credential };
  const { authenticationResponseJson: responseJson } = credential;
  return { success: true, type: CREDENTIAL_TYPES.PASSKEY, responseJson };
}
