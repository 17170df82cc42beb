/*
 * Builds the handlers that carry each message about the account to its places: the store, the
 * balances, the journals and the notices about orders. Positions and orders go to a journal as
 * well as to the store, while margins touch only the balances. The same hook empties the store
 * when the login ends.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { PRIVATE_SOCKET_CHANNEL } from '@/config/environment/socketChannels';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { BalanceUpdate } from '@/data/api/balances/balanceUpdates';
import { useBalancesQueryUpdater } from '@/data/api/balances/useBalancesQueryUpdater';
import { presentLogin } from '@/data/api/session/presentLogin';
import { useOrderChannelNotificationMessages } from '../trade-notices/useOrderChannelNotificationMessages';
import {
  type CrossMargin,
  type MessageHandlers,
  type MultiCollateral,
  type OrdersMessage,
  type PortfolioMargin,
  SNAPSHOT,
} from './accountMessages';
import { openOrdersCountJournal, positionJournal } from './accountQueries';
import { positionBurst, usePrivateChannelsStore } from './positionsAndOrdersStore';

/** What happens with each kind of message about the account. */
export function usePrivateChannelActions(): MessageHandlers {
  const updateBalances = useBalancesQueryUpdater();
  const { handleOrderChannelNotification, handleOrderChannelReduceOnlyNotification } =
    useOrderChannelNotificationMessages();
  // Read once without subscribing, so changes of the store do not render the caller through this
  // line. Only actions may be taken from it: its data goes out of date, which is why the orders
  // handler calls getState again.
  const store = usePrivateChannelsStore.getState();
  useEndOfLogin();

  return {
    [PRIVATE_SOCKET_CHANNEL.POSITIONS](message) {
      positionJournal.add(message);
      // A snapshot is written at once; single changes are gathered in the burst.
      if (message.action === SNAPSHOT) store.setPositions(message);
      else positionBurst.add(message);
    },
    [PRIVATE_SOCKET_CHANNEL.ORDERS](message) {
      const order: OrdersMessage = message;
      // Taken before the write, to tell by reference afterwards whether the open list changed.
      const { openOrders } = usePrivateChannelsStore.getState();
      store.setOrders(order);
      // The orders of a snapshot raise no notices and add nothing to the journal of counts.
      if (order.action === SNAPSHOT) return;
      const after = usePrivateChannelsStore.getState();
      if (after.openOrders !== openOrders) openOrdersCountJournal.add(after.openOrders.length);
      handleOrderChannelNotification(order);
      if (order.reduce_only) handleOrderChannelReduceOnlyNotification(order);
    },
    [PRIVATE_SOCKET_CHANNEL.MARGINS]: (message) => updateBalances(message as BalanceUpdate),
    [PRIVATE_SOCKET_CHANNEL.MULTI_COLLATERAL](message) {
      const record = message as MultiCollateral;
      // Only the first wallet goes to the balances; the store keeps the whole record.
      const firstWallet = record.wallets?.[0];
      if (firstWallet) updateBalances(firstWallet);
      store.setMultiCollateralData(record);
    },
    [PRIVATE_SOCKET_CHANNEL.CROSS_MARGIN]: (message) =>
      store.setCrossMarginData(message as CrossMargin),
    [PRIVATE_SOCKET_CHANNEL.PORTFOLIO_MARGIN]: (message) =>
      store.setPortfolioMargin(message as unknown as PortfolioMargin),
  };
}

/** Forgets the account with its login, also what is still on its way, whatever the socket does. */
function useEndOfLogin() {
  const queryClient = useQueryClient();
  // What subscribe returns becomes the effect's cleanup, so the listener goes when the component
  // does.
  useEffect(
    () =>
      presentLogin.subscribe(() => {
        for (const key of [CACHE_KEYS.POSITIONS, CACHE_KEYS.ORDERS]) {
          void queryClient.cancelQueries({ queryKey: [key] });
        }
        usePrivateChannelsStore.getState().resetPrivateChannels();
      }),
    [queryClient],
  );
}
