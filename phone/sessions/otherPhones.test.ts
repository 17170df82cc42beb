/*
 * Starts the client under conditions that differ from the usual phone: other vendor keys, a locked
 * keystore, a screen reader, a camera cut-out. Most sessions set one option and check one visible
 * result.
 */
import assert from 'node:assert';
import { logIn, onPhone, session, sessions } from '../session';

/** Without the one for logins: its page lies outside, and logins wait for it. */
const ALL_KEYS = {
  bureauCredentialId: 'credential',
  chatwootToken: 'token',
  sentryDsn: 'https://key@sentry.example/1',
};

session('every vendor switched on', { hasFirebase: true, vendorKeys: ALL_KEYS }, async (phone) => {
  await phone.see('BTCUSD');
  await logIn(phone);
  // The crash reporter starts first, the one for engagement once the login is known.
  await phone.called('RNSentry.initNativeSdk');
  // This call depends on the login above; the wait for the crash reporter does not.
  await phone.called('MoEReactBridge.initialize');
});

session(
  'a build without the client id of Google offers no login with it',
  { vendorKeys: { googleWebClientId: '' } },
  async (phone) => {
    await phone.see('BTCUSD');
    await phone.press('log-in/button');
    await phone.see('submit-login/button');
    // Checked only once the login screen is there, since the button is missing on other screens
    // anyway.
    await phone.gone('google-sign-in/button');
  },
);

// Three starts on one disk: the first logs in, the second cannot open the keystore and need only
// show prices, and the third must find the login still there.
sessions('a start behind a locked keystore costs nobody the login', async (kept) => {
  await onPhone(kept, logIn);
  await onPhone({ ...kept, isLocked: true }, (phone) => phone.see('BTCUSD'));
  await onPhone(kept, (phone) => phone.see('account-equity-card'));
});

session('buttons go by their ids, for automation', {}, async (phone) => {
  await phone.see('log-in/button');
  assert.equal(phone.propsOf('log-in/button').accessibilityLabel, 'log-in/button');
});
session(
  'with a screen reader they are read out by their names',
  { hasScreenReader: true },
  async (phone) => {
    await phone.see('log-in/button');
    // Without a label of its own, the button does not have its id read out.
    assert.equal(phone.propsOf('log-in/button').accessibilityLabel, undefined);
  },
);

session('the client keeps clear of a camera cut-out', { hasCutOut: true }, async (phone) => {
  await phone.see('home-screen');
  assert.equal(phone.propsOf('behind-status-bar').height, 52);
});
