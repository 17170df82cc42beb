/*
 * Gives a handler that shows the failure in a toast, tracks it with the e-mail and goes back one
 * screen three seconds later, which leaves time to read the notice.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { tFunc } from '@/config/texts/i18n';
import { toastCards } from '@/design-system/toasts/useToast';
import { useAuthErrorMessage } from '../authErrorTexts';

const RETURN_DELAY_MS = 3000;

/** Leads back to the first step of a login whose second step has run out. */
export function useInvalid2faReturn(email: string) {
  const navigation = useNavigation();
  const { generalErrorMessage } = useAuthErrorMessage();
  const track = useTrackMixPanelEvent(MixPanelEventNames.INVALID_2FA);
  // Held in a ref to outlast renders. Clearing it on unmount keeps goBack from firing after the
  // user has already left.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useUnmount(() => clearTimeout(timer.current));

  return useCallback(
    function handleInvalid2fa(failure: unknown) {
      toastCards.error(
        generalErrorMessage(failure),
        tFunc('notifications:body.redirectingTo', { screen: 'Login Screen' }),
      );
      track({ email });
      // A second failure within the delay restarts the wait; otherwise two timers would each go
      // back a screen.
      clearTimeout(timer.current);
      timer.current = setTimeout(() => navigation.goBack(), RETURN_DELAY_MS);
    },
    [email, generalErrorMessage, navigation, track],
  );
}
