import { el } from '../dom';

const SHOWN_MS = 3200;

/** A short notice at the top. A newer one takes its place. */
export function toast(text: string, kind: 'good' | 'bad' = 'good'): void {
  document.querySelector('.toast')?.remove();
  const notice = el('div', { class: `toast ${kind}`, role: 'status', testId: 'web-toast' }, text);
  // Outside the body, whose content changes with the page.
  document.documentElement.append(notice);
  setTimeout(() => notice.remove(), SHOWN_MS);
}
