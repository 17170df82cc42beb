/*
 * Checks that the live chat learns the user's email after a login, and that back closes it.
 */
import assert from 'node:assert';
import { logIn, onPhone, sessions } from '../session';

sessions('the chat hears who asks, and the back button closes it', async ({ exchange }) => {
  const vendorKeys = { chat: exchange.outsideOrigin, chatwootToken: 'token' };
  await onPhone({ exchange, vendorKeys }, async (phone) => {
    await logIn(phone);
    await phone.press('live-chat-tile');
    await phone.see('live-chat-page');
    await phone.gone('loader-indicator');
    // Only the script injected into the page tells who asks, so it is looked up in the log.
    assert(phone.lines.some((line) => /injectJavaScript.*set-user.*demo@example.com/.test(line)));
    phone.back();
    await phone.gone('live-chat');
    await phone.see('live-chat-tile');
  });
});
