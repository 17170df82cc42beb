/*
 * Puts the order form beside the order book for one contract, with the user's holdings below after
 * a login. The parts are joined by callbacks: a price from the book goes into the form, and each
 * ticker from the header goes to both. The search for the contract also serves the chart page, so
 * both open on the one shown last.
 */
import { el, fill } from '../dom';
import { allContracts, type Contract } from '../exchange/contracts';
import { direction } from '../format';
import { contractHeader } from '../parts/contractHeader';
import { footer } from '../parts/footer';
import { holdings } from '../parts/holdings';
import { orderBook } from '../parts/orderBook';
import { orderForm } from '../parts/orderForm';
import type { Page, PageRequest } from '../router';
import { currentUser } from '../session';
import { loadError } from './loadError';

const LAST_KEY = 'web-app:contract';
const FIRST_CONTRACT = 'BTCUSD';

export function tradePage({ path, query, signal }: PageRequest): Page {
  const content = el('main', { class: 'trade' });
  contractAt(path).then(
    (contract) => {
      // The form is made one line later, which works because the callback uses it only when a
      // price is chosen.
      const book = orderBook(contract, signal, (price) => form.setPrice(price));
      const form = orderForm(contract, signal, query.get('side') === 'sell' ? 'sell' : 'buy');
      let last = 0;
      fill(
        content,
        contractHeader(contract, signal, (ticker) => {
          const price = ticker.close ?? Number(ticker.mark_price);
          // The first ticker has nothing to compare with and counts as no change. After 100, a
          // price of 103 gives a difference of 3.
          book.showPrice(price, direction(last && price - last));
          last = price;
          form.showTicker(ticker);
        }),
        el('div', { class: 'card desk' }, form.element, book.element),
        currentUser() && holdings(signal),
        footer(),
      );
    },
    () => fill(content, loadError()),
  );
  return { title: 'Trade', content, tab: 'trade' };
}

/** The contract that an address names, else the one that was shown last. */
export async function contractAt(path: string): Promise<Contract> {
  // "/futures/trade/BTC/BTCUSD" names "BTCUSD". A path such as "/trade" or "/chart" names none.
  const named = /\/trade\/[^/]+\/([^/]+)$/.exec(path)?.[1];
  const contracts = await allContracts();
  const bySymbol = (wanted: string | null | undefined) =>
    contracts.find(({ symbol }) => symbol === wanted);
  // A symbol that the exchange does not list falls through to the next choice, so an outdated
  // address or stored symbol still leads to a contract.
  const contract =
    bySymbol(named && decodeURIComponent(named)) ??
    bySymbol(localStorage.getItem(LAST_KEY)) ??
    bySymbol(FIRST_CONTRACT);
  if (!contract) throw new Error('The exchange lists no contracts');
  // Stored only after it was found in the list, so an unknown name from an address is not
  // remembered.
  localStorage.setItem(LAST_KEY, contract.symbol);
  return contract;
}
