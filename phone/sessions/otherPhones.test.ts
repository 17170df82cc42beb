import assert from 'node:assert';
import test from 'node:test';
import { startSandbox } from '../../sandbox/startSandbox';
import { emptyDisk } from '../host';
import { logIn, onPhone, session } from '../session';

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
  await phone.called('MoEReactBridge.initialize');
});

test('a start behind a locked keystore costs nobody the login', async (t) => {
  const exchange = await startSandbox({ port: 0, outsidePort: 0, clientDir: '', seed: 1 });
  t.after(() => exchange.close());
  const disk = emptyDisk();
  await onPhone({ disk, exchange }, logIn);
  await onPhone({ disk, exchange, isLocked: true }, (phone) => phone.see('BTCUSD'));
  await onPhone({ disk, exchange }, (phone) => phone.see('account-equity-card'));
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
    assert.equal(phone.propsOf('log-in/button').accessibilityLabel, undefined);
  },
);

session('the client keeps clear of a camera cut-out', { hasCutOut: true }, async (phone) => {
  await phone.see('home-screen');
  assert.equal(phone.propsOf('behind-status-bar').height, 52);
});
