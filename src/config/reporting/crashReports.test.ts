/*
 * Checks what the crash reports hand to the vendor recorder: which error is sent, how a failed
 * request is described, and that secrets are blanked first. Each case reports something and then
 * reads the newest recorded call, so every `lastCall` has to follow its own report directly.
 */
import { vendorCalls } from '@/platform/vendor-recorder';
import { resetSentryUser, SentryContext, SentryTracker, setSentryUser } from './crashReports';

// Providers outlast a test, so a network set by one case would otherwise turn up in the `contexts`
// of the next.
afterEach(() => SentryContext.setProviders({ getNetwork: () => undefined }));

function lastCall() {
  const call = vendorCalls.at(-1);
  if (!call) throw new Error('Nothing was reported');
  return call;
}

it('reports an error object itself, grouped by the event key', () => {
  const error = new TypeError('boom');
  SentryTracker.error('Web View Load Error', error, { attempt: 2 });

  expect(lastCall()).toEqual({
    service: 'crash-reporting',
    call: 'captureException',
    args: [
      error,
      {
        level: 'error',
        tags: { 'event.key': 'Web View Load Error' },
        extra: { attempt: 2 },
        contexts: {},
        fingerprint: ['event-key', 'Web View Load Error'],
      },
    ],
  });
  // `toEqual` would accept another error with the same message; this demands the very object that
  // was passed.
  expect(lastCall().args[0]).toBe(error);
});

// The rows fix the order of choice: the value's own message, then that of the inner `error`, then
// the one in the response. An empty message counts as missing. `undefined` falls back to the key,
// but `null` gives "Unknown error".
it.each([
  ['a text', 'no answer', 'no answer'],
  ['nothing', undefined, 'KEY'],
  ['null', null, 'Unknown error'],
  ['a record with a message', { message: 'own', error: { message: 'inner' } }, 'own'],
  ['a refused request', { error: { message: 'inner' }, status: 400 }, 'inner'],
  ['a response', { message: '', response: { data: { message: 'server' } } }, 'server'],
  ['a record without a message', { name: 'x' }, 'Unknown error'],
])('makes an error out of %s', (_name, value, message) => {
  SentryTracker.error('KEY', value);
  expect(lastCall().args[0]).toMatchObject({ name: 'KEY', message });
});

// Addresses are expected without their query, which may hold an email or a token. The status may
// come from the value itself or from its `response`.
it.each([
  ['a refused request', { error: {}, status: 500 }, { status: 500 }],
  [
    'a failed request with its configuration',
    {
      code: 'ERR',
      config: { method: 'get', url: '/v2/users?email=a@b.c' },
      response: { status: 404 },
    },
    { code: 'ERR', method: 'get', status: 404, url: '/v2/users' },
  ],
  [
    'a page that did not load',
    { url: 'https://x.example/a?token=1' },
    { url: 'https://x.example/a' },
  ],
])('describes the request behind %s', (_name, value, http) => {
  SentryTracker.error('KEY', value);
  expect(lastCall().args[1]).toMatchObject({ extra: { http }, contexts: { http } });
});

it('lets no secret leave the phone', () => {
  const loop: Record<string, unknown> = { Authorization: 'SECRET' };
  // A record that contains itself: cleaning it has to come to an end as well as hide the header.
  loop.self = loop;
  const refusedLogin = { error: { code: 'oauth_not_active', jwt_token: 'SECRET' }, status: 401 };

  SentryTracker.error('KEY', refusedLogin, {
    refusedLogin,
    list: [{ new_password: 'SECRET', otp: { digits: 'SECRET' } }],
    failure: Object.assign(new Error('kept'), { config: { headers: loop } }),
    text: 'opened https://x.example/a?token=SECRET, then closed',
  });

  const [error, details] = lastCall().args as [Error, { extra: Record<string, unknown> }];
  const flat = new Set<object>();
  const sent = JSON.stringify([error.cause, details], (_key, value) => {
    if (typeof value !== 'object' || value === null) return value;
    // `JSON.stringify` throws on a loop, so an object already visited is left out; its contents
    // were searched the first time.
    if (flat.has(value)) return undefined;
    flat.add(value);
    return value;
  });
  expect(sent).not.toContain('SECRET');
  expect(error.cause).toMatchObject({ error: { code: 'oauth_not_active' }, status: 401 });
  expect(details.extra).toMatchObject({
    failure: { message: 'kept' },
    text: 'opened https://x.example/a then closed',
  });
});

// Each row keeps a harmless `kept` next to the secret, so blanking too much fails as well as too
// little. Escaped quotes, commas and `&` inside a password must not end it early, and a value
// without a closing quote is hidden up to the end of the text.
it.each([
  [
    'a password with blanks and quotes',
    '{"new_password":"my, \\"own\\" & word","kept":1}',
    '{"new_password":[hidden],"kept":1}',
  ],
  ['a code that is a number', '{"email_otp":271828,"kept":1}', '{"email_otp":[hidden],"kept":1}'],
  [
    'a record in the text of another',
    JSON.stringify({ data: '{"token":"a \\"b\\" c","kept":1}' }),
    JSON.stringify({ data: '{"token":[hidden],"kept":1}' }),
  ],
  ['a record cut short', '{"kept":1,"password":"my own wo', '{"kept":1,"password":[hidden]'],
  ['a form', 'access_token=abc&kept=1', 'access_token=[hidden]&kept=1'],
])('blanks the secret in the text of %s', (_name, text, sent) => {
  SentryTracker.info('KEY', text);
  expect(lastCall().args[0]).toBe(sent);
});

it('sends messages without a fingerprint, and says what it knows of the network', () => {
  // With `null` as the value, the key itself becomes the message and no `extra` is sent.
  SentryTracker.warn('KEY', null);
  expect(lastCall().args).toEqual([
    'KEY',
    { level: 'warning', tags: { 'event.key': 'KEY' }, contexts: {} },
  ]);

  SentryContext.setProviders({ getNetwork: () => ({ isOnline: false }) });
  // An empty set of providers must leave the network provider from the line above in place.
  SentryContext.setProviders({});
  SentryTracker.info('KEY', 'text', { attempt: 1 });
  expect(lastCall().args).toEqual([
    'text',
    {
      level: 'info',
      tags: { 'event.key': 'KEY' },
      extra: { attempt: 1 },
      contexts: { network: { isOnline: false } },
    },
  ]);
});

it('knows the user from login to logout', () => {
  // An empty email counts as none and is left out of the user record.
  setSentryUser('7', '');
  expect(lastCall().args).toEqual([{ id: '7' }]);
  setSentryUser('7', 'a@b.c');
  expect(lastCall().args).toEqual([{ id: '7', email: 'a@b.c' }]);
  resetSentryUser();
  expect(lastCall().args).toEqual([null]);
});
