/*
 * Builds the foot of a page: links that open in a new tab, a theme switch, a logout for users with
 * a session, and the current address. Switching the theme and logging out act on the page and also
 * tell the client.
 */
import { sendToClient } from '../bridge/clientBridge';
import { el } from '../dom';
import { currentUser, endSession } from '../session';
import { applyTheme, currentTheme } from '../theme';

const LINKS = { Fees: '/fees', Contracts: '/contracts', Support: '/support', Blog: '/blog' };

/** Ways out of the web application, what concerns all its pages, and where one is. */
export const footer = () =>
  el(
    'footer',
    {},
    el(
      'nav',
      {},
      Object.entries(LINKS).map(([name, href]) => el('a', { href, target: '_blank' }, name)),
    ),
    el(
      'nav',
      {},
      el(
        'button',
        { class: 'plain', testId: 'web-theme', onclick: switchTheme },
        el('span', { class: 'while-dark' }, 'Light theme'),
        el('span', { class: 'while-light' }, 'Dark theme'),
      ),
      currentUser() &&
        el('button', { class: 'plain', testId: 'web-logout', onclick: logOut }, 'Log out'),
      el('a', { href: '/app/developer', testId: 'web-developer-link' }, 'Developer'),
    ),
    el('small', { testId: 'web-path' }, location.pathname + location.search),
  );

function switchTheme(): void {
  // Any theme other than indian_dark leads to indian_dark.
  applyTheme(currentTheme() === 'indian_dark' ? 'indian_light' : 'indian_dark');
  // The theme is read again after the switch, so that the message does not carry the old one.
  sendToClient('THEME_CHANGE', { theme: currentTheme() });
}

function logOut(): void {
  sendToClient('LOGOUT');
  endSession();
}
