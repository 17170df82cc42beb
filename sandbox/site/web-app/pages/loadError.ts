import { el } from '../dom';
import { showPage } from '../router';

/** Stands in for a page whose data could not be read. */
export const loadError = () =>
  el(
    'section',
    { class: 'card stack centred' },
    el('h1', {}, 'The exchange cannot be reached'),
    el('p', { class: 'soft' }, 'Check your connection and try again.'),
    el('button', { class: 'main', onclick: showPage }, 'Try again'),
  );
