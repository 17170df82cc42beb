/*
 * Property tests that play random trading against a model of the exchange and compare it with what
 * the client's store holds. `Account` turns each step into a change of its own state and the
 * messages that report it; `startClient` feeds such messages to the real handlers. The first test
 * delivers everything in order and expects equality. The second loses, repeats and reorders
 * messages, then expects new snapshots to repair the damage. Both sides pass through `comparable`
 * before they are compared.
 */
import { sortBy } from 'es-toolkit/array/sortBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { omit } from 'es-toolkit/object/omit';
import fc from 'fast-check';
import type { Order, Position } from '@/calculations/records';
import { renderWithApi, scriptedServer } from '@/data/api/testing/scriptedServer';
import type { SocketMessage } from '../connection/socketFrames';
import { positionBurst, usePrivateChannelsStore } from './positionsAndOrdersStore';
import { usePrivateChannelActions } from './usePrivateChannelActions';

/**
 * Small ranges are deliberate: with four products and at most three contracts, orders often meet
 * the same position, so it grows, shrinks, closes and changes sides within a few steps.
 */
const step = fc.oneof(
  fc.record({
    kind: fc.constant('place' as const),
    product_id: fc.integer({ min: 1, max: 4 }),
    side: fc.constantFrom('buy', 'sell'),
    size: fc.integer({ min: 1, max: 3 }),
    order_type: fc.constantFrom('limit_order', 'market_order'),
    stop_order_type: fc.constantFrom(undefined, 'stop_loss_order', 'take_profit_order'),
  }),
  fc.record({
    kind: fc.constantFrom('fill' as const, 'trigger' as const, 'amend' as const, 'cancel' as const),
    /** Which of the orders, counted from the oldest. */
    place: fc.nat(5),
  }),
);
type Step = typeof step extends fc.Arbitrary<infer Value> ? Value : never;

/** An account at the exchange, with every message that it has sent about it. */
class Account {
  readonly sent: SocketMessage[] = [];
  readonly orders = new Map<number, Order>();
  private readonly positions = new Map<number, Position>();
  /**
   * A clock of its own, moved on by a second per step, gives each step a later `updated_at` and
   * keeps runs repeatable.
   */
  private time = Date.parse('2026-01-15T06:00:00Z');

  take(action: Step) {
    this.time += 1000;
    if (action.kind === 'place') {
      const { kind: _kind, ...order } = action;
      // Unique because placing sends a message in either branch, so the count has grown before the
      // next order is placed.
      const id = this.sent.length + 1;
      const isMarket = order.order_type === 'market_order' && !order.stop_order_type;
      const placed = {
        ...order,
        id,
        product_symbol: `P${order.product_id}`,
        unfilled_size: order.size,
      };
      // Without a trigger to wait for, a market order is filled at once and never listed.
      if (isMarket) this.trade(placed.product_id, placed.side, placed.size);
      else this.order('create', { ...placed, state: order.stop_order_type ? 'pending' : 'open' });
      return;
    }
    // A Map keeps the place of a key that is set again, so changed orders stay sorted by age. A
    // `place` beyond the last order does nothing, which lets any random step be valid.
    const order = [...this.orders.values()][action.place];
    if (!order) return;
    const { stop_order_type, ...triggered } = order;
    const isOpen = order.state === 'open';
    switch (action.kind) {
      case 'trigger':
        if (isOpen) break;
        // Told as a delete, but the reason makes `order` keep the entry. The line after it then
        // stores the order as open and without its `stop_order_type`, and no further message
        // reports it.
        this.order('delete', { ...order, state: 'open' }, 'stop_trigger');
        // Only at its trigger does an open order say what it had been waiting for.
        this.orders.set(order.id, { ...triggered, state: 'open', updated_at: this.now() });
        break;
      case 'amend':
        // The clock differs at each step, so every amendment really changes the price.
        this.order('update', { ...order, limit_price: String(this.time) });
        break;
      case 'cancel':
        this.order('delete', { ...order, state: 'cancelled' });
        break;
      case 'fill': {
        if (!isOpen) break;
        // One contract per fill. An order of 2 first sends an update with 1 left, then a delete
        // with state 'closed'.
        const unfilled_size = order.unfilled_size - 1;
        const isFilled = unfilled_size === 0;
        this.order(isFilled ? 'delete' : 'update', {
          ...order,
          unfilled_size,
          state: isFilled ? 'closed' : 'open',
        });
        // Sent after the order's own message, so a fill always reports the order first and the
        // position second.
        this.trade(order.product_id, order.side, 1);
      }
    }
  }

  snapshots(): SocketMessage[] {
    // The added `product` is not removed by `comparable`, so the tests also show that the client
    // does not keep it in its positions.
    const result = this.held().positions.map((position) => ({ ...position, product: {} }));
    return [
      { type: 'positions', action: 'snapshot', result },
      { type: 'orders', action: 'snapshot', success: true, result: [...this.orders.values()] },
    ];
  }

  held(): Held {
    const orders = [...this.orders.values()];
    return {
      positions: [...this.positions.values()],
      openOrders: orders.filter(({ state }) => state === 'open'),
      openStopOrders: orders.filter(({ state }) => state === 'pending'),
    };
  }

  private now = () => new Date(this.time).toISOString();

  private order(action: string, order: Order, reason: string | null = null) {
    // The message and the stored order share this one object's values, including the time, so both
    // sides can be compared field by field.
    const changed = { ...order, updated_at: this.now() };
    if (action === 'delete' && !reason) this.orders.delete(order.id);
    else this.orders.set(order.id, changed);
    this.sent.push({ type: 'orders', action, reason, ...changed });
  }

  private trade(product_id: number, side: string, contracts: number) {
    const before = this.positions.get(product_id);
    // Buys count up and sells count down from 0. Buying 2 creates a position of 2, selling 3
    // updates it to -1, and buying 1 deletes it at 0.
    const size = (before?.size ?? 0) + (side === 'buy' ? contracts : -contracts);
    const position = { product_id, product_symbol: `P${product_id}`, size, adl_level: 1 };
    const row = { ...position, auto_topup: false, margin: String(Math.abs(size)) };
    if (size === 0) this.positions.delete(product_id);
    else this.positions.set(product_id, row);
    const action = !before ? 'create' : size === 0 ? 'delete' : 'update';
    // A delete still carries the full row, with size 0 and margin '0', although the account no
    // longer holds the position.
    this.sent.push({ type: 'positions', action, ...row });
  }
}

interface Held {
  positions: readonly Position[];
  openOrders: readonly Order[];
  openStopOrders: readonly Order[];
}

/** Rows in a fixed order, without what only some messages carry. */
function comparable({ positions, openOrders, openStopOrders }: Held) {
  // Sorting by id takes the order of arrival out of the comparison, since the client may list the
  // same rows differently.
  const rows = <Row extends object>(list: readonly Row[], keyOf: (row: Row) => number) =>
    sortBy(list, [keyOf]).map((row) =>
      omit(row as Row & Partial<Order & SocketMessage>, [
        'type',
        'action',
        'reason',
        'stop_order_type',
      ]),
    );
  return {
    positions: rows(positions, ({ product_id }) => product_id),
    openOrders: rows(openOrders, ({ id }) => id),
    openStopOrders: rows(openStopOrders, ({ id }) => id),
  };
}

function startClient() {
  scriptedServer();
  const { result } = renderWithApi(usePrivateChannelActions);
  const receive = (messages: readonly SocketMessage[]) => {
    // Messages go through the handlers one by one, by their type; a type without a handler is
    // skipped.
    for (const message of messages) result.current[message.type]?.(message);
    // Positions are written in bursts, so without this flush the store could still lack the last
    // messages when a test reads it.
    positionBurst.flush();
  };
  return {
    receive,
    subscribe(account: Account) {
      // Must come before the snapshots: it marks them as the start of a new subscription, whose
      // lists replace what was held instead of adding to it.
      usePrivateChannelsStore.getState().setShouldReset(true);
      receive(account.snapshots());
    },
    held: () => comparable(usePrivateChannelsStore.getState()),
  };
}

const steps = fc.array(step, { minLength: 1, maxLength: 40 });
/** Which messages arrive, and in which order: some never, some more than once. */
const arrivals = fc.array(fc.nat(), { maxLength: 60 });

// One client serves all runs of the property, so each run has to subscribe first to get rid of the
// previous account's rows.
it('holds what the exchange holds while every message arrives', () => {
  const client = startClient();
  fc.assert(
    fc.property(steps, (actions) => {
      const account = new Account();
      client.subscribe(account);
      for (const action of actions) account.take(action);
      client.receive(account.sent);
      expect(client.held()).toEqual(comparable(account.held()));
    }),
  );
});

it('is put right by the next snapshots, whatever was lost, repeated or overtaken', () => {
  const client = startClient();
  fc.assert(
    fc.property(steps, arrivals, (actions, order) => {
      const account = new Account();
      client.subscribe(account);
      for (const action of actions) account.take(action);
      // Taken before any delivery, as the state that the client must reach in the end.
      const real = comparable(account.held());
      const messages = [...account.sent, ...account.snapshots()];
      // The remainder maps any number to a message: with 6 messages, index 8 picks number 2.
      // Indexes not drawn are lost messages, and repeated ones arrive again. The snapshots are in
      // the pool too, so they can come early and be followed by older news.
      client.receive(order.flatMap((index) => messages[index % messages.length] ?? []));

      const { positions, openOrders, openStopOrders } = client.held();
      // Even after a muddled delivery no position or order may be listed twice; removing
      // duplicates must change nothing.
      expect(uniqBy(positions, ({ product_id }) => product_id)).toEqual(positions);
      expect(uniqBy(openOrders, ({ id }) => id)).toEqual(openOrders);
      expect(uniqBy(openStopOrders, ({ id }) => id)).toEqual(openStopOrders);

      // Within a subscription snapshots take no orders away: what has moved on unheard stays.
      client.receive(account.snapshots());
      // Positions must match exactly, while the order lists may hold more than the real ones,
      // because an order whose end was lost is still there.
      expect(client.held()).toEqual({
        positions: real.positions,
        openOrders: expect.arrayContaining(real.openOrders),
        openStopOrders: expect.arrayContaining(real.openStopOrders),
      });

      // A new subscription clears such leftovers, so now the order lists have to match exactly as
      // well.
      client.subscribe(account);
      expect(client.held()).toEqual(real);
    }),
  );
});
