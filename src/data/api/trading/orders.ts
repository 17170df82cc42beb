/*
 * Hooks that place, change and cancel orders and estimate the margin of one. Each hands
 * `useApiMutation` a key and a request function, which turns the caller's argument into the body
 * for one REST route. The bodies differ in how they treat gaps: placing filters by field name,
 * changing filters by value, and cancelling everything turns empty filters into absent ones. The
 * hooks share no state and refresh no cached query here.
 */
import { pickBy } from 'es-toolkit/object/pickBy';
import type { Numeric } from '@/calculations/numeric';
import { ORDERS_API } from '@/config/environment/restPaths';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { isString } from '@/config/values/valueTests';
import { ApiError } from '../http/ApiError';
import type { Reply } from '../requests/reply';
import { useApiMutation } from '../requests/useApiMutation';
import { ORDER_FIELDS, type OrderPayload } from './orderPayload';

interface OrderReference {
  id: number;
  productId: number;
}

interface OrderChange extends OrderReference {
  size?: number;
  stop_price?: Numeric;
  limit_price?: Numeric;
  trail_amount?: Numeric;
}

interface OrdersToCancel {
  cancelLimitOrders: boolean;
  cancelStopOrders: boolean;
  /** Separated by commas; every type when left out. */
  contractTypes?: string;
  productId?: number;
}

export const usePlaceOrderMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.PLACE_ORDER],
    async request(http, order: OrderPayload) {
      // Goes by the name alone: a form field such as `displayPrice` is dropped, while a listed
      // field stays whatever its value, even when it is empty.
      const fields = pickBy(order, (_value, field) => field in ORDER_FIELDS);
      // The reply may be text because a good status alone does not prove that JSON came back. Text
      // with content throws below; an empty body passes as a reply.
      const reply = await http.post<Reply | string>(ORDERS_API.orders, fields);
      // A gateway's words, such as "Service Unavailable", must not count as an order that was taken.
      if (reply.data && isString(reply.data)) throw new ApiError();
      return reply;
    },
  });

/** What the order would need on top of the margin in use. */
export const useEstimateMarginForOrderMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.ESTIMATE_ORDER_MARGIN],
    request: (http, order: OrderPayload) =>
      http.post<Reply<{ additional_required_margin?: Numeric }>>(ORDERS_API.estimateMargin, order),
  });

/** Changes only what is given: no size and no price is ever set to zero. */
export const useUpdateOrderMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.UPDATE_ORDER],
    // `Boolean` drops 0, '' and undefined alike. With size 0, stop_price '' and limit_price
    // '95000', the body holds only `id`, `product_id` and `limit_price`.
    request: (http, { id, productId, size, stop_price, limit_price, trail_amount }: OrderChange) =>
      http.put<Reply>(ORDERS_API.orders, {
        id,
        product_id: productId,
        ...pickBy({ size, stop_price, limit_price, trail_amount }, Boolean),
      }),
  });

export const useCancelOrderMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.CANCEL_ORDER],
    request: (http, { id, productId }: OrderReference) =>
      http.delete<Reply>(ORDERS_API.orders, { data: { id, product_id: productId } }),
  });

export const useCancelAllOrdersMutation = () =>
  useApiMutation({
    mutationKey: [MUTATION_KEYS.CANCEL_ALL_ORDERS],
    // An empty `contractTypes` or a `productId` of 0 becomes undefined and so drops out of the
    // JSON body. The two switches are passed as they are, because a false must reach the exchange.
    request: (http, orders: OrdersToCancel) =>
      http.delete<Reply>(ORDERS_API.cancelAll, {
        data: {
          cancel_limit_orders: orders.cancelLimitOrders,
          cancel_stop_orders: orders.cancelStopOrders,
          contract_types: orders.contractTypes || undefined,
          product_id: orders.productId || undefined,
        },
      }),
  });
