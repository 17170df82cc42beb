import { isInClient } from '../bridge/clientBridge';
import { el } from '../dom';
import { footer } from '../parts/footer';
import { loginButtons } from '../parts/loginButtons';
import { marketList } from '../parts/marketList';
import type { Page, PageRequest } from '../router';
import { currentUser } from '../session';

const WAIT_IN_CLIENT_MS = 1000;

export function homePage({ signal }: PageRequest): Page {
  const user = currentUser();
  const markets = el('section', { class: 'card' }, el('h2', {}, 'Markets'));
  const content = el(
    'main',
    { class: 'home' },
    el(
      'header',
      { class: 'title' },
      el('img', { src: '/pictures/mark.svg', width: 28, height: 28, alt: '' }),
      el('h1', {}, user ? `Hello, ${user.first_name ?? user.email}` : 'Vantu Exchange India'),
    ),
    !user && el('section', { class: 'card' }, loginButtons()),
    markets,
    footer(),
  );
  const start = () => markets.append(marketList('perpetual_futures,futures', signal));
  if (isInClient()) startOnceSeen(markets, signal, start);
  else start();
  return { title: 'Home', content, tab: 'home' };
}

/**
 * In the client a native home comes to the front as soon as this page has loaded. Only while that
 * cannot be shown do users see this one, so until then it must not take time from the client's start.
 */
function startOnceSeen(element: HTMLElement, signal: AbortSignal, start: () => void): void {
  const observer = new IntersectionObserver(([entry]) => {
    if (!entry?.isIntersecting) return;
    observer.disconnect();
    start();
  });
  const timer = setTimeout(() => observer.observe(element), WAIT_IN_CLIENT_MS);
  signal.addEventListener('abort', () => {
    clearTimeout(timer);
    observer.disconnect();
  });
}
