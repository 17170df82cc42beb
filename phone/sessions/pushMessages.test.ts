/*
 * Checks push messages in the three states of the client: not opened, open, and logged out. A
 * message that arrives without a window is run as a background task, and one for an open client
 * comes as an event.
 */
import assert from 'node:assert';
import { logIn, session } from '../session';

/** For what arrives while the client is not in front. */
const TASK = 'ReactNativeFirebaseMessagingHeadlessTask';
const MESSAGE = { messageId: '1', data: {}, notification: { title: 'Filled', body: 'BTCUSD' } };

session(
  'a push message alone draws nothing and opens no line, and the user can open the client later',
  { hasFirebase: true, isOpened: false },
  async (phone) => {
    phone.startTask(TASK, MESSAGE);
    // The checks below look for things that must not have happened, so they wait until the task
    // has reported its end.
    await phone.called('HeadlessJsTaskSupport.notifyTaskFinished');
    assert.equal(phone.tree(), '');
    assert.ok(!phone.lines.some((line) => line.startsWith('request socket')));
    // The task has already started the script, and the window must still get a working client with
    // live prices.
    phone.openWindow();
    await phone.see('BTCUSD');
    await phone.called('WebSocketModule.send', 'v2/ticker');
  },
);

session(
  'a push message is shown while the client is open',
  { hasFirebase: true },
  async (phone) => {
    await phone.see('BTCUSD');
    phone.emit('rnfb_messaging_message_received', MESSAGE);
    assert.match(await phone.called('NotifeeApiModule.displayNotification'), /"title":"Filled"/);
  },
);

/**
 * Here the offer stands in `data` alone; the first task below adds a `notification` to it.
 */
const CAMPAIGN = { messageId: '2', data: { push_from: 'moengage', gcm_title: 'Offer' } };

session(
  'campaigns reach their service while nobody has opened the client',
  { hasFirebase: true, isOpened: false, vendorKeys: {} },
  async (phone) => {
    const callsOf = (method: string) =>
      phone.lines.filter((line) => line.startsWith(`call MoEReactBridge.${method}(`));
    phone.startTask(TASK, { ...CAMPAIGN, notification: { title: 'Offer' } });
    await phone.called('HeadlessJsTaskSupport.notifyTaskFinished');
    // A campaign that carries a `notification` is not handed on, whereas the same one without it
    // is.
    assert.deepEqual(callsOf('passFcmPushPayload'), []);

    phone.startTask(TASK, CAMPAIGN);
    assert.match(await phone.called('MoEReactBridge.passFcmPushPayload'), /Offer/);
    phone.openWindow();
    await phone.see('BTCUSD');
    // The tasks and the window share one start of the service, so opening the client must not
    // initialise it again.
    assert.equal(callsOf('initialize').length, 1);
  },
);

session('a logout ends the messages for that user', { hasFirebase: true }, async (phone) => {
  await phone.see('BTCUSD');
  await logIn(phone);
  await phone.press('my-account/iconButton');
  await phone.press('logout');
  // Deleting the token is what cuts this phone off from the messages meant for the user.
  await phone.called('NativeRNFBTurboMessaging.deleteToken');
});
