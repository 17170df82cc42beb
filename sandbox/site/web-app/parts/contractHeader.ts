/*
 * Shows one contract with a price that follows the ticker feed, and offers a searchable list of
 * the others. Each ticker frame is turned into a last price and a change in percent, then handed
 * on to the caller, so a page needs no ticker subscription of its own. The caller's signal is
 * passed both to the subscription and to the sheet with the list.
 */
import { el, icon, write } from '../dom';
import { allContracts, type Contract, isSpot, tradePath } from '../exchange/contracts';
import { listen } from '../exchange/feed';
import { decimal, decimalsOf, direction, signed } from '../format';
import { openPage } from '../router';
import { openSheet } from './sheet';

export interface Ticker {
  mark_price: string;
  spot_price?: string;
  close?: number;
  open?: number;
  high?: number;
  low?: number;
  turnover_usd?: number;
  oi_value_usd?: string;
  quotes?: { best_bid?: string; best_ask?: string };
}

/** Name and live price of a contract; pressing the name leads to another one. */
export function contractHeader(
  contract: Contract,
  signal: AbortSignal,
  onTicker: (ticker: Ticker) => void,
): HTMLElement {
  const price = el('strong', { testId: 'web-price' }, '–');
  const change = el('small');
  listen(
    'v2/ticker',
    [contract.symbol],
    (frame) => {
      // Frames of other symbols are dropped, so neither this price nor the caller's `onTicker`
      // sees another contract.
      if (frame.symbol !== contract.symbol) return;
      const ticker = frame as unknown as Ticker;
      const last = ticker.close ?? Number(ticker.mark_price);
      // From an open of 200 to a last price of 210 this gives 5. A missing or zero open counts as
      // no change, which avoids a division by zero.
      const percent = ticker.open ? ((last - ticker.open) / ticker.open) * 100 : 0;
      write(price, decimal(last, decimalsOf(contract.tick_size)), direction(percent));
      write(change, `${signed(percent)}%`, direction(percent));
      onTicker(ticker);
    },
    signal,
  );
  return el(
    'header',
    { class: 'contract' },
    el(
      'button',
      { class: 'plain name', testId: 'web-contract', onclick: () => pickContract(signal) },
      el('span', {}, el('strong', {}, contract.symbol), icon('M7 9h10l-5 6Z', 'solid')),
      el('small', {}, contract.short_description),
    ),
    el('div', { class: 'price' }, price, change),
  );
}

async function pickContract(signal: AbortSignal): Promise<void> {
  // Spot contracts are left out of the choice.
  const contracts = (await allContracts()).filter((contract) => !isSpot(contract));
  const list = el('ul', { class: 'picks' });
  const show = (text: string) => {
    // Symbol and description are searched as one text, without regard to case. An empty search is
    // contained in every text, which is why `show('')` lists all contracts.
    const wanted = text.trim().toUpperCase();
    list.replaceChildren(
      ...contracts
        .filter(({ symbol, short_description: description }) =>
          `${symbol} ${description}`.toUpperCase().includes(wanted),
        )
        .map((contract) =>
          el(
            'li',
            {},
            el(
              'button',
              {
                class: 'plain',
                testId: `web-pick-${contract.symbol}`,
                onclick: () => openPage(tradePath(contract)),
              },
              el('strong', {}, contract.symbol),
              el('small', {}, contract.short_description),
            ),
          ),
        ),
    );
  };
  show('');
  const search = el('input', {
    type: 'search',
    placeholder: 'Search contracts',
    'aria-label': 'Search contracts',
    oninput: () => show(search.value),
  });
  openSheet('Contracts', el('div', { class: 'stack' }, search, list), signal);
}
