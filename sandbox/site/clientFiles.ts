import { extname } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** The bundler names a file after its content, so such a file never changes. */
const HASHED_NAME = /[.-][0-9a-f]{32}\./;

/** The built browser client. It finds its own way at any address that is not a file. */
export function clientFiles(clientDir: string) {
  return new Hono()
    .get('/client', (c) => c.redirect('/client/'))
    .get(
      '/client/*',
      serveStatic({
        root: clientDir,
        rewriteRequestPath: (path) => path.replace(/^\/client/, ''),
        onFound: (path, c) => {
          const isFixed = HASHED_NAME.test(path);
          c.header('Cache-Control', isFixed ? 'public, max-age=31536000, immutable' : 'no-cache');
        },
      }),
      async (c, next) => {
        if (extname(c.req.path)) return c.notFound();
        c.header('Cache-Control', 'no-cache');
        return next();
      },
      serveStatic({ root: clientDir, path: 'index.html' }),
    );
}
