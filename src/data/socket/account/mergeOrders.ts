/*
 * Works out which orders rest in the book and which wait for a trigger, and leaves the writing to
 * the store. A snapshot passes through maps by id and comes out sorted, while a single change is
 * applied to the existing arrays and puts a new order in front. An array that a single change does
 * not concern comes back as the same object, and the store compares these references to see
 * whether anything changed.
 */
import { isOpenOrder, isStopOrder } from '@/calculations/orders/orderDetails';
import type { Order } from '@/calculations/records';
import { sortBy } from '@/calculations/values/lists';
import { ORDER_ACTION, ORDER_REASON } from '@/config/constants/orderEvents';
import { ORDER_STATE, ORDER_TYPE, SORT_ORDER, STOP_ORDER_TYPE } from '@/config/constants/trading';
import { isObject } from '@/config/values/valueTests';
import type { OrdersMessage } from './accountMessages';

export interface OrderLists {
  /** Rest in the book. */
  openOrders: readonly Order[];
  /** Wait for their trigger. */
  openStopOrders: readonly Order[];
}

interface Snapshot {
  orderResponse?: { result?: readonly Order[]; success?: boolean } | null;
  /** With `shouldReset` the snapshot replaces the lists, otherwise it is merged into them. */
  state: OrderLists & { shouldReset: boolean };
}

/** What a snapshot of orders changes in the store. Without a list nothing changes. */
export function handleOrdersData({ orderResponse, state }: Snapshot) {
  const orders = orderResponse?.result;
  if (!Array.isArray(orders)) return {};

  // Keyed by id, so an order of the snapshot takes the place of a held one. Held orders that the
  // snapshot lacks stay when it is merged.
  const open = byId(state.shouldReset ? [] : state.openOrders);
  const waiting = byId(state.shouldReset ? [] : state.openStopOrders);
  for (const order of orders.filter(isObject) as Order[]) {
    const { id, order_type, stop_order_type } = order;
    const isWaiting = isStopOrder(order.state, stop_order_type);
    // A limit order that is not waiting is listed whatever its state, other kinds only when the
    // state counts as open. An open stop-loss limit order passes this test and the one below, so
    // it stands in both lists.
    if (!isWaiting && (order_type === ORDER_TYPE.LIMIT || isOpenOrder(order.state))) {
      open.set(id, order);
    }
    if (isWaiting || stop_order_type === STOP_ORDER_TYPE.STOP_LOSS) waiting.set(id, order);
  }
  return {
    openOrders: latestFirst(open.values()),
    openStopOrders: latestFirst(waiting.values()),
    shouldReset: false,
  };
}

/** The server's total of open orders. A reply without one keeps the former count. */
export function handleOrdersDataFromAPI({
  orderResponse,
}: {
  orderResponse?: { meta?: { total_count?: number } } | null;
}) {
  const count = orderResponse?.meta?.total_count;
  return typeof count === 'number' ? { openOrdersCount: count } : {};
}

/** Both lists after the change of one order. A list that does not concern it stays the same. */
export function mergeOrder(lists: OrderLists, change: OrdersMessage): OrderLists {
  const { openOrders, openStopOrders } = lists;
  const { id, state, stop_order_type } = change;
  if (id === undefined) return lists;
  // The action of the message goes to the waiting list alone; the open list takes the order as
  // created. With "delete" for order 2, waiting [2] and open [1] become [] and [2, 1].
  if (change.reason === ORDER_REASON.STOP_TRIGGER) {
    return {
      openStopOrders: updateOrderObject(openStopOrders, change),
      openOrders: updateOrderObject(openOrders, change, ORDER_ACTION.CREATE),
    };
  }
  const isEnded = state === ORDER_STATE.CLOSED || state === ORDER_STATE.CANCELLED;
  const isResting = isOpenOrder(state) && !stop_order_type;
  // An open order with a stop type touches only the waiting list, one without touches only the
  // open list. A closed or cancelled order is looked for in both.
  return {
    openStopOrders: isResting ? openStopOrders : updateOrderObject(openStopOrders, change),
    openOrders: isResting || isEnded ? updateOrderObject(openOrders, change) : openOrders,
  };
}

export function updateOrderObject(
  orders: readonly Order[],
  change: OrdersMessage,
  action = change.action,
): readonly Order[] {
  const isKnown = orders.some(({ id }) => id === change.id);
  // The message is stored whole: fields it lacks are not carried over from the order it replaces.
  const order = change as Order;
  switch (action) {
    case ORDER_ACTION.CREATE:
      // A known order is replaced where it stands, so a repeated message adds no second row.
      return isKnown ? replaced(orders, order) : [order, ...orders];
    case ORDER_ACTION.UPDATE:
      return isKnown ? replaced(orders, order) : orders;
    case ORDER_ACTION.DELETE:
      return isKnown ? orders.filter(({ id }) => id !== order.id) : orders;
    default:
      return orders;
  }
}

const replaced = (orders: readonly Order[], order: Order) =>
  orders.map((other) => (other.id === order.id ? order : other));

const byId = (orders: readonly Order[]) => new Map(orders.map((order) => [order.id, order]));

const latestFirst = (orders: Iterable<Order>) =>
  sortBy([...orders], ({ updated_at }) => Date.parse(updated_at ?? ''), SORT_ORDER.DESCEND);
