/*
 * Shows the open interest of a coin's options as two bars per strike, calls on one side and puts
 * on the other. The page is returned at once with an empty chart, which is filled when the data
 * has come, and again after each choice of a coin. Loading takes two requests in a row, because
 * the chain is asked for by a settlement time that the first one supplies.
 */
import { el, fill } from '../dom';
import { get } from '../exchange/request';
import { short } from '../format';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import { segments } from '../parts/segments';
import type { Page } from '../router';
import { loadError } from './loadError';

interface Side {
  oi_value_usd?: string | number;
}

interface Strike {
  strike_price: string;
  call?: Side;
  put?: Side;
}

const COINS = ['BTC', 'ETH'] as const;
type Coin = (typeof COINS)[number];

/** What is open in the next options of a coin. The client hides the bars around it by their ids. */
export function analyticsPage(): Page {
  const chart = el('section', { class: 'card stack', testId: 'web-analytics' });
  const show = (coin: Coin) =>
    nextChain(coin).then(
      (strikes) => fill(chart, openInterest(strikes)),
      () => fill(chart, loadError()),
    );
  void show('BTC');
  const content = el(
    'main',
    { class: 'analytics' },
    el('div', { id: 'mobile-header' }, backHeader('Options analytics')),
    el(
      'nav',
      { id: 'mobile-top-tabs-container' },
      el('a', { href: '/app/futures/markets' }, 'Futures'),
      el('a', { href: '/app/options_analytics', 'aria-current': 'page' }, 'Analytics'),
    ),
    el('div', { id: 'options-analytics-header' }, segments(COINS, 'BTC', show)),
    chart,
    footer(),
  );
  return { title: 'Options analytics', content, tab: 'markets' };
}

async function nextChain(coin: Coin): Promise<Strike[]> {
  const kinds =
    await get<{ data: { asset: string; settlement_time: string[] }[] }[]>('/web/options/info');
  // Looks in the first group of the answer and takes the first time listed for the coin, without
  // sorting.
  const expiries = kinds[0]?.data.find(({ asset }) => asset === coin)?.settlement_time ?? [];
  const query = new URLSearchParams({ asset_symbol: coin, settlement_time: expiries[0] ?? '' });
  const [answer] = await get<{ chain: Strike[] }[]>(`/web/options_chain?${query}`);
  // Compared as numbers, since as texts "100000" would come before "95000".
  return (answer?.chain ?? []).sort((a, b) => Number(a.strike_price) - Number(b.strike_price));
}

function openInterest(strikes: Strike[]): HTMLElement[] {
  const interestIn = (side?: Side) => Number(side?.oi_value_usd ?? 0);
  const sum = (side: 'call' | 'put') =>
    strikes.reduce((total, strike) => total + interestIn(strike[side]), 0);
  // The largest single side sets the full width: with 200 as the most, a side of 50 is 25% wide.
  // The floor of 1 avoids dividing zero by zero when nothing is open.
  const most = Math.max(
    1,
    ...strikes.flatMap(({ call, put }) => [interestIn(call), interestIn(put)]),
  );
  const bar = (kind: string, side?: Side) =>
    el('i', { class: kind, style: `width: ${(100 * interestIn(side)) / most}%` });
  return [
    el('h2', {}, 'Open interest by strike'),
    el('p', { class: 'soft' }, `Calls $${short(sum('call'))} · Puts $${short(sum('put'))}`),
    el(
      'ul',
      { class: 'strikes' },
      strikes.map(({ strike_price: price, call, put }) =>
        el('li', {}, el('span', {}, bar('up', call)), el('b', {}, price), bar('down', put)),
      ),
    ),
  ];
}
