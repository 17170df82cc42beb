import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { DEMO_EMAIL } from '../world/users';
import type { World } from '../world/world';
import { hostilePage } from './hostilePage';
import { escaped, plainPage } from './plainPage';

/** Stand-ins for pages and services that do not belong to the exchange. */
export function outsidePages(exchangeOrigin: string, world: World): Hono {
  const pages = new Hono();
  pages.get('/oauth2/v3/userinfo', cors(), (c) => c.json({ email: DEMO_EMAIL }));
  pages.get('/api/auth/token', (c) => {
    const theme = c.req.query('theme')?.endsWith('dark') ? 'dark' : 'light';
    const body = '<p>Ask about the exchange’s API.</p>';
    return c.html(plainPage({ title: 'API assistant', theme, body }));
  });
  // The vendor's check ends by leading to exactly this address.
  pages.get('/kyc', (c) => {
    const end = `${exchangeOrigin}/app/account/identityVerification`;
    const body = `<p>Your documents are checked here.</p><a href="${end}">Finish</a>`;
    return c.html(plainPage({ title: 'Document check', body }));
  });
  // The inboxes of everybody, the latest code first.
  pages.get('/messages', (c) => {
    const codes = world.sentCodes.map(
      ({ receiver, code }) =>
        `<p data-receiver="${escaped(receiver)}">${escaped(receiver)}: <b>${code}</b></p>`,
    );
    const body = codes.reverse().join('') || '<p>No code has been sent.</p>';
    return c.html(plainPage({ title: 'Sent codes', body }));
  });
  pages.get('/chat', (c) =>
    c.html(
      plainPage({
        title: 'Live chat',
        body: "<p>Nobody is here.</p><button onclick=\"parent.postMessage({ event: 'closeWindow' }, '*')\">Close</button>",
      }),
    ),
  );
  pages.get('/hostile', (c) => {
    // By the name that the visitor uses for this machine, because names make different origins.
    const { origin: outside, hostname } = new URL(c.req.url);
    const own = new URL(exchangeOrigin);
    own.hostname = hostname;
    return c.html(hostilePage({ own: own.origin, outside }));
  });
  pages.get('*', (c) => c.html(plainPage({ title: 'Outside page' })));
  return pages;
}
