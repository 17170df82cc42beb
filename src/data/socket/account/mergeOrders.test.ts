/*
 * Checks, through the store's setOrders, how snapshots and single changes are sorted into open and
 * waiting orders. Each row of the table starts from the same two held orders, applies one message
 * and compares the ids of both lists, in order, and the count of open orders. A separate test
 * covers the sorting of a snapshot by date.
 */
import type { Order } from '@/calculations/records';
import type { OrdersMessage } from './accountMessages';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';

const LIMIT = { order_type: 'limit_order' };
const MARKET = { order_type: 'market_order' };
const STOP = { stop_order_type: 'stop_loss_order' };
const LIQUIDATION = { stop_order_type: 'liquidation_order' };

const snapshot = (...orders: object[]): OrdersMessage => ({
  action: 'snapshot',
  result: orders as Order[],
});
/** Two orders of one product: 1 rests in the book, 2 waits. */
const HELD = snapshot(
  { id: 1, state: 'open', product_id: 27, ...LIMIT },
  { id: 2, state: 'pending', product_id: 27, ...MARKET, ...STOP },
);
/**
 * A single change carries the fields of its order at the top level, while a snapshot carries its
 * orders under "result".
 */
const about = (id: number, action: string, state: string, more: object = {}) => ({
  id,
  action,
  state,
  ...more,
});

const rows: [
  name: string,
  message: OrdersMessage,
  open: number[],
  waiting: number[],
  count: number,
][] = [
  [
    'an open stop-loss limit order is listed twice',
    snapshot({ id: 3, state: 'open', ...LIMIT, ...STOP }),
    [1, 3],
    [2, 3],
    7,
  ],
  [
    'a waiting liquidation with a price is open',
    snapshot({ id: 3, state: 'pending', ...LIMIT, ...LIQUIDATION }),
    [1, 3],
    [2],
    7,
  ],
  [
    'a waiting liquidation without one is left out',
    snapshot({ id: 3, state: 'pending', ...MARKET, ...LIQUIDATION }),
    [1],
    [2],
    7,
  ],
  ['a new order comes first', about(3, 'create', 'open'), [3, 1], [2], 2],
  ['a new stop order too', about(3, 'create', 'pending', STOP), [1], [3, 2], 7],
  ['a repeated order stands once', about(1, 'create', 'open'), [1], [2], 1],
  [
    'a cancelled order leaves the others of its product',
    about(1, 'delete', 'cancelled'),
    [],
    [2],
    0,
  ],
  ['a cancelled stop order too', about(2, 'delete', 'cancelled', STOP), [1], [], 7],
  [
    'a triggered stop order moves over',
    about(2, 'delete', 'open', { ...STOP, reason: 'stop_trigger' }),
    [2, 1],
    [],
    2,
  ],
  [
    'with "update" it stays among the waiting ones',
    about(2, 'update', 'open', { ...STOP, reason: 'stop_trigger' }),
    [2, 1],
    [2],
    2,
  ],
];

it.each(rows)('%s', (_name, message, open, waiting, count) => {
  // The initial state empties both lists and has shouldReset set. HELD clears that flag, so a
  // snapshot from a row is merged with orders 1 and 2 and does not replace them.
  usePrivateChannelsStore.setState(usePrivateChannelsStore.getInitialState());
  const { setOrders } = usePrivateChannelsStore.getState();
  setOrders(HELD);
  // A number that neither list has as its length. A row that expects 7 shows that its message left
  // the count alone; the others expect the new length of the open list.
  usePrivateChannelsStore.setState({ openOrdersCount: 7 });
  setOrders(message);

  const { openOrders, openStopOrders, openOrdersCount } = usePrivateChannelsStore.getState();
  expect(openOrders.map(({ id }) => id)).toEqual(open);
  expect(openStopOrders.map(({ id }) => id)).toEqual(waiting);
  expect(openOrdersCount).toBe(count);
});

it('lists the latest change of a snapshot first', () => {
  const { setOrders, setShouldReset } = usePrivateChannelsStore.getState();
  // The store still holds what the last row left, so the flag is needed for the snapshot to start
  // from empty lists.
  setShouldReset(true);
  const days = { 1: '2026-01-14', 2: '2026-01-16', 3: '2026-01-15' };
  const orders = Object.entries(days).map(([id, day]) => ({
    id,
    state: 'open',
    updated_at: `${day}T05:40:00Z`,
  }));
  setOrders(snapshot(...orders));
  expect(usePrivateChannelsStore.getState().openOrders.map(({ id }) => id)).toEqual([
    '2',
    '3',
    '1',
  ]);
});
