/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { WebSocket } from 'ws';
import { type Sandbox, startSandbox } from './startSandbox';

type Frame = Record<string, unknown> & { type: string };

let sandbox: Sandbox;
/**
 * One empty directory serves all tests, so no built client is needed to run them.
 */
const clientDir = mkdtempSync(join(tmpdir(), 'client-'));
const clients: WebSocket[] = [];

beforeEach(async () => {
  // Port 0 takes any free port, which keeps parallel runs apart; the tests read the real one from
  // the origin.
  sandbox = await startSandbox({ port: 0, outsidePort: 0, clientDir, movesPerSecond: 0 });
});

afterEach(async () => {
  // Taking everything out with splice also empties the list, so the next test starts without old
  // sockets.
  for (const client of clients.splice(0)) client.terminate();
  await sandbox.close();
});

afterAll(() => rmSync(clientDir, { recursive: true }));

interface Reply {
  status: number;
  body: { result?: never; error?: { code: string; context?: object } };
}

/** Plain requests, because the test environment brings a browser's idea of them. */
function send(method: string, path: string, token = '', body?: object): Promise<Reply> {
  // Resolves for every status, refusals included, and rejects only when the connection fails.
  // Tests can therefore compare a 401 or 503 like any other reply.
  return new Promise((resolve, reject) => {
    const outgoing = request(
      sandbox.origin + path,
      { method, headers: { 'Content-Type': 'application/json', Authorization: token } },
      (incoming) => {
        let text = '';
        incoming.on('error', reject);
        incoming.on('data', (chunk) => {
          text += chunk;
        });
        // A body that is not a JSON object, such as a page or nothing at all, becomes an empty
        // object.
        incoming.on('end', () =>
          resolve({
            status: incoming.statusCode ?? 0,
            body: text.startsWith('{') ? JSON.parse(text) : {},
          }),
        );
      },
    );
    outgoing.on('error', reject);
    outgoing.end(body && JSON.stringify(body));
  });
}

async function logIn(email = 'demo@example.com'): Promise<string> {
  const { body } = await send('POST', '/v2/login', '', {
    email,
    password: 'demo-pass',
    recaptcha_response: 'human',
  });
  // The type of the result is never, so each caller has to cast it to what it expects.
  return (body.result as unknown as { token: string }).token;
}

/** Connects a client that keeps every frame and can wait for one. */
async function connect(path = '/socket') {
  const socket = new WebSocket(sandbox.origin.replace('http', 'ws') + path);
  clients.push(socket);
  const frames: Frame[] = [];
  // Holds the wake-up call of whoever waits in next. There is room for one, so a wait has to
  // finish before another begins.
  let arrived = () => {};
  socket.on('message', (data) => {
    frames.push(JSON.parse(data.toString()));
    arrived();
  });
  // The message listener is already in place here, so frames sent right after the opening are
  // kept.
  await new Promise((resolve, reject) => {
    socket.once('open', resolve);
    socket.once('error', reject);
  });
  // Looks through the frames kept so far before it waits, so one that came early still counts. The
  // match is taken out and the others stay, whatever their order. Values are compared with ===, so
  // only plain ones can be asked for.
  const next = async (wanted: Partial<Frame>): Promise<Frame> => {
    for (;;) {
      const place = frames.findIndex((frame) =>
        Object.entries(wanted).every(([name, value]) => frame[name] === value),
      );
      if (place >= 0) return frames.splice(place, 1)[0] as Frame;
      // There is no time limit here; a frame that never comes is ended by Jest's own.
      await new Promise<void>((resolve) => {
        arrived = resolve;
      });
    }
  };
  const say = (frame: object) => socket.send(JSON.stringify(frame));
  return { say, next, frames, socket };
}

const subscription = (...names: string[]) => ({
  type: 'subscribe',
  payload: { channels: names.map((name) => ({ name, symbols: ['all'] })) },
});

it('takes an order over HTTP and tells the account’s sockets what it changed', async () => {
  const token = await logIn();
  const client = await connect();
  client.say({ type: 'token-auth', payload: { token } });
  expect(await client.next({ type: 'token-auth' })).toMatchObject({ success: true });
  client.say(subscription('positions', 'orders', 'margins', 'v2/user_trades'));
  const positions = await client.next({ type: 'positions', action: 'snapshot' });
  // The snapshot is awaited before the order is sent, so that the update below can only stem from
  // a later change.
  expect(positions.result).toHaveLength(6);
  const funds = { type: 'margins', asset_symbol: 'USD' };
  expect(await client.next(funds)).toMatchObject({ position_margin: '868.4' });

  const order = { product_id: 27, side: 'buy', size: 10, order_type: 'market_order' };
  expect((await send('POST', '/v2/orders', token, order)).status).toBe(200);
  // The buy of 10 adds to a position of 50 that the demo account already holds.
  expect(await client.next({ type: 'positions', action: 'update' })).toMatchObject({ size: 60 });
  expect(await client.next({ type: 'v2/user_trades' })).toMatchObject({ sy: 'BTCUSD', S: 10 });
  // The first margins frame was taken out above, so this is a later one: 964.4 is 96 more than
  // 868.4.
  expect(await client.next(funds)).toMatchObject({ position_margin: '964.4' });
});

it('knows a login by its token until the token expires, and refreshes it in time', async () => {
  const first = await logIn();
  const { body } = await send('GET', '/v2/profile/refresh_token?useMainAccountToken=false', first);
  const { token: second } = body.result as unknown as { token: string };
  expect((await send('GET', '/v2/profile', second)).status).toBe(200);

  sandbox.control.expireToken();
  const refused = await send('GET', '/v2/profile', second);
  expect(refused).toMatchObject({ status: 401, body: { error: { code: 'unauthorized' } } });
  // Open to everybody, so only a dead token is refused.
  expect((await send('GET', '/v2/banners')).status).toBe(200);
  expect((await send('GET', '/v2/banners', second)).status).toBe(401);

  const client = await connect();
  client.say({ type: 'token-auth', payload: { token: second } });
  expect(await client.next({ type: 'token-auth' })).toMatchObject({ success: false });
  client.say(subscription('positions', 'v2/product_updates', 'system_status'));
  // This frame shows that the subscription has been dealt with before the product expires.
  await client.next({ type: 'system_status' });
  sandbox.control.expireProduct({ symbol: 'DOGEUSD' });
  await client.next({ type: 'v2/product_updates', event: 'expire_product' });
  // What next has returned is gone from the list, so a positions frame sent to this client without
  // a login would be left over here.
  expect(client.frames).toEqual([]);
});

it('asks for the second step that a login is made for', async () => {
  const login = { email: 'emailmfa@example.com', password: 'demo-pass', recaptcha_response: 'x' };
  const { body } = await send('POST', '/v2/login', '', login);
  const step = body.result as unknown as { pre_2fa_token: string; code: string };
  expect(step.code).toBe('mfa_code_and_email_code');
  const codes = { pre_2fa_token: step.pre_2fa_token, mfa_code: '123456' };
  const wrong = await send('POST', '/v2/login/mfa_auth', '', { ...codes, email_otp: '000000' });
  expect(wrong.body.error).toMatchObject({
    code: 'invalid_login_otp',
    context: { count: 1, max_attempts: 5 },
  });
  // Without the authenticator's code the mailed one must not be enough.
  const half = { pre_2fa_token: step.pre_2fa_token, email_otp: '123456' };
  expect((await send('POST', '/v2/login_with_email_code', '', half)).status).toBe(400);
  // The same pre_2fa_token still serves after the two refused attempts.
  const right = await send('POST', '/v2/login/mfa_auth', '', { ...codes, email_otp: '123456' });
  expect(right.body.result).toHaveProperty('token');
});

it('misbehaves as it is told, over HTTP as well, and stops when asked to', async () => {
  // With times at 1 the first request uses the refusal up, and the second is answered as usual.
  const refusal = { path: '/v2/assets', status: 503, code: 'ip_blocked', times: 1 };
  expect((await send('POST', '/control/refuse', '', refusal)).status).toBe(200);
  expect(await send('GET', '/v2/assets')).toMatchObject({
    status: 503,
    body: { error: { code: 'ip_blocked' } },
  });
  expect((await send('GET', '/v2/assets')).status).toBe(200);

  sandbox.control.delay({ path: '/v2/*', delay: 'never' });
  // The catch turns a broken connection into a value, so that it cannot become an unhandled
  // rejection after the race is over.
  const unanswered = send('GET', '/v2/assets').catch(() => 'cut off');
  // The third argument is what the timer resolves with, so the race gives 'silence' if no answer
  // comes within 50 ms.
  const silence = new Promise((resolve) => setTimeout(resolve, 50, 'silence'));
  expect(await Promise.race([unanswered, silence])).toBe('silence');
  sandbox.control.behave();
  expect((await send('GET', '/v2/assets')).status).toBe(200);

  const token = await logIn();
  const setName = (nick_name: string) =>
    send('POST', '/v2/profile/update', token, { nick_name }).then(
      ({ status }) => status,
      () => 'cut off',
    );
  const nameHeld = async () =>
    ((await send('GET', '/v2/profile', token)).body.result as unknown as { nick_name: string })
      .nick_name;
  // In all three cases the update is carried out and only its answer suffers, so the new name is
  // held even where the caller sees a cut connection or a 500.
  for (const [loss, name, answer] of [
    ['cut off', 'first', 'cut off'],
    ['server fault', 'second', 500],
    [50, 'third', 200],
  ] as const) {
    sandbox.control.loseAnswer({ path: '/v2/profile/update', times: 1, loss });
    // The elements are awaited in order, so the name is read only after the update has ended.
    expect([await setName(name), await nameHeld()]).toEqual([answer, name]);
  }
  sandbox.control.turnAway({ path: '/v2/profile/update', times: 1 });
  // Turned away means not carried out: the name is still the one from the last round of the loop.
  expect([await setName('fourth'), await nameHeld()]).toEqual([429, 'third']);

  const client = await connect('/socket-v2');
  client.say({ type: 'subscribe', payload: { channels: [{ name: 'system_status' }] } });
  await client.next({ event: 'snapshot' });
  // One change of status now arrives twice. The first wait below takes its frame out, so the
  // second can only be met by the repeat.
  sandbox.control.disturbFeed({ repeated: 1 });
  sandbox.control.setStatus({ status: 'degraded_mode' });
  await client.next({ status: 'degraded_mode' });
  await client.next({ status: 'degraded_mode' });
  // Listens before the sockets are dropped, or the close could pass unnoticed.
  const closed = new Promise((resolve) => client.socket.once('close', resolve));
  sandbox.control.dropSockets();
  await closed;
});
