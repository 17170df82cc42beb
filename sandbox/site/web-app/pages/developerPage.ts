/*
 * Offers a button for each message in the groups that are built for the client, and lists what has
 * come from the client, newest first. The list is drawn anew from the shared record on the window
 * whenever a message arrives, so it also holds messages from before this page was opened. Payloads
 * in both directions are shown through the same function, which hides the values of keys that
 * contain "token".
 */
import { isInClient, listenToClient, sendToClient } from '../bridge/clientBridge';
import { type MessageToClient, messagesToClient } from '../bridge/messagesToClient';
import { el, fill } from '../dom';
import { outsideOrigin } from '../outsideOrigin';
import { footer } from '../parts/footer';
import type { Page, PageRequest } from '../router';
import { currentUser } from '../session';

/**
 * Takes the user's place when nobody is logged in, so that the messages can be built without a
 * session.
 */
const NOBODY = { id: 4711, token: 'no-token', email: 'demo@example.com' };

/** Sends every message that the client knows, and shows what the client says. */
export function developerPage({ signal }: PageRequest): Page {
  const outside = outsideOrigin();
  const groups = messagesToClient({ own: location.origin, outside }, currentUser() ?? NOBODY);

  const heard = el('ol', { class: 'heard', testId: 'web-received' });
  const showHeard = () => {
    // Copied first, because reverse works in place and would turn the shared record around at each
    // redraw.
    const messages = [...window.receivedFromClient].reverse();
    fill(
      heard,
      messages.length === 0 && el('li', { class: 'soft' }, 'Nothing yet'),
      messages.map(({ name, data }) =>
        el('li', {}, el('b', {}, name), el('small', {}, shown(data))),
      ),
    );
  };
  // The first draw shows earlier messages, as the listener only reports later ones.
  showHeard();
  listenToClient(showHeard, signal);

  const content = el(
    'main',
    {},
    el('header', { class: 'title' }, el('h1', {}, 'Developer')),
    el(
      'section',
      { class: 'card stack' },
      el('h2', {}, 'Heard from the client'),
      !isInClient() && el('p', { class: 'soft' }, 'This page is not shown by the client.'),
      heard,
    ),
    el(
      'section',
      { class: 'card stack' },
      el('h2', {}, 'Outside pages'),
      el(
        'a',
        { class: 'second', href: `${outside}/hostile`, testId: 'web-hostile-link' },
        'A page that pretends to be this one',
      ),
    ),
    Object.entries(groups).map(([title, messages]) =>
      el('section', { class: 'card' }, el('h2', {}, title), messages.map(sendButton)),
    ),
    footer(),
  );
  return { title: 'Developer', content };
}

function sendButton({ type, payload }: MessageToClient, place: number, all: MessageToClient[]) {
  // Keeps test ids apart when a group holds one type several times: the first has no number, the
  // second ends in -2, the third in -3. The count starts afresh in each group.
  const earlier = all.slice(0, place).filter((other) => other.type === type).length;
  return el(
    'button',
    {
      class: 'plain send',
      testId: `send-${type}${earlier ? `-${earlier + 1}` : ''}`,
      onclick: () => sendToClient(type, payload),
    },
    el('b', {}, type),
    payload && el('small', {}, shown(payload)),
  );
}

/** Without the login's token, which has no place on a screen. */
const shown = (data: unknown) =>
  JSON.stringify(data, (key, value) => (/token/i.test(key) ? '…' : value)) ?? '';
