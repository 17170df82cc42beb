/*
 * Hooks that close positions and change their margin settings. Closing a single position is an
 * order sent to the orders route, while closing all, changing margin and automatic top-up go to
 * routes for positions. Each request function renames its arguments to the field names of the
 * body. Only the margin change touches the query cache, and only once it has succeeded.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { Numeric } from '@/calculations/numeric';
import {
  ORDER_TYPE,
  type OrderType,
  type Side,
  type TimeInForce,
} from '@/config/constants/trading';
import { ORDERS_API, POSITIONS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';

interface ClosingOrder {
  cancelOrdersAccepted: boolean;
  orderType: OrderType;
  productId: number;
  /**
   * A real boolean here, unlike the 'true' and 'false' texts of `OrderPayload`; this body is built
   * separately and does not pass through `ORDER_FIELDS`.
   */
  reduceOnly: boolean;
  side: Side;
  size: number;
  /** For limit orders, as is `timeInForce`. */
  limitPrice?: Numeric;
  timeInForce?: TimeInForce;
}

export const useClosePositionMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.CLOSE_POSITION],
    // Price and time in force are spread in only for a limit order; for other types the spread of
    // `false` adds nothing, even if the caller filled them in. A limit price of 96000 goes out as
    // the text '96000'.
    request: (http, order: ClosingOrder) =>
      http.post<Reply>(ORDERS_API.orders, {
        cancel_orders_accepted: order.cancelOrdersAccepted,
        order_type: order.orderType,
        product_id: order.productId,
        reduce_only: order.reduceOnly,
        side: order.side,
        size: order.size,
        ...(order.orderType === ORDER_TYPE.LIMIT && {
          limit_price: order.limitPrice?.toString(),
          time_in_force: order.timeInForce,
        }),
      }),
  });

export const useCloseAllPositionsMutation = (userId: number | string) =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.CLOSE_ALL_POSITIONS],
    request: (http) =>
      http.post<Reply>(POSITIONS_API.closeAll, {
        close_all_portfolio: true,
        close_all_positions: true,
        user_id: userId,
      }),
  });

export function useChangeMarginMutation() {
  const queryClient = useQueryClient();
  return useApiMutation({
    mutationKey: [MUTATION_KEYS.CHANGE_MARGIN],
    request: (http, { margin, productId }: { margin: Numeric; productId: number }) =>
      http.post<Reply>(POSITIONS_API.changeMargin, { delta_margin: margin, product_id: productId }),
    // The promise is neither awaited nor returned, so the mutation finishes without waiting for
    // the total equity to be read again. A failed change leaves that cached total as it was.
    onSuccess: () => {
      void queryClient.invalidateQueries({ queryKey: [CACHE_KEYS.SUB_ACCOUNT_TOTAL_EQUITY] });
    },
  });
}

export const useAutoMarginTopUpMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.AUTO_TOPUP],
    request: (http, { autoTopup, productId }: { autoTopup: boolean; productId: number }) =>
      http.put<Reply>(POSITIONS_API.autoTopUp, { auto_topup: autoTopup, product_id: productId }),
  });
