/*
 * Puts the HTTP side together in one Hono app, where the order of registration decides what a
 * request meets. Cross-origin headers come first, then the control routes, then the fault
 * middleware, and behind it the REST routes, settings, files and pages. Unknown paths and errors
 * thrown by handlers end in the same error body format.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { ControlOperations } from './control/control';
import { controlRoutes } from './control/controlRoutes';
import { applyFaults, type RestFault } from './control/restFaults';
import { settingsRecord } from './records/settingsRecord';
import { errorBody } from './rest/errorBody';
import { restRoutes } from './rest/restRoutes';
import { clientFiles } from './site/clientFiles';
import { downloads } from './site/downloads';
import { hostedApp } from './site/hostedApp';
import { PHONE_FRAME } from './site/phoneFrame';
import { pictures } from './site/pictures';
import { sitePages } from './site/sitePages';
import { Refusal } from './world/refusal';
import type { World } from './world/world';

interface Parts {
  world: World;
  clientDir: string;
  operations: ControlOperations;
  restFaults: RestFault[];
  /** Of the stand-ins for outside pages; known once they are there. */
  outsidePort: () => number;
}

/**
 * URL.hostname keeps the brackets around an IPv6 address, so the entry needs them too.
 */
const LOCAL_NAMES = new Set(['localhost', '127.0.0.1', '[::1]']);

/** Everything that the exchange answers over HTTP on the client's own origin. */
export function exchangeApp(parts: Parts): Hono {
  const { world, clientDir, operations, restFaults, outsidePort } = parts;
  const app = new Hono();
  // A client that the bundler serves lives on another local port.
  const isLocal = (origin: string) =>
    URL.canParse(origin) && LOCAL_NAMES.has(new URL(origin).hostname);
  app.use(
    cors({
      // With null no allow-origin header is set, and a browser keeps the answer from a page of a
      // foreign origin.
      origin: (origin) => (isLocal(origin) ? origin : null),
      allowHeaders: ['Accept', 'Authorization', 'Content-Type', 'X-App-Version', 'X-App-Source'],
      allowMethods: ['GET', 'HEAD', 'POST', 'PUT', 'DELETE', 'OPTIONS'],
    }),
  );
  app.route('/', controlRoutes(operations));
  // Has to stay below the control routes: a fault for "*" then cannot catch the requests they
  // answer. Routes registered further down are all subject to faults.
  app.use(applyFaults(restFaults));
  app.route('/', restRoutes(world));
  app.get('/india-data/settings/prod.json', (c) =>
    c.json({ success: true, result: settingsRecord(world) }),
  );
  app.route('/', pictures());
  app.route('/', downloads());
  app.route('/', clientFiles({ clientDir, outsidePort }));
  app.route('/', hostedApp({ outsidePort }));
  app.route('/', sitePages());
  app.get('/', (c) => c.html(PHONE_FRAME));

  app.notFound((c) => c.json(errorBody('not_found'), 404));
  // A Refusal brings its own code and status for the client. Other errors are logged here and told
  // only as a general 500.
  app.onError((error, c) => {
    if (error instanceof Refusal) {
      return c.json(errorBody(error.code, error.context, error.beside), error.status);
    }
    console.error(error);
    return c.json(errorBody('internal_server_error'), 500);
  });
  return app;
}
