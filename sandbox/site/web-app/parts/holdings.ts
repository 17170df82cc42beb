/*
 * Lists the user's positions and orders in three tabs and keeps them current. The contracts are
 * loaded first, since rows need their tick sizes and kinds; then each account update rebuilds the
 * rows it concerns. Position rows follow the mark price feed themselves and report every new
 * result, from which the totals for the caller are summed. Closing and cancelling go through one
 * request helper, and nothing is removed from a list by hand: a row goes when the account update
 * arrives.
 */
import { sendToClient } from '../bridge/clientBridge';
import { el, fill, write } from '../dom';
import { type Order, type Position, watchAccount } from '../exchange/account';
import { allContracts, type Contract, isOption, profit } from '../exchange/contracts';
import { listen } from '../exchange/feed';
import { refusalText } from '../exchange/refusalText';
import { request } from '../exchange/request';
import { decimal, decimalsOf, direction, signed } from '../format';
import { confirmInSheet } from './sheet';
import { toast } from './toast';

type Contracts = ReadonlyMap<number, Contract>;

/**
 * A side of the book that the frame does not name is 0 here, which the position rows take as no
 * price.
 */
interface Price {
  mark: number;
  bid: number;
  ask: number;
}

/** What positions have earned, and what they are worth beside the wallet's balance; in dollars. */
interface Totals {
  profit: number;
  worth: number;
}

type Tab = 'positions' | 'orders' | 'stops';

/** The user's positions and orders, live. Stop orders that wait for their price have a tab of their own. */
export function holdings(signal: AbortSignal, onTotals: (totals: Totals) => void = () => {}) {
  const tabs: Record<Tab, ListTab> = {
    positions: listTab('Positions', 'web-positions', () => choose('positions')),
    orders: listTab('Open orders', 'web-orders', () => choose('orders')),
    stops: listTab('Stop orders', 'web-stops', () => choose('stops')),
  };
  // The buttons above refer to `choose` before it is defined. That works because they call it only
  // on a press, when this line has long run.
  const choose = (tab: Tab) => {
    for (const { button, list } of Object.values(tabs)) {
      const isChosen = list === tabs[tab].list;
      button.setAttribute('aria-selected', String(isChosen));
      list.hidden = !isChosen;
    }
  };
  choose('positions');

  const follow = (list: readonly Contract[]) => {
    const contracts: Contracts = new Map(list.map((contract) => [contract.id, contract]));
    // The latest result of each position by product id. A new price replaces the entry of its own
    // row, and the totals are summed afresh from the whole map, so nothing is counted twice.
    const results = new Map<number, Totals>();
    // Ends the price subscriptions of the rows that are shown; new rows bring new ones.
    let prices = new AbortController();
    // The listener reads the variable when it fires, so this one registration ends whichever
    // controller is current, however often `prices` has been replaced.
    signal.addEventListener('abort', () => prices.abort());

    watchAccount(({ positions, orders }, what) => {
      if (what === 'positions') {
        // Everything of the old rows goes first: their subscriptions, so that no old row can
        // report again, and their results, so that a closed position leaves the totals.
        prices.abort();
        prices = new AbortController();
        results.clear();
        const add = ({ product_id: id, realized_cashflow: paid }: Position, profit: number) => {
          // `worth` takes the cash that has already moved out of the profit. With a profit of 50
          // and a realized cashflow of -120 it is 170; without a cashflow it equals the profit.
          results.set(id, { profit, worth: profit - Number(paid ?? 0) });
          onTotals(sum([...results.values()]));
        };
        // Sets the totals to zero before any row reports. With no positions left this is the only
        // call, and without it the caller would keep the last figures.
        onTotals(sum([]));
        // Each row calls `add` once while it is being built, so the totals are filled before the
        // first price arrives.
        const rows = [...positions.values()].map((position) =>
          positionRow(position, contracts, signal, prices.signal, add),
        );
        tabs.positions.show(rows, 'No open positions', closeAllRow(signal));
      }
      if (what === 'orders') {
        const rowsOf = (list: readonly Order[]) => list.map((order) => orderRow(order, contracts));
        // A Map keeps the order of insertion, so reversing it puts the orders that were added last
        // on top. Orders in a state other than open or pending appear in neither tab.
        const newestFirst = [...orders.values()].reverse();
        tabs.orders.show(
          rowsOf(newestFirst.filter(({ state }) => state === 'open')),
          'No open orders',
        );
        tabs.stops.show(
          rowsOf(newestFirst.filter(({ state }) => state === 'pending')),
          'No stop orders',
        );
      }
    }, signal);
  };
  // If the contracts cannot be loaded, the account is not watched at all, and each tab says so in
  // place of its rows.
  allContracts().then(follow, () => {
    tabs.positions.show([], 'The positions cannot be shown now.');
    tabs.orders.show([], 'The orders cannot be shown now.');
    tabs.stops.show([], 'The orders cannot be shown now.');
  });

  return el(
    'section',
    { class: 'card' },
    el(
      'div',
      { class: 'tabs', role: 'tablist' },
      ...Object.values(tabs).map(({ button }) => button),
    ),
    ...Object.values(tabs).map(({ list }) => list),
  );
}

const sum = (parts: readonly Totals[]): Totals => ({
  profit: parts.reduce((total, { profit }) => total + profit, 0),
  worth: parts.reduce((total, { worth }) => total + worth, 0),
});

interface ListTab {
  button: HTMLElement;
  list: HTMLElement;
  /** The text stands in for an empty list; `last` ends one with several rows. */
  show(rows: readonly HTMLElement[], textWhenEmpty: string, last?: HTMLElement): void;
}

function listTab(label: string, testId: string, onclick: () => void): ListTab {
  const count = el('span');
  const list = el('ul', { class: 'holdings', testId });
  return {
    button: el(
      'button',
      { type: 'button', role: 'tab', testId: `${testId}-tab`, onclick },
      `${label} `,
      count,
    ),
    list,
    // The count stays blank for an empty list. The closing row is added only from two rows on,
    // since a single position has its own button.
    show(rows, textWhenEmpty, last) {
      write(count, rows.length > 0 ? String(rows.length) : '');
      fill(list, rows.length > 0 ? rows : el('li', { class: 'nothing' }, textWhenEmpty));
      if (last && rows.length > 1) list.append(last);
    },
  };
}

function positionRow(
  position: Position,
  contracts: Contracts,
  signal: AbortSignal,
  priceSignal: AbortSignal,
  onResult: (position: Position, profit: number) => void,
): HTMLElement {
  const { product_id: id, product_symbol: symbol, size } = position;
  const contract = contracts.get(id);
  // A position whose contract is not in the list is still shown, with the decimals of a tick of
  // 0.1, but gets no live price.
  const decimals = decimalsOf(contract?.tick_size ?? '0.1');
  const entry = Number(position.entry_price);
  const mark = el('dd', {}, '–');
  const result = el('strong');
  const showResult = (value: number) => {
    write(result, signed(value), direction(value));
    onResult(position, value);
  };
  // Shows the result that came with the position until a price arrives, and enters it in the
  // totals at once.
  showResult(Number(position.unrealized_pnl ?? 0));

  if (contract) {
    listen(
      'mark_price',
      [`MARK:${symbol}`],
      (frame) => {
        if (frame.product_id !== id) return;
        const price = priceIn(frame);
        // Options are worth what somebody pays for them now.
        const leaving = size > 0 ? price.bid : price.ask;
        const value = isOption(contract) ? leaving : price.mark;
        write(mark, decimal(value, decimals));
        // A price of 0, such as an option without a bid, leaves the last result standing instead
        // of showing a loss of the whole value.
        if (value) showResult(profit(contract, size, entry, value));
      },
      priceSignal,
    );
  }

  const close = async () => {
    // Closing is a market order for the opposite side: a size of -3 becomes a buy of 3.
    // `reduce_only` keeps the order from opening a position the other way if the size has changed
    // meanwhile.
    const isDone = await act('POST', {
      product_id: id,
      side: size > 0 ? 'sell' : 'buy',
      size: Math.abs(size),
      order_type: 'market_order',
      reduce_only: 'true',
      cancel_orders_accepted: 'true',
    });
    if (isDone) toast(`${symbol}: position closed`);
  };
  const ask = () =>
    confirmInSheet(
      {
        title: `Close ${symbol}`,
        text: `${Math.abs(size)} contracts are ${size > 0 ? 'sold' : 'bought'} at the market price.`,
        action: 'Close position',
      },
      signal,
      close,
    );

  return el(
    'li',
    { testId: `web-position-${symbol}` },
    el('div', {}, sideTag(size > 0 ? 'Long' : 'Short', size > 0), el('b', {}, symbol), result),
    el(
      'dl',
      {},
      fact('Size', signed(size, 0)),
      fact('Entry', decimal(entry, decimals)),
      el('div', {}, el('dt', {}, 'Mark'), mark),
      el('button', { type: 'button', testId: `web-close-${symbol}`, onclick: ask }, 'Close'),
    ),
  );
}

/** For users who want it. */
function closeAllRow(signal: AbortSignal): HTMLElement {
  const closeAll = async () => {
    if (await act('POST', {}, '/v2/positions/close_all')) toast('All positions closed');
  };
  const ask = () =>
    confirmInSheet(
      {
        title: 'Close all positions',
        text: 'Every position is closed at the market price, and every order is cancelled.',
        action: 'Close all',
      },
      signal,
      closeAll,
    );
  const button = el(
    'button',
    { type: 'button', testId: 'web-close-all', onclick: ask },
    'Close all',
  );
  return el('li', { class: 'close-all' }, button);
}

const priceIn = (frame: Record<string, unknown>): Price => ({
  mark: Number(frame.price),
  bid: Number(frame.best_bid ?? 0),
  ask: Number(frame.best_ask ?? 0),
});

function orderRow(order: Order, contracts: Contracts): HTMLElement {
  const { id, product_id, product_symbol: symbol, side, size, unfilled_size: unfilled } = order;
  const decimals = decimalsOf(contracts.get(product_id)?.tick_size ?? '0.1');
  const cancel = async () => {
    // `act` has already shown the reason if the order could not be cancelled, so only success
    // needs a message here.
    if (await act('DELETE', { id, product_id })) toast(`${symbol}: order cancelled`);
  };
  return el(
    'li',
    { testId: `web-order-${id}` },
    el(
      'div',
      {},
      sideTag(side === 'buy' ? 'Buy' : 'Sell', side === 'buy'),
      el('b', {}, symbol),
      el('small', {}, orderKind(order)),
    ),
    el(
      'dl',
      {},
      fact('Filled', `${size - unfilled} / ${size}`),
      order.trail_amount
        ? fact('Trail', order.trail_amount)
        : fact('Trigger', order.stop_price ? decimal(Number(order.stop_price), decimals) : '–'),
      fact('Price', order.limit_price ? decimal(Number(order.limit_price), decimals) : 'Market'),
      el('button', { type: 'button', testId: `web-cancel-${id}`, onclick: cancel }, 'Cancel'),
    ),
  );
}

/**
 * The order of the checks matters: a trailing order must be caught before its stop type is looked
 * at, or it would be named a plain stop. A stop_loss_order of type limit_order becomes "Stop
 * limit".
 */
function orderKind({ order_type: type, stop_order_type: stop, trail_amount: trail }: Order) {
  if (trail) return 'Trailing stop';
  const name = type === 'limit_order' ? 'limit' : 'market';
  if (stop === 'take_profit_order') return `Take profit ${name}`;
  if (stop) return `Stop ${name}`;
  return name === 'limit' ? 'Limit' : 'Market';
}

const fact = (name: string, value: string) =>
  el('div', {}, el('dt', {}, name), el('dd', {}, value));

const sideTag = (text: string, isBuy: boolean) =>
  el('span', { class: `tag ${isBuy ? 'up' : 'down'}` }, text);

/**
 * Sends a change to the exchange and answers whether it went through. A failure is shown as a
 * toast and turned into false, so callers need no error handling of their own. The client is told
 * only after success, so that it can update its own view.
 */
async function act(method: 'POST' | 'DELETE', body: object, path = '/v2/orders') {
  try {
    await request(method, path, body);
    sendToClient('UPDATE_ORDER_POSITION');
    return true;
  } catch (error) {
    toast(refusalText(error), 'bad');
    return false;
  }
}
