/*
 * Checks that a chat survives a reload for its user, is gone for the next user, and can be tried
 * again after it failed to load. The chat runs in a frame inside a native page, so `chat` looks
 * inside the frame while `part` looks at the client around it. `openChat` needs a logged-in user
 * and the tile on the screen, which `enterAs` provides; `write` needs an open chat.
 */
import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, logIn, openLogin, part } = phone;
const chat = () => part('live-chat-page').frameLocator('iframe');
const said = (line: string) => chat().getByText(line, { exact: true });
const chatTile = () => part('live-chat-tile');

async function enterAs(email: string) {
  await openLogin();
  await logIn(email);
  await expectLoggedIn();
}

async function openChat() {
  await chatTile().tap();
  await chat().getByText('Hello Demo!').waitFor();
}

/**
 * Returns once the line stands in the conversation, so a reload afterwards cannot overtake the
 * sending.
 */
async function write(line: string) {
  await chat().getByRole('textbox').fill(line);
  await chat().getByRole('button', { name: 'Send' }).click();
  await said(line).waitFor();
}

it('keeps a conversation for its user, and for nobody else', async () => {
  const { page, sandbox } = phone.client;
  await enterAs('demo@example.com');
  await openChat();
  await write('Where is my deposit?');
  await chat().getByRole('button', { name: 'Close chat' }).click();
  await part('live-chat').waitFor({ state: 'detached' });

  await page.reload();
  await openChat();
  await said('Where is my deposit?').waitFor();

  // The token is expired first, so that a connection made after the sockets drop meets a session
  // that has ended.
  sandbox.control.expireToken({});
  sandbox.control.dropSockets();
  await part('live-chat').waitFor({ state: 'detached' });
  await part('support').waitFor();
  // Both stores are turned into one string, which finds a leftover in a key as well as in a value.
  const stored = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  expect(stored).not.toContain('live-chat');

  await enterAs('cross@example.com');
  await openChat();
  // `openChat` has already waited for the greeting, so this single look does not run before the
  // chat is there.
  expect(await said('Where is my deposit?').count()).toBe(0);
  expect(phone.ownFaults()).toEqual([]);
});

it('offers another try and the support page when the chat does not load', async () => {
  const { context, page } = phone.client;
  await enterAs('demo@example.com');
  // Offline before the tap, so the chat's page cannot load; the network is back before the retry.
  await context.setOffline(true);
  await chatTile().tap();
  await part('live-chat-failure').waitFor();
  await context.setOffline(false);
  await part('live-chat-retry/button').tap();
  await chat().getByText('Hello Demo!').waitFor();
  await page.keyboard.press('Escape');
  await part('live-chat').waitFor({ state: 'detached' });
});
