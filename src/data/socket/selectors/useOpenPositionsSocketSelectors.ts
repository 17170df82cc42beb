/*
 * Offers the open positions together with the store's lookups on them.
 */
import { usePrivateChannelsStore } from '../account/positionsAndOrdersStore';

export function useOpenPositionsSocketSelectors() {
  const openPositions = usePrivateChannelsStore((state) => state.positions);
  // Read without subscribing: only a change of `positions` redraws the caller, and
  // `openPositionSymbols` is as fresh as the latest draw.
  const store = usePrivateChannelsStore.getState();
  return {
    openPositions,
    positionsCount: openPositions.length,
    openPositionSymbols: store.getOpenPositionSymbols(),
    getProductPositionBySymbol: store.getProductPositionBySymbol,
    getOpenPositionsWithProductData: store.getOpenPositionsWithProductData,
    getSpotIndexIdsOfOpenPositions: store.getSpotIndexIdsOfOpenPositions,
    getPositionsOptionsData: store.getPositionsOptionsData,
  };
}
