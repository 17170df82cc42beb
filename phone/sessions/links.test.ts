import { session } from '../session';

const HELP = encodeURIComponent('https://www.vantu.example/support');

session('a link opens a page, also in a new window of the running client', {}, async (phone) => {
  await phone.see('BTCUSD');
  // Android closes the window, not the process, and the link opens another one.
  phone.answer('IntentAndroid.getInitialURL', `vedadavedizizuzoze://webview/${HELP}`);
  phone.openWindow();
  // The end of the first load leads to Home, and would close a page that was opened before.
  await phone.see('web-view-splash');
  await phone.see('landing-page-web-view');
});
