import { MAIN_STACK } from '@/config/names/routeNames';
import { hasProbablyArrived } from '@/data/api/http/failureKind';
import { toastCards } from '@/design-system/toasts/useToast';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';

/**
 * For a step whose proof passes once: sent again it would be refused. When nobody knows whether it has
 * passed, the login tells, and leads back here if need be.
 */
export function useLostAnswer() {
  const { isFocused, navigate } = useAppNavigation();
  return function leadToLogin(failure: unknown, text: string) {
    toastCards.error('Error', text);
    if (hasProbablyArrived(failure) && isFocused()) navigate(MAIN_STACK.LOGIN);
  };
}
