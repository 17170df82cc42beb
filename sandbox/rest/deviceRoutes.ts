/*
 * Accepts the push registration of a signed-in user: the body must have both fields, but nothing
 * is stored.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { readBody, reply, type Topic, type UserEnv } from './topic';

/** Push messages. */
export function deviceRoutes({ forUser }: Topic) {
  return new Hono<UserEnv>().post('/v2/users/register_fcm', forUser, async (c) => {
    await readBody(c, z.object({ device_id: z.string(), fcm_token: z.string() }));
    return reply(c, {});
  });
}
