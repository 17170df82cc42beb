import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** The bundler names a file after its content, so such a file never changes. */
const HASHED_NAME = /[.-][0-9a-f]{32}\./;

/** The live chat of the stand-ins takes any token; without one the client offers no chat. */
const CHAT_TOKEN = 'sandboxWebsiteToken00001';

interface ClientFiles {
  clientDir: string;
  outsidePort: () => number;
}

/** The built browser client. It finds its own way at any address that is not a file. */
export function clientFiles({ clientDir, outsidePort }: ClientFiles) {
  return new Hono()
    .get('/client', (c) => c.redirect('/client/'))
    .get(
      '/client/*',
      serveStatic({
        root: clientDir,
        rewriteRequestPath: (path) => (extname(path) ? path.replace(/^\/client/, '') : '/none'),
        onFound: (path, c) => {
          const isFixed = HASHED_NAME.test(path);
          c.header('Cache-Control', isFixed ? 'public, max-age=31536000, immutable' : 'no-cache');
        },
      }),
      async (c) => {
        if (extname(c.req.path)) return c.notFound();
        const page = await readFile(join(clientDir, 'index.html'), 'utf8').catch(() => undefined);
        if (page === undefined) return c.notFound();
        c.header('Cache-Control', 'no-cache');
        const settings = `data-outside-port="${outsidePort()}" data-chat-token="${CHAT_TOKEN}"`;
        return c.html(page.replace('<html', `<html ${settings}`));
      },
    );
}
