/*
 * Checks which page messages `readChatMessage` accepts and what it makes of them. Each row gives a
 * name, the raw text, the page's address, whether it came from our frame, and the message
 * expected, with `undefined` for ignored.
 */
import { CHATWOOT_BASE_URL } from '@/config/environment/environment';
import { readChatMessage } from './chatMessages';

const chat = CHATWOOT_BASE_URL;
const close = 'chatwoot-widget:{"type":"close-widget"}';
/**
 * Takes the config as raw JSON text, so that a row can also send `null` in its place.
 */
const loaded = (config: string) => `chatwoot-widget:{"event":"loaded","config":${config}}`;

// The `blob:` row is the reason for comparing protocol and host: the `origin` of such a URL is
// that of the page inside it and would match. The address 'null' cannot be parsed at all and
// counts as no match.
it.each<[string, string, string, boolean, object | undefined]>([
  ['hears its page', close, `${chat}/widget?a=b`, true, { type: 'close-widget' }],
  ['hears a page that is named by its origin', close, chat, true, { type: 'close-widget' }],
  ['ignores another frame of the chat', close, chat, false, undefined],
  ['ignores a page that begins alike', close, `${chat}.evil.example/`, true, undefined],
  ['ignores a page without an address', close, 'null', true, undefined],
  ['ignores a page that somebody made in its name', close, `blob:${chat}/1`, true, undefined],
  [
    'takes the conversation',
    loaded('{"authToken":"t"}'),
    chat,
    true,
    { event: 'loaded', config: { authToken: 't' } },
  ],
  ['lives without a conversation', loaded('null'), chat, true, { event: 'loaded', config: {} }],
  ['ignores what is half sent', 'chatwoot-widget:{"type"', chat, true, undefined],
  ['ignores other messages', 'chatwoot-widget:{"event":"bubble"}', chat, true, undefined],
])('%s', (_name, text, pageAddress, isFromOurFrame, message) => {
  expect(readChatMessage({ text, pageAddress, isFromOurFrame })).toEqual(message);
});
