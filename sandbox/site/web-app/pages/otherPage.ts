/*
 * Gives an address without a page of its own a title and a short notice.
 */
import { el } from '../dom';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import type { Page, PageRequest } from '../router';

const TITLES: Record<string, string> = {
  manageapikeys: 'API keys',
  subaccounts: 'Sub-accounts',
  asset_history: 'Transactions',
  'basketOrder/trade': 'Strategy builder',
};

/** Pages that the client opens and the sandbox has nothing to show on. */
export function otherPage({ path }: PageRequest): Page {
  const last = path.split('/').at(-1) ?? '';
  const words = last.replaceAll('_', ' ');
  // The whole path is looked up first, then its last part, as with "/account/subaccounts". Failing
  // both, the title is made from the last part: "price_alerts" becomes "Price alerts".
  const title =
    TITLES[path.slice(1)] ?? TITLES[last] ?? `${words.charAt(0).toUpperCase()}${words.slice(1)}`;
  const content = el(
    'main',
    {},
    backHeader(title),
    el('section', { class: 'card centred soft' }, 'The sandbox has nothing to show here.'),
    footer(),
  );
  return { title, content };
}
