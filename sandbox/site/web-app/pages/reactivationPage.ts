import { el } from '../dom';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import type { Page, PageRequest } from '../router';

/** For owners of a deleted account whom the client's login has sent here. */
export function reactivationPage({ query }: PageRequest): Page {
  const title = 'Get your account back';
  const content = el(
    'main',
    {},
    backHeader(title),
    el(
      'section',
      { class: 'card stack' },
      el('p', { testId: 'web-deleted-account' }, `${query.get('email')} has been deleted.`),
      el('a', { class: 'main', href: '/support', target: '_blank' }, 'Write to support'),
    ),
    footer(),
  );
  return { title, content };
}
