import { API_URL } from '@/config/environment/environment';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { authTokenMap } from '../session/authTokenMap';
import {
  noAnswer,
  noConnection,
  refusal,
  renderWithApi,
  scriptedServer,
} from '../testing/scriptedServer';
import { useHttpClient } from './HttpClientProvider';

const client = () => renderWithApi(() => useHttpClient()).result.current;

const MAIN = 'main-token';
const USER = 'user-token';

it.each([
  ['an open path', '/v2/products', {}, [USER, MAIN], undefined, {}],
  ['an open path without its slash', 'v2/products', {}, [USER, MAIN], USER, {}],
  ['an open path with a query in it', '/v2/products?a=1', {}, [USER, MAIN], USER, { a: '1' }],
  ['a closed path', '/v2/profile', {}, [USER, MAIN], USER, {}],
  ['a closed path, logged out', '/v2/profile', {}, ['', undefined], undefined, {}],
  [
    'the main account asked for',
    '/v2/sub_accounts/total_equity',
    { params: { useMainAccountToken: true, a: 1 } },
    [USER, MAIN],
    MAIN,
    { a: '1' },
  ],
  [
    'the main account asked for without one',
    '/v2/sub_accounts/total_equity',
    { params: { useMainAccountToken: true } },
    [USER, ''],
    USER,
    { useMainAccountToken: 'true' },
  ],
  [
    'the main account declined',
    '/v2/profile/refresh_token',
    { params: { useMainAccountToken: false } },
    [USER, MAIN],
    USER,
    { useMainAccountToken: 'false' },
  ],
  [
    'a host of its own, even for the main account',
    '/settings.json',
    { baseURL: 'https://files.test', params: { useMainAccountToken: true } },
    [USER, MAIN],
    undefined,
    { useMainAccountToken: 'true' },
  ],
  ['a whole address', 'https://id.test/userinfo', {}, [USER, MAIN], undefined, {}],
  ['an address without a scheme', '//id.test/userinfo', {}, [USER, MAIN], undefined, {}],
])('authorises %s', async (_name, path, options, [user, main], token, query) => {
  const server = scriptedServer();
  authTokenMap.set(STORAGE_KEYS.AUTH, user);
  authTokenMap.set(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, main);

  const given = structuredClone(options);
  await client()
    .get(path, options)
    .catch(() => {});

  const [request] = server.requests;
  expect(request?.headers.authorization).toBe(token);
  expect(request?.headers['x-app-source']).toBe('mobile_app');
  expect(request?.query).toEqual(query);
  expect(options).toEqual(given);
});

it('joins a path to the address of the exchange with one slash', async () => {
  const server = scriptedServer();
  await client()
    .get('v2/users/profile')
    .catch(() => {});
  expect(server.requests[0]?.url).toBe(`${API_URL}/v2/users/profile`);
});

it('signs the body of every write last, also of a DELETE without one', async () => {
  const server = scriptedServer({ 'POST /v2/a': {}, 'DELETE /v2/orders': {} });
  const body = { id: 1, source: 'verification' };
  await client().post('/v2/a', body);
  await client().delete('/v2/orders', { data: { id: 7, product_id: 27 } });
  await client().delete('/v2/orders');

  const signature = { source: 'mobile_app', version: expect.any(String) };
  expect(server.requests.map((request) => request.body)).toEqual([
    { id: 1, ...signature },
    { id: 7, product_id: 27, ...signature },
    signature,
  ]);
  expect(body.source).toBe('verification');
});

it('takes no write for done that the answer calls a failure', async () => {
  const answer = { success: false, error: { code: 'market_disrupted' } };
  scriptedServer({ 'POST /v2/orders': answer, 'DELETE /v2/orders': answer, 'GET /v2/x': answer });
  const refused = { error: answer, message: 'market_disrupted (200)', status: 200 };
  await expect(client().post('/v2/orders')).rejects.toMatchObject(refused);
  await expect(client().delete('/v2/orders')).rejects.toMatchObject(refused);
  await expect(client().get('/v2/x')).resolves.toMatchObject({ data: answer });
});

it.each(['', 'OK'])('takes the plain text "%s" for an answer', async (text) => {
  scriptedServer({ 'POST /v2/a': () => new Response(text) });
  await expect(client().post('/v2/a')).resolves.toMatchObject({ status: 200 });
});

it('rejects with status and body, or with neither when no answer came', async () => {
  jest.useFakeTimers();
  scriptedServer({
    'GET /v2/refused': refusal('unauthorized', 401),
    'GET /v2/text': () => new Response('<html>', { status: 502 }),
    'GET /v2/hotel': () => new Response('<html>'),
    'GET /v2/cut': () => new Response('{"result":{"id":47'),
    'GET /v2/broken': noConnection(),
    'GET /v2/silent': noAnswer(),
    'GET /v2/cancelled': noAnswer(),
  });
  const http = client();
  const cancelled = new AbortController();
  const failures = Promise.all(
    ['refused', 'text', 'hotel', 'cut', 'broken', 'silent', 'cancelled'].map((name) =>
      http
        .get(`/v2/${name}`, name === 'cancelled' ? { signal: cancelled.signal } : {})
        .catch((failure: unknown) => failure),
    ),
  );
  await jest.advanceTimersByTimeAsync(4999);
  cancelled.abort();
  await jest.advanceTimersByTimeAsync(1);

  const nothing = { error: undefined, status: undefined, message: 'Request failed (no answer)' };
  expect(await failures).toMatchObject([
    {
      error: { error: { code: 'unauthorized', message: 'unauthorized' } },
      status: 401,
      message: 'unauthorized (401)',
    },
    { error: '<html>', status: 502 },
    nothing,
    nothing,
    nothing,
    nothing,
    nothing,
  ]);
  jest.useRealTimers();
});
