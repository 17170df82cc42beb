/*
 * Lists the latest fills of a logged-in user and offers them as a CSV file, or shows the login
 * buttons to others. The page is returned at once with an empty card, which is filled when the
 * exchange has answered or failed. The list and the file are made from the same answer, so saving
 * sends no further request and covers at most the 50 fills that were asked for.
 */
import { isInClient, sendToClient } from '../bridge/clientBridge';
import { el, fill } from '../dom';
import { get } from '../exchange/request';
import { decimal } from '../format';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import { loginButtons } from '../parts/loginButtons';
import type { Page } from '../router';
import { currentUser } from '../session';
import { loadError } from './loadError';

/**
 * Price and commission are strings. The file takes them over unchanged, while the list turns the
 * price into a number to format it.
 */
interface Fill {
  id: number;
  product_symbol: string;
  side: 'buy' | 'sell';
  size: number;
  price: string;
  commission: string;
  created_at: string;
}

const WHEN = new Intl.DateTimeFormat('en-GB', { dateStyle: 'medium', timeStyle: 'short' });

export function historyPage(): Page {
  const card = el('section', { class: 'card stack' });
  if (currentUser()) {
    get<Fill[]>('/v2/fills?page_size=50&page_num=1').then(
      (fills) => fill(card, fillList(fills)),
      () => fill(card, loadError()),
    );
  } else fill(card, loginButtons());
  const content = el('main', {}, backHeader('Trade history'), card, footer());
  return { title: 'Trade history', content };
}

function fillList(fills: readonly Fill[]): HTMLElement[] {
  // Without fills there is no button for saving either.
  if (fills.length === 0) return [el('p', { class: 'nothing' }, 'No trades yet')];
  const rows = fills.map((trade) =>
    el(
      'li',
      {},
      el(
        'span',
        {},
        el('strong', {}, trade.product_symbol),
        el('small', {}, WHEN.format(new Date(trade.created_at))),
      ),
      el(
        'span',
        { class: 'price' },
        el(
          'strong',
          { class: trade.side === 'buy' ? 'up' : 'down' },
          `${trade.side === 'buy' ? '+' : '−'}${trade.size}`,
        ),
        el('small', {}, decimal(Number(trade.price))),
      ),
    ),
  );
  const save = el(
    'button',
    { class: 'second', testId: 'web-export', onclick: () => saveFile('trades.csv', csvOf(fills)) },
    'Save as a file',
  );
  return [el('ul', { class: 'rows' }, rows), save];
}

function csvOf(fills: readonly Fill[]): string {
  // The order of these fields must match the heading line below, since nothing else ties a value
  // to its column.
  const lines = fills.map(({ created_at, product_symbol, side, size, price, commission }) =>
    [created_at, product_symbol, side, size, price, commission].join(','),
  );
  // A purchase of 3 BTCUSD at 60000 with a fee of 0.5 gives a line ending in
  // "BTCUSD,buy,3,60000,0.5". The last line ends with a line break too.
  return `${['date,contract,side,size,price,fee', ...lines].join('\n')}\n`;
}

/** A phone's web view saves nothing by itself, so there the client does it. */
function saveFile(filename: string, data: string): void {
  if (isInClient()) {
    sendToClient('BLOB_DOWNLOAD_REQUEST', { data, filename });
    return;
  }
  // The address keeps the data in memory until it is revoked, so it is given back once the click
  // has started the download.
  const address = URL.createObjectURL(new Blob([data], { type: 'text/csv' }));
  el('a', { href: address, download: filename }).click();
  URL.revokeObjectURL(address);
}
