import { Hono } from 'hono';
import { escaped, plainPage } from './plainPage';

/** The exchange's web application. So far it only shows which of its pages is asked for. */
export function hostedApp() {
  return new Hono().get('/app/*', (c) => {
    const path = c.req.path.replace(/^\/app/, '');
    // The client parks its web view here while a native screen is in front.
    if (path === '/loader') return c.html(plainPage({ title: '' }));
    return c.html(plainPage({ title: 'Web application', body: `<p>${escaped(path)}</p>` }));
  });
}
