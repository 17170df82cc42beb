/*
 * Offers the ways to log in: inside the client a native login with a quiet link to the page's own,
 * elsewhere just that link. Either way the current path goes along as the place to return to.
 */
import { isInClient, sendToClient } from '../bridge/clientBridge';
import { el, fill } from '../dom';
import { pathNow } from '../router';

/** The client has a login of its own; the page's works in both places. */
export function loginButtons(): HTMLElement {
  // The path is encoded because its own `?` and `&` would otherwise be read as part of the login
  // address.
  const here = `/app/auth/login?return=${encodeURIComponent(pathNow())}`;
  const element = el('div', { class: 'stack login-buttons' });
  if (isInClient()) {
    fill(
      element,
      el(
        'button',
        {
          type: 'button',
          class: 'main',
          testId: 'web-native-login',
          onclick: () => sendToClient('LOGIN_CLICKED', { path: pathNow() }),
        },
        'Log in to trade',
      ),
      el('a', { href: here, class: 'quiet', testId: 'web-login-link' }, 'Log in on this page'),
    );
  } else {
    fill(
      element,
      el('a', { href: here, class: 'main', testId: 'web-login-link' }, 'Log in to trade'),
    );
  }
  return element;
}
