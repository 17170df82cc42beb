import { useIsMounted } from '@/calculations/hooks/useIsMounted';
import type { OAuthProvider } from '@/config/constants/compliance';
import { useAttempt } from '../useAttempt';

/** False stops the press; anything else is the consent that goes to the exchange. */
export type BeforePress = (provider: OAuthProvider) => boolean | Promise<boolean>;

/** A press on a service's button, which the screen may want to look at first. */
export function useSocialPress(
  provider: OAuthProvider,
  validateBeforePress: BeforePress | undefined,
  signIn: (userConsent?: boolean) => Promise<void>,
) {
  const { run, isRunning } = useAttempt();
  const isScreenOpen = useIsMounted();

  async function handlePress() {
    const consent = validateBeforePress?.(provider);
    if (consent === false) return;
    await run(async () => {
      const userConsent = await consent;
      if (userConsent !== false && isScreenOpen()) await signIn(userConsent);
    });
  }

  return { handlePress, isRunning };
}
