/*
 * Lets a signed-in phone approve a login on another device. The computer asks for a token and its
 * drawing, then keeps asking for a session; the phone reads the token's details and approves it.
 * Both sides meet in world.qrLogins, where an entry holds the expiry and, after approval, the
 * user's id.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import QRCode from 'qrcode';
import { z } from 'zod';
import { sessionRecord } from '../records/userRecords';
import { Refusal } from '../world/refusal';
import { signIn } from '../world/sessions';
import { userById } from '../world/users';
import type { World } from '../world/world';
import { readBody, reply, type Topic, type UserEnv } from './topic';

const LASTS_MS = 60_000;

/** A login on a computer that a phone approves. The first two are the web application's own. */
export function qrLoginRoutes({ world, forUser }: Topic) {
  return new Hono<UserEnv>()
    .post('/v2/login/qrcode/new_token', async (c) => {
      const token = `qr-${randomUUID()}`;
      // Expiry follows the market's clock, the same one that openLogin compares with.
      world.qrLogins.set(token, { expiresAt: world.market.now + LASTS_MS });
      return reply(c, { token, drawing: await QRCode.toString(token, { type: 'svg', margin: 2 }) });
    })
    .get('/v2/login/qrcode/session', (c) => {
      const token = c.req.query('token') ?? '';
      const { approvedBy } = openLogin(world, token);
      const user = approvedBy === undefined ? undefined : userById(world, approvedBy);
      // Null means that nobody has approved yet and the client may ask again.
      if (!user) return reply(c, null);
      // Removed before signing in, so one approval yields one session; a later request with this
      // token is told that it expired.
      world.qrLogins.delete(token);
      return reply(c, sessionRecord(world, user, signIn(world, user)));
    })
    .get('/v2/login/qrcode/token_details', forUser, (c) => {
      const token = c.req.query('token') ?? '';
      checkUnused(openLogin(world, token));
      return reply(c, {
        status: 'NEW',
        token,
        client_ip_address: '203.0.113.7',
        location: 'Pune, India',
        device: 'Chrome on Windows',
      });
    })
    .post('/v2/login/qrcode/approve_token', forUser, async (c) => {
      const { token } = await readBody(c, z.object({ token: z.string() }));
      const login = openLogin(world, token);
      checkUnused(login);
      // Only notes who approved. The session is created when the computer next asks.
      login.approvedBy = c.get('user').id;
      return reply(c, {});
    });
}

/**
 * Finds a login that can still be used. The limit itself counts as expired: a token made at 1,000
 * is valid up to 60,999 and refused from 61,000.
 */
function openLogin(world: World, token: string) {
  const login = world.qrLogins.get(token);
  // Every code of the exchange begins so, and those that are gone have been used.
  if (!login && token.startsWith('qr-')) throw new Refusal('token_expired');
  if (!login) throw new Refusal('token_not_found', undefined, 404);
  if (login.expiresAt <= world.market.now) throw new Refusal('token_expired');
  return login;
}

/**
 * An approved token can be neither shown nor approved again, though the computer has yet to
 * collect its session.
 */
function checkUnused({ approvedBy }: { approvedBy?: number }) {
  if (approvedBy !== undefined) throw new Refusal('token_expired');
}
