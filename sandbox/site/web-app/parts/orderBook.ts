/*
 * Shows a fixed number of price levels on each side of the last price. The rows are built once and
 * refilled from each order book frame, which avoids rebuilding buttons under the user's finger.
 * The price in the middle does not come from the book: the caller passes it in through
 * `showPrice`.
 */
import { el, write } from '../dom';
import { type Contract, isSpot } from '../exchange/contracts';
import { listen } from '../exchange/feed';
import { decimal, decimalsOf, short } from '../format';

interface Level {
  limit_price: string;
  size: number;
}

const LEVELS = 7;

/** Both sides of the book, the best prices next to the last one. */
export function orderBook(
  contract: Contract,
  signal: AbortSignal,
  onPick: (price: string) => void = () => {},
) {
  const decimals = decimalsOf(contract.tick_size);
  const rows = (side: 'up' | 'down') =>
    Array.from({ length: LEVELS }, () => levelRow(side, onPick));
  const asks = rows('down');
  const bids = rows('up');
  const middle = el('output', { class: 'middle', testId: 'web-last-price' });

  listen(
    'l2_orderbook',
    [contract.symbol],
    (frame) => {
      if (frame.symbol !== contract.symbol) return;
      const sell = (frame.sell as Level[]).slice(0, LEVELS);
      const buy = (frame.buy as Level[]).slice(0, LEVELS);
      // The bars of both sides share one scale, so their lengths can be compared. For an empty
      // book this is -Infinity, which does no harm because no row then has a level to divide.
      const largest = Math.max(...[...sell, ...buy].map(({ size }) => size));
      // When a side has fewer levels than rows, the rest receive undefined and are blanked, so no
      // old level stays.
      for (const [place, row] of asks.entries()) row.show(sell[place], largest, decimals);
      for (const [place, row] of bids.entries()) row.show(buy[place], largest, decimals);
    },
    signal,
  );

  // The asks are turned round so that the first level of each side touches the middle.
  const element = el(
    'div',
    { class: 'book', 'aria-label': 'Order book' },
    el('div', { class: 'caption' }, el('span', {}, 'Price'), el('span', {}, unit(contract))),
    asks.map(({ element }) => element).reverse(),
    middle,
    bids.map(({ element }) => element),
  );
  return {
    element,
    showPrice: (price: number, direction: string) =>
      write(middle, decimal(price, decimals), `middle ${direction}`),
  };
}

const unit = (contract: Contract) => (isSpot(contract) ? contract.contract_unit_currency : 'Size');

function levelRow(side: 'up' | 'down', onPick: (price: string) => void) {
  // Kept for the press, which must pass on the exact price text and not the formatted one. A blank
  // row does nothing.
  let level: Level | undefined;
  const price = el('span', { class: side });
  const size = el('span');
  const element = el(
    'button',
    { class: `level ${side}`, type: 'button', onclick: () => level && onPick(level.limit_price) },
    price,
    size,
  );
  return {
    element,
    show(next: Level | undefined, largest: number, decimals: number) {
      level = next;
      write(price, next ? decimal(Number(next.limit_price), decimals) : '');
      write(size, next ? short(next.size) : '');
      // A size of 50 beside a largest of 200 gives 25%.
      element.style.setProperty('--depth', `${next ? (next.size / largest) * 100 : 0}%`);
    },
  };
}
