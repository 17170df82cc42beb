import assert from 'node:assert';
import { setTimeout as wait } from 'node:timers/promises';
import { logIn, onPhone, session, sessions } from '../session';

const link = (address: string) => `vedadavedizizuzoze://webview/${encodeURIComponent(address)}`;
const HELP = link('https://www.vantu.example/support');

session('a link opens a page in a new window of the running client', {}, async (phone) => {
  await phone.see('BTCUSD');
  phone.closeWindow();
  phone.answer('IntentAndroid.getInitialURL', HELP);
  phone.openWindow();
  // The end of the first load leads to Home, and would close a page that was opened before.
  await phone.see('web-view-splash');
  await phone.see('landing-page-web-view');
});

session('a link opens a page over the screen in front, and back leads there', {}, async (phone) => {
  await phone.press('more');
  await phone.see('resources-screen');
  phone.emit('url', { url: HELP });
  await phone.see('landing-page-web-view');
  phone.back();
  await phone.gone('landing-page-web-view');
  await phone.see('resources-screen');
});

sessions(
  'a link starts the client on a page of the web application, and it stays there',
  async (kept) => {
    await onPhone(kept, logIn);
    await onPhone({ ...kept, isOpened: false }, async (phone) => {
      phone.answer(
        'IntentAndroid.getInitialURL',
        link(`${phone.exchange.origin}/app/account/positions`),
      );
      phone.openWindow();
      await phone.see('home-screen');
      await phone.gone('home-screen');
      // The first load ends after it, under the address of the web application's home.
      await wait(500);
      assert.equal(phone.tree().includes('home-screen'), false);
    });
  },
);
