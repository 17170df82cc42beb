/*
 * Draws the latest trades of one contract and keeps them current from the feed until the signal
 * ends. A frame with a list replaces all rows, while a frame without one is itself a single trade
 * and goes on top.
 */
import { el, fill } from '../dom';
import type { Contract } from '../exchange/contracts';
import { listen } from '../exchange/feed';
import { decimal, decimalsOf, short } from '../format';

interface Trade {
  price: string;
  size: number;
  buyer_role: 'taker' | 'maker';
}

const SHOWN = 15;

export function recentTrades(contract: Contract, signal: AbortSignal): HTMLElement {
  const decimals = decimalsOf(contract.tick_size);
  const rows = el('div');
  const rowOf = ({ price, size, buyer_role: buyer }: Trade) =>
    el(
      'div',
      { class: 'level' },
      el('span', { class: buyer === 'taker' ? 'up' : 'down' }, decimal(Number(price), decimals)),
      el('span', {}, short(size)),
    );
  listen(
    'all_trades',
    [contract.symbol],
    (frame) => {
      if (frame.symbol !== contract.symbol) return;
      const trades = frame.trades as Trade[] | undefined;
      if (trades) fill(rows, trades.slice(0, SHOWN).map(rowOf));
      else {
        rows.prepend(rowOf(frame as unknown as Trade));
        // Index 15 is the sixteenth row, there only once the list was full before this trade.
        rows.children[SHOWN]?.remove();
      }
    },
    signal,
  );
  return el(
    'div',
    { class: 'book' },
    el('div', { class: 'caption' }, el('span', {}, 'Last trades'), el('span', {}, 'Size')),
    rows,
  );
}
