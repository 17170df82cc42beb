import { Hono } from 'hono';
import type { Topic } from './topic';

/** Stands in for the outside service that switches parts of the client on and off. */
export function remoteConfigRoutes({ world }: Topic) {
  return new Hono().get('/remote-config.json', (c) => c.json(world.remoteConfig));
}
