/*
 * Shows the markets of one group at a time, with a switch between groups. The address decides
 * which group comes first and whether the list is narrowed to one asset, which then holds for the
 * other groups too.
 */
import { el } from '../dom';
import { footer } from '../parts/footer';
import { marketList } from '../parts/marketList';
import { segments } from '../parts/segments';
import type { Page, PageRequest } from '../router';

const GROUPS = {
  Futures: 'perpetual_futures,futures',
  Options: 'call_options,put_options',
  MOVE: 'move_options',
  Spot: 'spot',
};
type Group = keyof typeof GROUPS;

export function marketsPage({ path, signal }: PageRequest): Page {
  const first = path.startsWith('/options')
    ? 'Options'
    : path.startsWith('/spot')
      ? 'Spot'
      : 'Futures';
  // "/futures/markets/BTC" gives "BTC", and "/futures/markets" gives undefined, which means no
  // narrowing.
  const asset = /\/markets\/(\w+)$/.exec(path)?.[1];
  const card = el('section', { class: 'card' });
  // Each list has its own controller, because a switch must end the old list while the page lives
  // on. The listener below reads the variable when the page ends, so it stops the list shown then.
  let leaveList = new AbortController();
  signal.addEventListener('abort', () => leaveList.abort());
  const show = (group: Group) => {
    leaveList.abort();
    leaveList = new AbortController();
    card.replaceChildren(marketList(GROUPS[group], leaveList.signal, asset));
  };
  show(first);
  const content = el(
    'main',
    {},
    el('header', { class: 'title' }, el('h1', {}, asset ? `${asset} markets` : 'Markets')),
    el('div', { class: 'tools' }, segments(Object.keys(GROUPS) as Group[], first, show)),
    card,
    footer(),
  );
  return { title: 'Markets', content, tab: 'markets' };
}
