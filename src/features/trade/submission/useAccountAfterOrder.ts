import { useRef } from 'react';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { useRefreshAccountBalanceAPIs } from '@/data/socket/account/useRefreshAccountBalanceAPIs';
import { useSocketAuthStore } from '@/data/socket/authentication/socketAuthStore';

/** An exchange in trouble may be slow to carry out what it has taken. */
const SECOND_LOOK_MS = 2000;

/**
 * Reads positions and balances again while the live feed does not tell them. The form would offer to
 * close a position that the last order has closed, and open another one.
 */
export function useAccountAfterOrder() {
  const { refreshAPIs } = useRefreshAccountBalanceAPIs();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useUnmount(() => clearTimeout(timer.current));

  function look() {
    if (!useSocketAuthStore.getState().isSocketAuthenticated) refreshAPIs();
  }

  return function readAccount() {
    look();
    clearTimeout(timer.current);
    timer.current = setTimeout(look, SECOND_LOOK_MS);
  };
}
