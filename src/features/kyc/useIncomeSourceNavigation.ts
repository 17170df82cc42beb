import { useIsMutating } from '@tanstack/react-query';
import { useCallback } from 'react';
import { MAIN_STACK } from '@/config/names/routeNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { useUserStore } from '@/data/api/session/userStore';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { isDeclarationDue, loginCountOf } from './income-source/incomePrompt';
import { INCOME_SOURCE_STEPS } from './income-source/steps';

/** When and how the user is asked to declare income and operator. */
export function useIncomeSourceNavigation() {
  const { navigate } = useAppNavigation();
  const user = useUserStore((state) => state.user);
  const [dismissedAt, setDismissedAt] = useLocalStorage(STORAGE_KEYS.INCOME_SOURCE_DISMISSED, 0);

  // Who leaves while the declaration is being saved must not be asked for it again.
  const isSaving = useIsMutating({ mutationKey: [MUTATION_KEYS.SOURCE_INCOME] }) > 0;

  const navigateToIncomeSource = useCallback(
    () => navigate(MAIN_STACK.INCOME_SOURCE, { step: INCOME_SOURCE_STEPS.ACCOUNT_OPERATOR }),
    [navigate],
  );
  return {
    shouldShowIncomeSource: !isSaving && isDeclarationDue(user, dismissedAt ?? 0),
    navigateToIncomeSource,
    /** Not before the fifth login from now on. */
    handleIncomeSourceClose: () => setDismissedAt(loginCountOf(user.login_count)),
  };
}
