/*
 * Serves the control operations over HTTP: a GET lists their names, and a POST to one of them
 * reads the body by that operation's schema and runs it.
 */
import { Hono } from 'hono';
import { readBody } from '../rest/topic';
import { Refusal } from '../world/refusal';
import type { ControlOperations } from './control';

export function controlRoutes(operations: ControlOperations) {
  // A map finds only the operations themselves; a plain object would also answer to inherited
  // names such as "constructor".
  const byName = new Map(Object.entries(operations));
  return new Hono()
    .get('/control', (c) => c.json({ operations: [...byName.keys()] }))
    .post('/control/:operation', async (c) => {
      const operation = byName.get(c.req.param('operation'));
      if (!operation) throw new Refusal('unknown_operation', undefined, 404);
      operation.run((await readBody(c, operation.schema)) as never);
      return c.json({ success: true });
    });
}
