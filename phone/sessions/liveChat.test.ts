import assert from 'node:assert';
import test from 'node:test';
import { startSandbox } from '../../sandbox/startSandbox';
import { logIn, onPhone } from '../session';

test('the chat hears who asks, and the back button closes it', {
  timeout: 60_000,
}, async (context) => {
  const exchange = await startSandbox({ port: 0, outsidePort: 0, clientDir: '', seed: 1 });
  // Also after a failure: an open exchange keeps the process alive.
  context.after(() => exchange.close());
  const vendorKeys = { chat: exchange.outsideOrigin, chatwootToken: 'token' };
  await onPhone({ exchange, vendorKeys }, async (phone) => {
    await logIn(phone);
    await phone.press('live-chat-tile');
    await phone.see('live-chat-page');
    await phone.gone('loader-indicator');
    assert(phone.lines.some((line) => /injectJavaScript.*set-user.*demo@example.com/.test(line)));
    phone.back();
    await phone.gone('live-chat');
    await phone.see('live-chat-tile');
  });
});
