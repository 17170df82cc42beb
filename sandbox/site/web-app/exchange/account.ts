/*
 * Keeps a live copy of the user's account, fed by three private channels. Each frame first changes
 * one of the maps, and then the callback learns which of them it was. The subscriptions end with
 * the caller's signal.
 */
import { type Frame, listen } from './feed';

export interface Position {
  product_id: number;
  product_symbol: string;
  size: number;
  entry_price: string;
  margin: string;
  unrealized_pnl?: string;
  /** Options: the premium received, or paid with a minus. */
  realized_cashflow?: string;
}

export interface Order {
  id: number;
  product_id: number;
  product_symbol: string;
  side: 'buy' | 'sell';
  size: number;
  unfilled_size: number;
  limit_price?: string;
  stop_price?: string;
  trail_amount?: string;
  stop_order_type?: string;
  order_type: string;
  /** "pending" until the price of a stop order is reached. */
  state: string;
  reduce_only: boolean;
}

export interface Balance {
  asset_symbol: string;
  balance: string;
  available_balance: string;
  blocked_margin: string;
}

export interface Account {
  positions: ReadonlyMap<number, Position>;
  orders: ReadonlyMap<number, Order>;
  balances: ReadonlyMap<string, Balance>;
}

/** Follows the user's positions, orders and balances until the signal ends it. */
export function watchAccount(
  changed: (account: Account, what: keyof Account) => void,
  signal: AbortSignal,
): void {
  const positions = new Map<number, Position>();
  const orders = new Map<number, Order>();
  const balances = new Map<string, Balance>();
  // The callback gets this same object and these same maps each time, so a caller that wants to
  // compare old and new must keep its own copy.
  const account = { positions, orders, balances };

  const follow = (
    channel: string,
    what: keyof Account,
    receive: (frame: Frame) => void,
    symbols = ['all'],
  ) => {
    // The record is stored before the callback runs, so the callback reads the new state.
    const pass = (frame: Frame) => {
      receive(frame);
      changed(account, what);
    };
    listen(channel, symbols, pass, signal, true);
  };
  follow('positions', 'positions', (frame) =>
    apply(positions, frame, (position) => position.product_id),
  );
  follow('orders', 'orders', (frame) => apply(orders, frame, (order) => order.id));
  follow('margins', 'balances', (frame) => {
    // Each frame here is one balance, which replaces the former record of its asset whole.
    const balance = frame as unknown as Balance;
    balances.set(balance.asset_symbol, balance);
  });
}

/** A snapshot replaces everything, any other frame tells of one record. */
function apply<Item>(items: Map<number, Item>, frame: Frame, keyOf: (item: Item) => number): void {
  if (frame.action === 'snapshot') {
    items.clear();
    for (const item of frame.result as Item[]) items.set(keyOf(item), item);
    return;
  }
  const item = frame as unknown as Item;
  // An update may hold just the changed fields: size 10 and margin "5" followed by a frame with
  // size 12 give size 12 and still margin "5".
  if (frame.action === 'delete') items.delete(keyOf(item));
  else items.set(keyOf(item), { ...items.get(keyOf(item)), ...item });
}
