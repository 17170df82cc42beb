import { useMemo } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { isFutures } from '@/calculations/products/instruments';
import type { Position, PositionWithProduct } from '@/calculations/records';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { isNil } from '@/config/values/valueTests';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { getOpenPositionsWithProductData } from '@/data/socket/account/accountLists';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { READY_STATE, useSocketConnectionStore } from '@/data/socket/connection/connectionStore';
import { type MarkPriceEntry, useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useAuthSocketSelector } from '@/data/socket/selectors/useAuthSocketSelector';

/** The user's open positions, their prices, and which of both can be relied upon. */
export function useLivePositions() {
  const positions = usePrivateChannelsStore((state) => state.positions);
  const { getProductById } = useProductsSelector();
  // Positions can be there before the catalogue, which fills without telling.
  const { data: catalogue } = useProductsRedactedQuery({ enabled: false });
  const openPositions = useMemo(
    () => getOpenPositionsWithProductData(positions, (id) => catalogue && getProductById(id)),
    [positions, getProductById, catalogue],
  );

  const prices = useMarkPricesOf(positions);
  const isFeedLive = useIsFeedLive();
  return {
    openPositions,
    getMarkPrice: useMemo(() => (productId: number) => prices[productId], [prices]),
    /** Live prices cover every position. */
    isMarkPriceAvailable: isFeedLive && openPositions.every(isPricedBy(prices)),
    /** The server's own results, which stand in for live ones, do not cover every position. */
    isInvalidPositionData:
      !isFeedLive && positions.some(({ unrealized_pnl }) => isNil(unrealized_pnl)),
  };
}

type Prices = Readonly<Record<number, MarkPriceEntry | undefined>>;

/** The feed may name a contract and no price. Taken for 0, it would turn a future into a huge loss. */
const isPricedBy =
  (prices: Prices) =>
  ({ product_id, product }: PositionWithProduct) => {
    const entry = prices[product_id];
    return entry !== undefined && (entry.mark_price > 0 || !isFutures(product?.contract_type));
  };

/** By product id. Prices of other contracts do not wake the caller. */
const useMarkPricesOf = (positions: readonly Position[]) =>
  useMarkPriceStore(
    useShallow(
      ({ getMarkPriceObjectById }): Prices =>
        Object.fromEntries(positions.map(({ product_id: id }) => [id, getMarkPriceObjectById(id)])),
    ),
  );

/** Whether the main socket is open and knows the user. */
function useIsFeedLive() {
  const isSocketAuthenticated = useAuthSocketSelector();
  const isSocketClosed = useSocketConnectionStore(
    ({ connectionStatuses }) => connectionStatuses[SOCKET_URLS[ENV]] === READY_STATE.CLOSED,
  );
  return isSocketAuthenticated && !isSocketClosed;
}
