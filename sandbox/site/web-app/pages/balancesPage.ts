/*
 * Lists what the user holds of each asset and redraws the whole list whenever a balance changes.
 * Without a login the card offers the login buttons instead, and the list stays out of the page.
 */
import { el, fill } from '../dom';
import { watchAccount } from '../exchange/account';
import { decimal } from '../format';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import { loginButtons } from '../parts/loginButtons';
import type { Page, PageRequest } from '../router';
import { currentUser } from '../session';

const MONEY = new Set(['USD', 'INR', 'USDT', 'USDC']);

export function balancesPage({ signal }: PageRequest): Page {
  const list = el('ul', { class: 'rows' });
  watchAccount(({ balances }, what) => {
    // The watcher also reports positions and orders, which would redraw the list for nothing.
    if (what !== 'balances') return;
    fill(
      list,
      [...balances.values()].map(({ asset_symbol: asset, balance, available_balance: free }) => {
        // Coins get more decimals: 0.123456 BTC reads "0.1235", while 12.5 USD reads "12.50".
        const decimals = MONEY.has(asset) ? 2 : 4;
        return el(
          'li',
          {},
          el('strong', {}, asset),
          el(
            'span',
            { class: 'price' },
            el('strong', {}, decimal(Number(balance), decimals)),
            el('small', {}, `${decimal(Number(free), decimals)} available`),
          ),
        );
      }),
    );
  }, signal);
  const content = el(
    'main',
    {},
    backHeader('Balances'),
    el('section', { class: 'card' }, currentUser() ? list : loginButtons()),
    footer(),
  );
  return { title: 'Balances', content };
}
