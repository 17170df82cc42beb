/*
 * Combines the lists of open orders and stop orders with their counts and one lookup by symbol for
 * both kinds.
 */
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';

type OrderKind = 'limit' | 'conditional';

export function useOpenOrdersSocketSelectors() {
  const openOrders = usePrivateChannelsStore((state) => state.openOrders);
  const openStopOrders = usePrivateChannelsStore((state) => state.openStopOrders);
  // Selects the function, not what it finds, so a changed result alone redraws nobody.
  const ofLimit = usePrivateChannelsStore((state) => state.getLimitOrdersBySymbol);
  const conditional = usePrivateChannelsStore((state) => state.getConditionalOrdersBySymbol);
  return {
    openOrders,
    openStopOrders,
    openOrdersCount: openOrders.length,
    openStopOrdersCount: openStopOrders.length,
    getOpenOrdersBySymbol: (symbol: string, kind: OrderKind = 'limit') =>
      kind === 'limit' ? ofLimit(symbol) : conditional(symbol),
  };
}
