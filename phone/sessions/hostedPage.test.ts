/*
 * Checks that the login of the client and that of the web page inside it stay in step. The page's
 * side is read from its own stored state, so each wait ends only when the page itself has changed.
 */
import { logIn, onPhone, type Phone, session, sessions } from '../session';

/** The web application keeps its user where the client has no say. */
const pageIsLoggedIn = ({ disk, exchange }: Phone) =>
  disk.pages[exchange.origin]?.['persist:root'] !== undefined;

sessions('the page ends a login that the phone has lost', async (kept) => {
  await onPhone(kept, async (phone) => {
    await logIn(phone);
    await phone.until(() => pageIsLoggedIn(phone), 'The page did not hear of the login');
  });
  // The library deletes a file that it cannot read.
  kept.disk.files = {};
  // Same disk and exchange, but the client's files are gone: it offers a login, and the page must
  // drop the one it still has.
  await onPhone(kept, async (phone) => {
    await phone.see('log-in/button');
    await phone.until(() => !pageIsLoggedIn(phone), 'The page goes on with the login');
  });
});

session('a page that a tunnel has swallowed is there for whoever comes back', {}, async (phone) => {
  phone.network.cut();
  await phone.see('home-screen');
  phone.network.mend();
  await phone.press('tabTrade');
  await phone.line('page Opened', '/app/trade');
  await phone.line('page', 'APP_LOADED');
});

session('a page that loads during a login hears of it, also on a slow line', {}, async (phone) => {
  await phone.press('tabTrade');
  await phone.gone('home-screen');
  phone.network.slowDown(700);
  // Ending the page's process makes it load again, now with 700 ms before each request, so that
  // the login below falls into the loading.
  await phone.event('main-web-view', 'topRenderProcessGone', { didCrash: false });
  phone.back();
  await logIn(phone);
  await phone.until(() => pageIsLoggedIn(phone), 'The page did not hear of the login');
});
