/*
 * Shows a logged-in user's equity, margin and holdings, and login buttons to others. Two sources
 * feed the summary: the account's balances and the totals that the list of holdings reports. Each
 * keeps its share in a variable and has the equity written again, so the sum follows whichever
 * changed last.
 */
import { el, write } from '../dom';
import { watchAccount } from '../exchange/account';
import { amount, direction, signed } from '../format';
import { footer } from '../parts/footer';
import { holdings } from '../parts/holdings';
import { loginButtons } from '../parts/loginButtons';
import type { Page, PageRequest } from '../router';
import { currentUser } from '../session';

export function positionsPage({ signal }: PageRequest): Page {
  const content = el(
    'main',
    {},
    el('header', { class: 'title' }, el('h1', {}, 'Portfolio')),
    currentUser() ? accountView(signal) : el('section', { class: 'card' }, loginButtons()),
    footer(),
  );
  return { title: 'Portfolio', content, tab: 'positions' };
}

function accountView(signal: AbortSignal): HTMLElement {
  const equity = el('strong', { class: 'large', testId: 'web-equity' }, '–');
  const profit = el('dd', {}, '–');
  const available = el('dd', {}, '–');
  const inUse = el('dd', {}, '–');
  let balance = 0;
  let worth = 0;
  // A balance of 1000 and holdings worth 25 show as 1025. A share that has not come yet counts as
  // zero, so the figure can be partial at first.
  const showEquity = () => write(equity, amount(balance + worth));

  watchAccount(({ balances }, what) => {
    const dollars = balances.get('USD');
    // The watcher also reports other changes, and there may be no USD balance yet. In both cases
    // the figures already shown stay as they are.
    if (what !== 'balances' || !dollars) return;
    balance = Number(dollars.balance);
    write(available, amount(Number(dollars.available_balance)));
    write(inUse, amount(Number(dollars.blocked_margin)));
    showEquity();
  }, signal);
  const list = holdings(signal, (totals) => {
    worth = totals.worth;
    // The profit is only displayed. The equity is built from the worth, so the profit is not added
    // to it here.
    write(profit, signed(totals.profit), direction(totals.profit));
    showEquity();
  });
  return el(
    'div',
    { class: 'stack tight' },
    el(
      'section',
      { class: 'card stack' },
      el('div', {}, el('small', {}, 'Derivatives account'), equity),
      el(
        'dl',
        { class: 'day' },
        el('div', {}, el('dt', {}, 'Unrealised'), profit),
        el('div', {}, el('dt', {}, 'Available'), available),
        el('div', {}, el('dt', {}, 'In use'), inUse),
      ),
      el(
        'div',
        { class: 'two' },
        el('a', { class: 'second', href: '/app/account/deposit' }, 'Add funds'),
        el('a', { class: 'second', href: '/app/trade_history' }, 'Trade history'),
      ),
    ),
    list,
  );
}
