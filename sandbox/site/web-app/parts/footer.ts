import { el } from '../dom';

const LINKS = { Fees: '/fees', Contracts: '/contracts', Support: '/support', Blog: '/blog' };

/** Ways out of the web application, and where one is. */
export const footer = () =>
  el(
    'footer',
    {},
    el(
      'nav',
      {},
      Object.entries(LINKS).map(([name, href]) => el('a', { href, target: '_blank' }, name)),
      el('a', { href: '/app/developer', testId: 'web-developer-link' }, 'Developer'),
    ),
    el('small', { testId: 'web-path' }, location.pathname + location.search),
  );
