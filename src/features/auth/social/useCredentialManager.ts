import { useEffect } from 'react';
import { GOOGLE_OAUTH_CLIENT_ID } from '@/config/shell/constants';
import { credentialManager } from '@/platform/credential-manager';
import { CREDENTIAL_TYPES } from '@/platform/credential-manager/contract';
import type { LoginFields } from '../login/useLoginInUtils';
import { getReferralCode } from '../referralCode';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { isErrorResponse, isGoogleCredential, isPasswordCredential } from './credentials';
import { reportCredentialFailure } from './reportCredentialFailure';
import { useGoogleSignIn } from './useGoogleSignIn';
import type { SocialFlow } from './useSocialSignIn';

const PASSING_FAILURES = ['no_activity', 'module_not_initialized'];

interface Options {
  /** Fills the login form in. */
  setLogin?: (login: LoginFields) => void;
  /** Logs in with a pair that the user has not typed. */
  handleSubmit?: (email: string, password: string, isTyped: boolean) => void;
}

/** The passwords and accounts that Android keeps for the user. Does nothing where the phone has none. */
export function useCredentialManager({ setLogin, handleSubmit }: Options = {}) {
  const { oAuthRegisterHandler } = useGoogleSignIn();
  const { trackCMButtonPress, trackCMFailed } = useAuthMixPanelTracking();

  async function handleCredentialManager(flow: SocialFlow) {
    if (!credentialManager.isOffered) return;
    const type = 'email';
    try {
      const reply = await credentialManager.getCredentials({
        clientId: GOOGLE_OAUTH_CLIENT_ID,
        types: [flow === 'register' ? CREDENTIAL_TYPES.GOOGLE : CREDENTIAL_TYPES.PASSWORD],
      });
      if (isPasswordCredential(reply)) {
        const { username: email, password } = reply;
        trackCMButtonPress({ flow, type });
        setLogin?.({ email, password, recaptcha: '' });
        handleSubmit?.(email, password, false);
      } else if (isGoogleCredential(reply)) {
        await oAuthRegisterHandler({
          credentialResponse: reply,
          flow,
          referralCode: getReferralCode(),
        });
      } else if (isErrorResponse(reply)) {
        const { code, error } = reply;
        if (PASSING_FAILURES.includes(code)) reportCredentialFailure(code, error, flow);
        else trackCMFailed({ error_code: code, error_message: error, flow, type });
      }
    } catch (failure) {
      const message = failure instanceof Error ? failure.message : 'Unknown error';
      trackCMFailed({ error_code: 'unexpected', error_message: message, flow, type });
    }
  }

  return {
    initializeManager: credentialManager.initialize,
    destroyManager: credentialManager.destroy,
    handleCredentialManager,
  };
}

/** Keeps the phone's manager ready as long as the screen is open. Gives the way to let it go earlier. */
export function useManagerOfScreen() {
  const { initializeManager, destroyManager } = useCredentialManager();
  useEffect(() => {
    initializeManager();
    return destroyManager;
  }, [initializeManager, destroyManager]);
  return destroyManager;
}
