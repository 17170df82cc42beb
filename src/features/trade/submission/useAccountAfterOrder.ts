import { useRef } from 'react';
import { shallow } from 'zustand/shallow';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useRefreshAccountBalanceAPIs } from '@/data/socket/account/useRefreshAccountBalanceAPIs';
import { useSocketAuthStore } from '@/data/socket/authentication/socketAuthStore';

/** By then the live feed has told of an order. An exchange in trouble may be as slow to carry it out. */
const SECOND_LOOK_MS = 2000;

/**
 * Reads positions and balances again when the live feed does not tell what an order has changed. The form
 * would offer to close a position that is closed, and open another one.
 *
 * Call it before the order leaves, and what it returns once the order may have been taken.
 */
export function useAccountAfterOrder() {
  const { refreshAPIs } = useRefreshAccountBalanceAPIs();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useUnmount(() => clearTimeout(timer.current));

  return function watchAccount() {
    const before = ordersAndPositions();
    return function readAccount() {
      if (!isFeedLive()) refreshAPIs();
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        if (!isFeedLive() || shallow(before, ordersAndPositions())) refreshAPIs();
      }, SECOND_LOOK_MS);
    };
  };
}

const isFeedLive = () => useSocketAuthStore.getState().isSocketAuthenticated;

function ordersAndPositions() {
  const { openOrders, openStopOrders, positions } = usePrivateChannelsStore.getState();
  return [openOrders, openStopOrders, positions];
}
