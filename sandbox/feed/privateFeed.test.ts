/** @jest-environment node */
import fc from 'fast-check';
import { advance, setSpeed } from '../world/clock';
import { createWorld } from '../world/createWorld';
import { forceLiquidation, setPrice } from '../world/interventions';
import { changeLeverage } from '../world/leverage';
import { contractBySymbol } from '../world/market';
import { placeOrder, withdrawOrder } from '../world/placeOrder';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import type { FeedSocket } from './feedSocket';
import { announcePrivate, sendSnapshot } from './privateChannels';

/**
 * Records are compared as plain JSON rows, as a client without the server's types sees them.
 */
type Row = Record<string, unknown>;
type Frame = Row & { type: string; action?: string; result?: Row[] };

const SYMBOLS = [
  'BTCUSD',
  'ETHUSD',
  'BTCINV',
  'C-BTC-96000-300126',
  'P-BTC-90000-300126',
  'BTC_INR',
];
const CHANNELS = ['positions', 'orders', 'margins'];

/** What a client knows that starts with a snapshot and merges every change as it comes. */
function follow(world: World) {
  // One table for each channel, filled by the frames alone. The follower never looks into the
  // account, so a change that was not announced shows up as a difference at the end.
  const rows = { positions: new Map(), orders: new Map(), margins: new Map() };
  const receive = (frame: Frame) => {
    const { type, action, reason: _reason, result, ...row } = frame;
    const table = rows[type as keyof typeof rows];
    // Each channel names its rows by another field: orders by id, positions by product_id, margins
    // by asset_id.
    const key = type === 'orders' ? 'id' : type === 'positions' ? 'product_id' : 'asset_id';
    if (action === 'snapshot') {
      table.clear();
      for (const item of result ?? []) table.set(item[key], item);
    } else if (action === 'delete' && row.state !== 'open') {
      table.delete(row[key]);
    } else {
      // A triggered stop order comes as a "delete" from the waiting ones, and is open from then on.
      if (action === 'create' && table.has(row[key])) throw new Error(`created twice: ${row[key]}`);
      // Margins carry no action, so they pass both checks and simply overwrite the row of their
      // asset.
      if (action === 'update' && !table.has(row[key]))
        throw new Error(`never created: ${row[key]}`);
      table.set(row[key], row);
    }
  };
  // Only the fields that the private channels touch are there, hence the cast. Every channel is
  // subscribed to "all", which is the symbol that hears looks for by default.
  const socket = {
    account: world.accounts.get(4711),
    channels: new Map(CHANNELS.map((channel) => [channel, new Set(['all'])])),
    lastSent: new Map(),
    // The trip through JSON does what the wire does: undefined fields vanish, and the rows are
    // copies that later changes in the world cannot reach.
    send: (frame: object) => receive(JSON.parse(JSON.stringify(frame))),
  } as unknown as FeedSocket;
  // The snapshots have to come before the listener, or the first "update" could meet a table
  // without its row.
  for (const channel of CHANNELS) sendSnapshot(world, socket, channel);
  world.listeners.add((news) => announcePrivate(world, [socket], news));
  return rows;
}

/** Results follow the prices and only come with the next change, so they are not compared. */
function comparable(rows: ReturnType<typeof follow>) {
  // Rows merged one by one can lie in another order than those of a snapshot, so they are sorted
  // by key. The stop_order_type is left out because the frame of a trigger adds it to an open
  // order.
  const sorted = (table: Map<number, Row>) =>
    [...table.entries()]
      .sort(([a], [b]) => a - b)
      .map(([, { unrealized_pnl: _result, stop_order_type: _kind, ...row }]) => row);
  return {
    positions: sorted(rows.positions),
    orders: sorted(rows.orders),
    margins: sorted(rows.margins),
  };
}

/**
 * Steps need not make sense for the state they meet, as refused ones are skipped. Values listed
 * twice are drawn more often: a limit of 0 comes in 2 of 6 cases, and no stop in 2 of 4.
 */
const step = fc.oneof(
  fc.record({
    kind: fc.constant('order' as const),
    symbol: fc.constantFrom(...SYMBOLS),
    side: fc.constantFrom('buy' as const, 'sell' as const),
    size: fc.integer({ min: 1, max: 120 }),
    /** Share of the mark price; 0 makes a market order. */
    limit: fc.constantFrom(0, 0, 0.97, 0.999, 1.001, 1.03),
    stop: fc.constantFrom(undefined, undefined, 0.99, 1.01),
    reduceOnly: fc.boolean(),
  }),
  fc.record({ kind: fc.constant('cancel' as const), place: fc.nat(20) }),
  fc.record({ kind: fc.constant('price' as const), change: fc.double({ min: 0.9, max: 1.1 }) }),
  fc.record({ kind: fc.constant('time' as const), ms: fc.integer({ min: 1, max: 20_000 }) }),
  fc.record({ kind: fc.constant('leverage' as const), leverage: fc.integer({ min: 1, max: 200 }) }),
  fc.record({ kind: fc.constant('liquidate' as const), symbol: fc.constantFrom(...SYMBOLS) }),
);
type Step = typeof step extends fc.Arbitrary<infer Value> ? Value : never;

function take(world: World, action: Step): void {
  const { market } = world;
  const account = world.accounts.get(4711);
  // Steps without a symbol act on BTCUSD, so price changes and leverage concern that contract
  // alone.
  const contract = contractBySymbol(market, 'symbol' in action ? action.symbol : 'BTCUSD');
  if (!account || !contract) throw new Error('The demo world is incomplete');
  // Rounds to a whole number of ticks, but at least one. With a tick of 0.5, 100.3 becomes 100.5,
  // and 0.1 becomes 0.5 instead of 0.
  const toTick = (price: number) =>
    Math.max(Math.round(price / contract.tickSize), 1) * contract.tickSize;
  const last = contract.day.close ?? contract.day.open;
  switch (action.kind) {
    case 'order':
      // Spot sizes are scaled down, so a drawn 120 becomes 0.012. A limit of 0 stands for a market
      // order, which gets no limit price.
      placeOrder(world, account, {
        contract,
        side: action.side,
        size: contract.type === 'spot' ? action.size / 10_000 : action.size,
        isMarket: action.limit === 0,
        limitPrice: action.limit === 0 ? undefined : toTick(last * action.limit),
        stop: action.stop
          ? { kind: 'stop_loss_order', price: toTick(last * action.stop), trigger: 'mark_price' }
          : undefined,
        reduceOnly: action.reduceOnly,
      });
      break;
    case 'cancel': {
      // The drawn number is a position among the account's orders. Past the end it finds nothing,
      // and the step does nothing.
      const order = [...account.orders.values()][action.place];
      if (order) withdrawOrder(world, account, order);
      break;
    }
    case 'price':
      setPrice(world, contract, toTick(last * action.change));
      break;
    case 'time':
      advance(world, action.ms);
      break;
    case 'leverage':
      changeLeverage(world, account, contract, action.leverage);
      break;
    case 'liquidate':
      forceLiquidation(world, account, contract);
  }
}

it('pushes changes that add up to the snapshot, whatever happens to an account', () => {
  // Counts over all runs together, not for each one.
  let accepted = 0;
  fc.assert(
    fc.property(fc.array(step, { minLength: 5, maxLength: 40 }), (steps) => {
      // Each run gets a world of its own, so a failing list of steps can be replayed and shortened
      // by itself.
      const world = createWorld({ startAt: '2026-01-15T06:00:00Z' });
      const followed = follow(world);
      for (const action of steps) {
        try {
          take(world, action);
          accepted += 1;
        } catch (error) {
          // A Refusal is an ordinary outcome here. Everything else fails the run, the follower's
          // own errors about rows created twice or never among them.
          if (!(error instanceof Refusal)) throw error;
        }
      }
      // Margins that hang on a price are told once a second.
      setSpeed(world, 0);
      advance(world, 1000);
      // The second follower starts now, from fresh snapshots of the same world, and so gives the
      // expected state for the one that merged every change.
      expect(comparable(followed)).toEqual(comparable(follow(world)));
    }),
    { numRuns: 150 },
  );
  // A market that refuses everything would pass as well.
  expect(accepted).toBeGreaterThan(1000);
});
