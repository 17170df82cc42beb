/*
 * Checks that the back button still ends at Home after links have moved the web page about. Links
 * arrive as `url` events in a running client, and the second session also changes the exchange's
 * status on the way.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { onPhone, session, sessions } from '../session';

/**
 * Encoded so that the slashes of the address do not split the link's own path.
 */
const linkTo = (address: string) => ({
  url: `vedadavedizizuzoze://webview/${encodeURIComponent(address)}`,
});

session('back leads home after a link to the page in front', {}, async (phone) => {
  await phone.see('BTCUSD');
  await phone.press('tabTrade');
  await phone.gone('home-screen');
  // The page has no news to report of the second one.
  for (const _link of ['first', 'second']) {
    phone.emit('url', linkTo(`${phone.exchange.origin}/app/chart`));
    await wait(500);
  }
  phone.back();
  await phone.see('home-screen');
});

sessions('back leads home from where heavy load had led', async (kept) => {
  const { control, origin } = kept.exchange;
  control.setStatus({ status: 'degraded_mode' });
  await onPhone(kept, async (phone) => {
    await phone.line('page', '/account/positions');
    // The system takes the page away and brings it back without its past.
    await phone.event('main-web-view', 'topRenderProcessGone', { didCrash: false });
    await phone.line('page Opened', '/account/positions');
    phone.emit('url', linkTo(`${origin}/app/login`));
    await phone.see('loginScreenTitle');
    phone.back();
    await phone.gone('loginScreenTitle');
    control.setStatus({ status: 'live' });
    // The step watches for no sign of the new status and simply gives it a second before the next
    // press.
    await wait(1000);
    phone.back();
    await phone.see('home-screen');
  });
});
