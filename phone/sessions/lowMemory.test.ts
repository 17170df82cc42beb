/*
 * Checks that the client recovers when Android ends the process behind a web view, be it a visible
 * page or the hidden check of a login.
 */
import { session } from '../session';

/** The system ends the process behind a page, to have its memory. */
const GONE = 'topRenderProcessGone';
const HELP = 'https://www.vantu.example/support';

session('a page that the system has ended opens again', {}, async (phone) => {
  await phone.see('BTCUSD');
  phone.emit('url', { url: `vedadavedizizuzoze://webview/${encodeURIComponent(HELP)}` });
  await phone.line('page Opened at', HELP);
  // The first opening must leave the log, or it would satisfy the wait for the second one.
  phone.lines.length = 0;
  await phone.event('landing-page-web-view', GONE, { didCrash: false });
  await phone.line('page Opened at', HELP);
});

session(
  'a login does not wait for a check that the system has ended',
  { vendorKeys: { recaptchaSiteKey: 'key' } },
  async (phone) => {
    await phone.press('log-in/button');
    await phone.type('user-email', 'demo@example.com');
    await phone.type('user-password', 'demo-pass');
    await phone.press('submit-login/button');
    await phone.see('submit-login/button-loader');
    // The loader shows that the login is waiting for the check. With its process gone, the loader
    // must give way to an error message.
    await phone.event('RNCWebView', GONE, { didCrash: false });
    await phone.gone('submit-login/button-loader');
    await phone.see('Something went wrong. Please try again later');
  },
);
