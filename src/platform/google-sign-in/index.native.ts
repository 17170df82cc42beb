import { Platform } from 'react-native';
import type { GoogleSignIn } from './contract';

/** Loaded when first needed: the library ends with an error where its native half is missing. */
const load = () => import('@react-native-google-signin/google-signin');

/** Known once the library has been loaded. */
let codes: Record<'IN_PROGRESS' | 'SIGN_IN_CANCELLED', string> | undefined;

export const googleSignIn: GoogleSignIn = {
  isOffered: (clients) => (Platform.OS === 'ios' ? clients.ios : clients.web) !== '',

  async signIn(clients) {
    const { GoogleSignin, statusCodes } = await load();
    codes = statusCodes;
    GoogleSignin.configure({
      webClientId: clients.web,
      iosClientId: clients.ios,
      offlineAccess: true,
    });
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const answer = await GoogleSignin.signIn();
    if (answer.type !== 'success') return { cancelCode: statusCodes.SIGN_IN_CANCELLED };
    const { accessToken, idToken } = await GoogleSignin.getTokens();
    return { accessToken, email: answer.data.user.email, idToken };
  },

  isCancelCode: (code) => code !== undefined && code === codes?.SIGN_IN_CANCELLED,
  isStillOpen: (error) =>
    codes !== undefined && (error as { code?: unknown } | undefined)?.code === codes.IN_PROGRESS,

  async signOut() {
    const { GoogleSignin } = await load();
    if (!GoogleSignin.hasPreviousSignIn()) return;
    // The account outlives the app's process, the settings do not, and Android refuses without them.
    if (Platform.OS === 'android') GoogleSignin.configure();
    await GoogleSignin.signOut();
  },
};
