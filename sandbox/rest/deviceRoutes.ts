import { Hono } from 'hono';
import { z } from 'zod';
import { Refusal } from '../world/refusal';
import { readBody, reply, type Topic, type UserEnv } from './topic';

/** Scanned texts with an outcome of their own; a new login begins with the first. */
const QR_CODES = { fresh: 'qr-', expired: 'expired' };

/** Push messages and the approval of a login on another screen. */
export function deviceRoutes({ forUser }: Topic) {
  const approved = new Set<string>();
  return new Hono<UserEnv>()
    .post('/v2/users/register_fcm', forUser, async (c) => {
      await readBody(c, z.object({ device_id: z.string(), fcm_token: z.string() }));
      return reply(c, {});
    })
    .get('/v2/login/qrcode/token_details', forUser, (c) => {
      const token = c.req.query('token') ?? '';
      checkQrCode(token);
      return reply(c, {
        status: approved.has(token) ? 'APPROVED' : 'NEW',
        token,
        client_ip_address: '203.0.113.7',
        location: 'Pune, India',
        device: 'Chrome on Windows',
      });
    })
    .post('/v2/login/qrcode/approve_token', forUser, async (c) => {
      const { token } = await readBody(c, z.object({ token: z.string() }));
      checkQrCode(token);
      if (approved.has(token)) throw new Refusal('token_expired');
      approved.add(token);
      return reply(c, {});
    });
}

function checkQrCode(token: string): void {
  if (token.startsWith(QR_CODES.expired)) throw new Refusal('token_expired');
  if (!token.startsWith(QR_CODES.fresh)) throw new Refusal('token_not_found', undefined, 404);
}
